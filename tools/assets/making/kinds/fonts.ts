/*
 * Builds a font from its record and returns it as `woff2`.
 */
import { buildFont, type FontRecord } from '../../fonts/fontFile.ts';

export const make = async (record: FontRecord) => ({ woff2: await buildFont(record) });
