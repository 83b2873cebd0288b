import { buildFont, type FontRecord } from '../font.ts';

export const make = async (record: FontRecord) => ({ woff2: await buildFont(record) });
