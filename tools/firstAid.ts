import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const PLACE = '<!-- firstAid.js -->';

/** Writes `src/firstAid.js` into the page, and lets the page's policy allow just that text. */
export const firstAid = (): Plugin => ({
  name: 'first-aid',
  transformIndexHtml(html) {
    if (!html.includes(PLACE)) return html;
    const code = readFileSync('src/firstAid.js', 'utf8').replace(/\/\*[\s\S]*?\*\/|^ +|\r/gm, '');
    const hash = createHash('sha256').update(code).digest('base64');
    return html.replace(PLACE, () => `<script>${code}</script>`).replace("script-src 'self'", `$& 'sha256-${hash}'`);
  },
});
