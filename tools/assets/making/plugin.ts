/**
 * Serves the files under /static/ during development. Each file is made when the page first requests it, and again when its record has
 * changed.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { join, relative, sep } from 'node:path';
import sirv from 'sirv';
import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import { progressBelow } from './progress.ts';
import type { Answer, Count } from './service.ts';
import { artFiles, Sources } from './sources.ts';

const COMPLAINTS = '/tools/assets/making/complaints.ts';

/** A change of many files, as by `git checkout`, counts as one. It has ended when no further file changes for this time, in milliseconds. */
const PAUSE = 50;

export function assets(): Plugin {
  let root = '';
  let service: ChildProcess | undefined;
  const waiting = new Map<string, ((answer: Answer) => void)[]>();
  let progress: ReturnType<typeof progressBelow> | undefined;

  function start(): ChildProcess {
    const child = fork(join(root, 'tools/assets/making/service.ts'), {
      cwd: root,
      execArgv: ['--import', 'tsx'],
    });
    child.on('message', (answer: Answer | Count) => {
      if (service !== child) return;
      if ('what' in answer) {
        if (waiting.size) progress?.show(answer.what, answer.done, answer.of);
        return;
      }
      for (const tell of waiting.get(answer.path) ?? []) tell(answer);
      waiting.delete(answer.path);
      if (!waiting.size) progress?.hide();
    });
    child.on('exit', () => {
      if (service !== child) return;
      service = undefined;
      for (const [path, tells] of waiting) for (const tell of tells) tell({ path, error: 'the workshop stopped' });
      waiting.clear();
    });
    return child;
  }

  function need(path: string): Promise<Answer> {
    return new Promise((resolve) => {
      const others = waiting.get(path);
      if (others) others.push(resolve);
      else {
        waiting.set(path, [resolve]);
        service ??= start();
        service.send(path);
      }
    });
  }

  /** Starts a new process, which also gets the requests that the old one has not answered. */
  function restart(): void {
    const old = service;
    service = undefined;
    old?.disconnect();
    if (!waiting.size) return;
    service = start();
    for (const path of waiting.keys()) service.send(path);
  }

  /** Makes each file when it is requested. Calls `tell` if this fails. `isMissing` is whether no record and no handmade file has this path. */
  function makeOnDemand(
    { middlewares, httpServer }: ViteDevServer | PreviewServer,
    tell: (fault: string, isMissing: boolean) => void,
  ): void {
    const send = sirv(root, { dev: true, dotfiles: true, etag: true });
    if (httpServer) service = start();
    httpServer?.on('close', () => service?.disconnect());
    middlewares.use('/catalogue.json', async (_request, response) => {
      const { shown, faults = [], findings = [], error } = await need('');
      if (error) response.statusCode = 500;
      response.end(error ?? JSON.stringify({ shown, findings: [...faults, ...findings] }));
    });
    middlewares.use('/static', async (request, response, next) => {
      const { file, error, missing } = await need(pathOf(request.url!));
      if (file) {
        const pathname = `/${relative(root, file).replaceAll('\\', '/').replaceAll('%', '%25')}`;
        // `send` looks here first. In an address, a "#" or "?" in the name of a file would end it.
        Object.assign(request, { _parsedUrl: { pathname, raw: request.url } });
        return send(request, response, next);
      }
      const fault = error ?? missing;
      if (fault) tell(fault, !error);
      response.statusCode = error ? 500 : 404;
      response.end(fault);
    });
  }

  return {
    name: 'assets',
    apply: 'serve',
    config: () => ({ server: { watch: { ignored: ['**/.cache/**'] } } }),
    configResolved(config) {
      root = config.root;
    },
    transformIndexHtml: (_html, { server }) => (server ? [{ tag: 'script', attrs: { type: 'module', src: COMPLAINTS } }] : []),
    configurePreviewServer(server) {
      // Some tests request files that do not exist. These requests are not reported as errors.
      if (server.config.mode === 'test') makeOnDemand(server, (fault, isMissing) => isMissing || server.config.logger.error(fault));
    },
    configureServer(server) {
      const { logger } = server.config;
      progress = progressBelow(logger);
      makeOnDemand(server, (fault) => {
        logger.error(fault);
        server.ws.send('workshop:fault', fault);
      });
      let known: string[] = [];
      /** Prints what is wrong with own files, unless it was printed last time. Returns all that is wrong. */
      const check = async () => {
        const { faults = [], findings = [], error } = await need('');
        for (const finding of findings) if (!known.includes(finding)) logger.warn(finding);
        known = findings;
        return error ? [error] : [...faults, ...findings];
      };
      server.httpServer?.on('listening', check);
      server.ws.on('workshop:pageOpened', async (_data, page) => {
        for (const fault of await check()) page.send('workshop:fault', fault);
      });

      const folders = ['assets', 'recordings', 'tools/assets'].map((folder) => join(root, folder) + sep);
      const changed = new Set<string>();
      let sources = new Sources().withImports(artFiles());
      let pause: NodeJS.Timeout;
      server.watcher.on('all', (_event, file) => {
        changed.add(file);
        clearTimeout(pause);
        pause = setTimeout(() => {
          const before = sources;
          sources = new Sources().withImports(artFiles());
          const used = new Set([...before, ...sources]);
          const concerned = [...changed].filter((it) => used.has(it) || folders.some((folder) => it.startsWith(folder)));
          changed.clear();
          if (!concerned.length) return;
          restart();
          void check();
          server.ws.send({ type: 'full-reload' });
        }, PAUSE);
      });
    },
  };
}

function pathOf(url: string): string {
  const path = url.replace(/[?#].*$/, '').slice(1);
  try {
    return decodeURIComponent(path);
  } catch {
    // The address has a "%" that stands for itself.
    return path;
  }
}
