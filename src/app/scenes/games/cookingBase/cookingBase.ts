import type { DraftRoot } from '#engine/draftBuilder/draftBuilder';
import { GameBase } from '#engine/gameBase';
import type { ResourceManifest } from '#engine/network/manifest';
import { noHint } from '#kit/touch/hints';

/** One step of a recipe that the child does: rolling, topping, cutting, serving. */
export interface Stage<Result = void> {
  /** Completes when the step is done, with what the next one needs of it. */
  play(): Promise<Result>;
  /** Answers the helper hand with one gesture, or with `noHint`. */
  showHint(): void;
}

/** A game that follows a recipe: its stages run one after the other, and hints come from the one that is running. */
export abstract class Cooking<Nodes> extends GameBase<Nodes> {
  protected abstract readonly variant: { resources: ResourceManifest };
  protected abstract readonly draft: () => DraftRoot;
  private currentStage?: Stage<unknown>;

  override start(): void {
    this.currentStage = undefined;
    super.start();
  }

  override preload(): void {
    super.preload();
    this.queueFiles(this.variant.resources);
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

  /** For `answerHints`. */
  protected showHint(): void {
    if (this.currentStage) this.currentStage.showHint();
    else noHint();
  }
}
