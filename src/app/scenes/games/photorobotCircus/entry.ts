import type { SceneData } from '#engine/scene';
import { PhotorobotBase } from '../photorobotBase/photorobotBase';
import { config } from './config';
import { draft } from './draft';
import { metadata, typeName } from './game';

/** The strip puzzle in the circus: a conjurer has mixed up the characters in three booths. */
export default class PhotorobotCircus extends PhotorobotBase {
  static override readonly typeName = typeName;
  static override readonly metadata = metadata;

  protected override readonly draft = draft;

  constructor(name: string, data: SceneData) {
    super(name, data, config);
  }
}
