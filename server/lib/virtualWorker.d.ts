/** `server/worker.ts` and its imports, bundled into a string by `build/workerCode.ts`. */
declare module 'virtual:worker' {
  const code: string
  export default code
}
