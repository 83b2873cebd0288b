declare module 'poly-decomp' {
  /** Cuts outlines with dents into convex parts. */
  const decomposition: object;
  export default decomposition;
}
