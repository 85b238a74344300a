/** The build makes one text of `server/work.ts` and all that it imports. */
declare module 'virtual:work' {
  const code: string
  export default code
}
