import type { SceneData } from '#engine/scene';
import { PhotorobotBase } from '../photorobotBase/photorobotBase';
import { config } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** The strip puzzle in a painter's studio: the characters on three canvases are mixed up. */
export default class Puzzles extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected override readonly draft = draft;

  constructor(name: string, data: SceneData) {
    super(name, data, config);
  }
}
