/** The build makes one module of each language's catalogues, and some of parts of it. */
declare module 'virtual:texts/*' {
  const texts: import('./completeTexts').Texts
  export default texts
}

/** Texts of single screens, as `de-Dashboard`. */
declare module 'virtual:quickTexts' {
  const files: Record<string, () => Promise<{ default: import('./completeTexts').Texts }>>
  export default files
}
