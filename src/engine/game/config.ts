/** The virtual surface on which every scene is laid out: 1080 units high, as wide as the screen's shape asks. */
export interface ViewportConfig {
  width: number;
  height: number;
  resolution: number;
  isPortrait: boolean;
  screenSize: { width: number; height: number; densityValue?: number; scale?: number };
  dpi: number;
  /** At least twice as wide as high. */
  ultraWide: boolean;
}

export interface GameConfig {
  viewport: ViewportConfig;
  scene: { x: number; y: number; width: number; height: number };
}
