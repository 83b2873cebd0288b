/**
 * Serves the files under /static/ during development. Each file is made when the page first requests it, and again when its record has
 * changed.
 */
import { join, relative, resolve, sep } from 'node:path';
import sirv from 'sirv';
import type { Plugin, PreviewServer, ViteDevServer } from 'vite';
import { artFiles, isLitter, ROOT, Sources } from '../sources.ts';
import { ServiceClient } from './serviceClient.ts';

const COMPLAINTS = '/tools/assets/making/complaints.ts';

/** A change of many files, as by `git checkout`, counts as one. It has ended when no further file changes for this time, in milliseconds. */
const PAUSE = 50;

export function assets(): Plugin {
  const service = new ServiceClient();

  /** Makes each file when it is requested. Calls `tell` if this fails. `isMissing` is whether no record and no handmade file has this path. */
  function makeOnDemand(
    { middlewares, httpServer }: ViteDevServer | PreviewServer,
    tell: (fault: string, isMissing: boolean) => void,
  ): void {
    const send = sirv(ROOT, { dev: true, dotfiles: true, etag: true });
    if (httpServer) service.start();
    httpServer?.on('close', () => service.stop());
    middlewares.use('/catalogue.json', async (_request, response) => {
      const { shown, faults = [], findings = [], error } = await service.ask('');
      if (error) response.statusCode = 500;
      response.end(error ?? JSON.stringify({ shown, findings: [...faults, ...findings] }));
    });
    middlewares.use('/static', async (request, response, next) => {
      const { file, error, missing } = await service.ask(pathOf(request.url!));
      if (file) {
        const pathname = `/${relative(ROOT, file).replaceAll('\\', '/').replaceAll('%', '%25')}`;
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
    config: () => ({ server: { watch: { ignored: ['**/.cache/**', (file: string) => file.startsWith(resolve('dist'))] } } }),
    transformIndexHtml: (_html, { server }) => (server ? [{ tag: 'script', attrs: { type: 'module', src: COMPLAINTS } }] : []),
    configurePreviewServer(server) {
      // Some tests request files that do not exist. These requests are not reported as errors.
      if (server.config.mode === 'test') makeOnDemand(server, (fault, isMissing) => isMissing || server.config.logger.error(fault));
    },
    configureServer(server) {
      const { logger } = server.config;
      service.showsProgress = true;
      /** Errors that have been reported since a page was opened. Pages often request the same file several times. */
      const reported = new Set<string>();
      makeOnDemand(server, (fault) => {
        if (reported.has(fault)) return;
        reported.add(fault);
        logger.error(fault);
        server.ws.send('workshop:fault', fault);
      });
      let known: string[] = [];
      /** Prints what is wrong with own files, unless it was printed last time. Returns all that is wrong. */
      const check = async () => {
        const { faults = [], findings = [], error } = await service.ask('');
        for (const finding of findings) if (!known.includes(finding)) logger.warn(finding);
        known = findings;
        return error ? [error] : [...faults, ...findings];
      };
      server.httpServer?.on('listening', check);
      server.ws.on('workshop:pageOpened', async (_data, page) => {
        reported.clear();
        for (const fault of await check()) page.send('workshop:fault', fault);
      });

      const folders = ['assets', 'recordings', 'tools/assets'].map((folder) => join(ROOT, folder) + sep);
      const findSources = () => new Sources().withImports(artFiles());
      let sources = findSources();
      let changed: string[] = [];
      const reload = (): boolean => {
        // If a folder has been deleted, its files are reported only later, when they are no longer among the sources.
        const isSource = (path: string) => sources.some((file) => file === path || file.startsWith(path + sep));
        const isUsed = changed.some((path) => isSource(path) || folders.some((folder) => path.startsWith(folder)));
        if (!isUsed) return false;
        service.restart();
        void check();
        server.ws.send({ type: 'full-reload' });
        return true;
      };
      let pause: NodeJS.Timeout;
      server.httpServer?.on('close', () => clearTimeout(pause));
      server.watcher.on('all', (_event, file) => {
        if (isLitter(file)) return;
        changed.push(file);
        clearTimeout(pause);
        pause = setTimeout(() => {
          const isDone = reload();
          // This takes time. It finds files that have just been imported for the first time.
          sources = findSources();
          if (!isDone) reload();
          changed = [];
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
