import type { Plugin } from 'vite';

/** Writes into the page when it was built. So each build differs from the last, even where only pictures have changed. */
export const buildId = (): Plugin => ({
  name: 'build-id',
  apply: 'build',
  transformIndexHtml: (html) => html.replace('<html ', `<html data-build="${new Date().toISOString()}" `),
});
