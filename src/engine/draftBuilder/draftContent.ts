import { Container, type DestroyOptions } from 'pixi.js';

interface Lookup {
  get<T extends Container = Container>(name: string): T | null;
}

/** Nodes whose names and types nobody has stated. */
export interface AnyNodes {
  [name: string]: any;
}

/** The built nodes by name. A screen states its names and their types once: `DraftBuilder.build<{ next: Button }>(...)`. */
export type DraftContent<Names = AnyNodes> = Names & Lookup;

export function emptyContent<Names = AnyNodes>(): DraftContent<Names> {
  const nodes = Object.create(null);
  // Not among the names when they are listed.
  return Object.defineProperty(nodes, 'get', { value: (name: string) => nodes[name] ?? null });
}

/** The root of a built screen and every container inside it. */
export class DraftContainer<Names = AnyNodes> extends Container {
  content = emptyContent<Names>();
  /** Of an aligned container: lays its children out again. */
  declare makeAlign?: () => void;

  override destroy(options?: DestroyOptions): void {
    this.content = emptyContent();
    super.destroy(options);
  }
}
