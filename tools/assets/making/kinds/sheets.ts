/*
 * Builds a sheet's page and the JSON that belongs to it, and encodes the page as PNG.
 */
import { encode } from '../../drawing/imageFile.ts';
import { buildSheet, type Sheet } from '../../drawing/sheet.ts';

export async function make(sheet: Sheet, file: string) {
  const { json, page } = buildSheet(file, sheet);
  return { json, png: await encode(page) };
}
