import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';

const PLACE = '<!-- firstAid.js -->';

/** With this character at its start, a page is read as UTF-8 even if the server names another encoding. */
const IN_UTF8 = '\uFEFF';

/** Inserts `src/firstAid.js` into the page, which runs even if the app cannot. The content security policy allows this script by its hash. */
export const firstAid = (): Plugin => ({
  name: 'first-aid',
  transformIndexHtml: {
    order: 'post',
    handler(html) {
      if (!html.includes(PLACE)) return html;
      const code = readFileSync('src/firstAid.js', 'utf8')
        .replace(/\/\*[\s\S]*?\*\/|^ *\/\/.*|^ +|\r/gm, '')
        .replace(/\n+/g, '\n');
      const hash = createHash('sha256').update(code).digest('base64');
      return IN_UTF8 + html.replace(PLACE, () => `<script>${code}</script>`).replace("script-src 'self'", `$& 'sha256-${hash}'`);
    },
  },
});
