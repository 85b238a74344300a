/** The classifiers of the coach, trained by `build/coachModel.ts`. */
declare module 'virtual:coachModel' {
  const models: ReturnType<typeof import('./trainClassifiers').models>
  export default models
}
