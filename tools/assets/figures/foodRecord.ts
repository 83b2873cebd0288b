/** What a food character is drawn from. */
import type { Shape } from '../drawing/paint.ts';
import type { Point } from '../drawing/path.ts';

export interface Food {
  name: string;
  /** Main colour: outline, shadows, hands and feet take theirs from it. */
  color: string;
  /** The body; its first shape is the outline that arms sit on. */
  body: Shape[];
  /** Leaves, hair or a cap that swing about `topAt`; drawn before the body, or over it with `topOver`. */
  top?: Shape[];
  topAt?: Point;
  topOver?: boolean;
  /** Point between the eyes and size of the face. */
  face: [x: number, y: number, size?: number];
  /** Height of the shoulders; half the distance of the feet. */
  arms?: number;
  feet?: number;
  limbs?: string;
}

export type Edition = 'zs2' | 'zs3' | 'crumbix';
