/** Files under /static/ during development: each is made when the page first asks for it, and anew when its record has changed. */
import { type ChildProcess, fork } from 'node:child_process';
import { join, sep } from 'node:path';
import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import type { Answer } from './service.ts';
import { artFiles, withImports } from './sources.ts';

export function assets(): Plugin {
  let root = '';
  let service: ChildProcess | undefined;
  const waiting = new Map<string, ((answer: Answer) => void)[]>();

  function start(): ChildProcess {
    const child = fork(join(root, 'tools/assets/making/service.ts'), {
      cwd: root,
      execArgv: ['--import', 'tsx', '--disable-warning=ExperimentalWarning'],
    });
    child.on('message', (answer: Answer) => {
      for (const tell of waiting.get(answer.path) ?? []) tell(answer);
      waiting.delete(answer.path);
    });
    child.on('exit', () => {
      if (service !== child) return;
      service = undefined;
      for (const [path, tells] of waiting) for (const tell of tells) tell({ path, found: true, error: 'the workshop stopped' });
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

  /** Questions that the old process has not answered go to the new one. */
  function restart(): void {
    const old = service;
    service = undefined;
    old?.disconnect();
    if (!waiting.size) return;
    service = start();
    for (const path of waiting.keys()) service.send(path);
  }

  function makeOnDemand({ middlewares, httpServer, config }: ViteDevServer | PreviewServer): void {
    service = start();
    httpServer?.on('close', () => service?.disconnect());
    middlewares.use('/catalogue.json', async (_request, response) => {
      const { paths, error } = await need('');
      if (error) response.statusCode = 500;
      response.end(error ?? JSON.stringify(paths));
    });
    middlewares.use('/static', async (request, response, next) => {
      const path = decodeURIComponent(request.url!.replace(/[?#].*$/, '').slice(1));
      const { found, error } = await need(path);
      if (error) config.logger.error(`static/${path}: ${error}`);
      if (found && !error) return next();
      response.statusCode = error ? 500 : 404;
      response.end(error ?? `nothing makes static/${path}`);
    });
  }

  return {
    name: 'assets',
    apply: 'serve',
    config: () => ({ server: { watch: { ignored: ['**/static/**', '**/.cache/**'] } } }),
    configResolved(config) {
      root = config.root;
    },
    configurePreviewServer(server) {
      if (server.config.mode === 'test') makeOnDemand(server);
    },
    configureServer(server) {
      makeOnDemand(server);
      server.watcher.on('all', (_event, file) => {
        const inside = ['assets', 'tools/assets'].some((folder) => file.startsWith(join(root, folder) + sep));
        if (!inside && !withImports(artFiles(root)).includes(file)) return;
        restart();
        server.ws.send({ type: 'full-reload' });
      });
    },
  };
}
