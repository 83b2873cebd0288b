import type { Plugin } from 'vite';

/** Writes the build time into the page. Pages that are still open recognise a new release by it, even if only pictures have changed. */
export const buildId = (): Plugin => ({
  name: 'build-id',
  apply: 'build',
  transformIndexHtml: (html) => html.replace('<html ', `<html data-build="${new Date().toISOString()}" `),
});
