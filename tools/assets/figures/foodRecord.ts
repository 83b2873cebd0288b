/** The record from which a food character is drawn. */
import type { Shape } from '../drawing/paint.ts';
import type { Point } from '../drawing/path.ts';
import type { FaceName } from './foodFace.ts';

export interface Food {
  name: string;
  /** Main colour. The colours of the outline, the hands and the feet are derived from it. */
  color: string;
  /** Shapes of the body. The arms are attached to the outline of the first one. */
  body: Shape[];
  /** Leaves, hair or a cap that swings about `topAt`. It is drawn behind the body, or in front of it if `topOver` is set. */
  top?: Shape[];
  topAt?: Point;
  topOver?: boolean;
  face: FaceName;
  /** Point between the eyes, and scale of the face. */
  faceAt: [x: number, y: number, size?: number];
  /** y coordinate of the shoulders. */
  arms?: number;
  /** Half the distance between the feet. */
  feet?: number;
  /** Colour of the hands and the feet. */
  limbs?: string;
}

export type Edition = 'zs2' | 'zs3' | 'crumbix';
