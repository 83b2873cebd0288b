import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import type { ResourceManifest } from '#engine/network/manifest';
import { noHint } from '#kit/touch/hints';

/** One step of a recipe, such as rolling, topping, cutting or serving. */
export interface Stage<Result = void> {
  /** Resolves when the step is done, with the result that the next step needs. */
  play(): Promise<Result>;
  /** Called when it is time for a hint. Moves the helper hand once, or calls `noHint` if there is nothing to show. */
  showHint(): void;
}

/** A game that follows a recipe. Its stages run one after the other, and the current one shows the hints. */
export abstract class Cooking<Nodes> extends GameBase<Nodes> {
  protected abstract readonly variant: { resources: ResourceManifest };
  protected abstract readonly draft: () => DraftRoot;
  private currentStage?: Stage<unknown>;

  /** Files of the game. They are queued before each play. */
  protected get resources(): ResourceManifest {
    return this.variant.resources;
  }

  override start(): void {
    this.currentStage = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.resources);
  }

  override async create(): Promise<void> {
    await super.create();
    this.build(this.draft());
  }

  protected async run<Result>(stage: Stage<Result>): Promise<Result> {
    this.currentStage = stage;
    const result = await stage.play();
    this.currentStage = undefined;
    return result;
  }

  /** Lets the current stage show a hint. Games pass this method to `answerHints`. */
  protected showHint(): void {
    if (this.currentStage) this.currentStage.showHint();
    else noHint();
  }
}
