/** The build makes one module of each language's catalogues. */
declare module 'virtual:texts/*' {
  const texts: import('./completeTexts').Texts
  export default texts
}
