import type { Plugin } from 'vite';

/** Writes the build time into the page, so that each build is different, even if only pictures have changed. */
export const buildId = (): Plugin => ({
  name: 'build-id',
  apply: 'build',
  transformIndexHtml: (html) => html.replace('<html ', `<html data-build="${new Date().toISOString()}" `),
});
