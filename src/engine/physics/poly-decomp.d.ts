declare module 'poly-decomp' {
  /** Splits concave outlines into convex parts. */
  const decomposition: object;
  export default decomposition;
}
