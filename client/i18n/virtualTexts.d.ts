/** The build makes two modules of each language's catalogues: what stands before the sign-in, and all else. */
declare module 'virtual:texts/*' {
  const texts: import('./completeTexts').Texts
  export default texts
}
