/** Glaze and tubes, which are drawn once in grey and tinted here. */
import { Container } from 'pixi.js';
import { spriteOf } from '#kit/nodes';
import { colors, TUBE } from './config.ts';
import type { CookieKind } from './kinds.ts';

const painted = (key: string, light: string, { color }: CookieKind): Container =>
  new Container({ children: [Object.assign(spriteOf(key), { tint: colors[color] }), spriteOf(light)] });

export const tintedGlaze = (kind: CookieKind): Container => painted(`${kind.type}_glaze`, `${kind.type}_glare`, kind);

export const tintedDrop = (kind: CookieKind): Container => painted('GLAZUR', 'BLIKI_GLAZUR', kind);

/** Returns a tube that lies on its side. Its nozzle is at the origin, and it has a badge on its body. */
export function tintedTube(kind: CookieKind, badge: Container): Container {
  const body = new Container({ x: TUBE.middle, children: [spriteOf('TUBIK'), painted('ETIKETKA', 'BLIKI_TYUBIK', kind)] });
  badge.x = TUBE.badge;
  return new Container({ children: [body, badge] });
}
