/** What is wrong with an own file, in one sentence. */
export interface Finding {
  /** Path under static/ of the file that the own one replaces, or its own path if it replaces none. A further picture of an atlas has the atlas's path. */
  path: string;
  text: string;
  /** Whether a game would not open or would look wrong. Such a finding stops a build. The others are about unused files and unusual sizes. */
  isFault: boolean;
}
