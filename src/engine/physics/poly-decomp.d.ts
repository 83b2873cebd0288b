declare module 'poly-decomp' {
  /** Algorithm that splits concave outlines into convex parts. It is only passed to the physics library. */
  const decomposition: object;
  export default decomposition;
}
