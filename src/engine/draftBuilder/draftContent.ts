import { Container, type DestroyOptions } from 'pixi.js';

interface Lookup {
  get<T extends Container = Container>(name: string): T | null;
}

/** Names and types of a screen's nodes if the caller does not specify them. */
export interface AnyNodes {
  [name: string]: any;
}

/** The nodes of a screen by name. The caller specifies their types: `DraftBuilder.build<{ next: Button }>(...)`. */
export type DraftContent<Names = AnyNodes> = Names & Lookup;

export function emptyContent<Names = AnyNodes>(): DraftContent<Names> {
  const nodes = Object.create(null);
  // Not enumerable, so that it is not listed among the nodes.
  return Object.defineProperty(nodes, 'get', { value: (name: string) => nodes[name] ?? null });
}

/** The root of a built screen and every container inside it. */
export class DraftContainer<Names = AnyNodes> extends Container {
  content = emptyContent<Names>();
  /** Arranges the children again. Only containers with the key `align` have this method. */
  declare makeAlign?: () => void;

  override destroy(options?: DestroyOptions): void {
    this.content = emptyContent();
    super.destroy(options);
  }
}
