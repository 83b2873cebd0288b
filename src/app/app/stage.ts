import { Container } from 'pixi.js';
import { Game, type Stage, type StageLayer } from '#engine/game';

/** Layers from bottom to top: their names, and the fields of the stage that contain them. */
const LAYERS: readonly [name: string, field?: StageLayer][] = [
  ['all_scenes_holder', 'scenes'],
  ['helper_hand_container', 'hand'],
  ['screenshot_holder', 'screenshotHolder'],
  ['fanfares_container', 'fanfares'],
  ['ui_container', 'ui'],
  ['banner_holder', 'banner'],
  ['stickers_holder', 'stickers'],
  ['age_survey_holder', 'ageSurvey'],
  ['allow_tracking_holder'],
  ['rate_us_holder', 'rateUs'],
  ['generic_popup_holder', 'noInternet'],
  ['parental_gate_holder', 'parentalGate'],
  ['cross_holder'],
  ['overlay_holder', 'overlay'],
  ['onboardingSurvey_holder', 'onboardingSurvey'],
  ['updater_holder', 'updater'],
];

/** Creates the root of everything that is drawn. Higher layers are in front, and receive touches first. */
export function createStage(): Stage {
  const stage = new Container({ label: 'stage' }) as Stage;
  for (const [label, field] of LAYERS) {
    const layer = stage.addChild(new Container({ label }));
    if (field) stage[field] = layer;
  }
  const { x, y } = Game.config.scene;
  stage.scenes.position.set(x, y);
  return stage;
}
