const KEPT_LINES = 200;

/** Shows the console's messages on top of the app. This is for phones without a debugger. */
export function showDebugConsole(): void {
  const box = document.createElement('pre');
  box.id = 'debug-console';
  box.style.cssText =
    'position:fixed;inset:auto 0 0 0;max-height:35%;margin:0;padding:8px;overflow:auto;font-size:11px;white-space:pre-wrap;color:#fff;background:#000b';
  document.body.append(box);

  for (const level of ['log', 'warn', 'error'] as const) {
    const print = console[level];
    console[level] = (...parts: unknown[]) => {
      print(...parts);
      box.append(`${level === 'log' ? '' : `${level}: `}${parts.map(String).join(' ')}\n`);
      if (box.childNodes.length > KEPT_LINES) box.firstChild!.remove();
      box.scrollTop = box.scrollHeight;
    };
  }
}
