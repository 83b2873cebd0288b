/** Size of the stage on which all scenes are laid out. It is 1080 units high, and its width depends on the shape of the screen. */
export interface ViewportConfig {
  width: number;
  height: number;
  resolution: number;
  isPortrait: boolean;
  screenSize: { width: number; height: number; densityValue?: number; scale?: number };
  dpi: number;
  /** Whether the stage is at least twice as wide as high. */
  ultraWide: boolean;
}

export interface GameConfig {
  viewport: ViewportConfig;
  scene: { x: number; y: number; width: number; height: number };
}
