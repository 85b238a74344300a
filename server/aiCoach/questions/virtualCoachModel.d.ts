/** The classifiers of the coach, trained by `build/coachModel.ts`. */
declare module 'virtual:coachModel' {
  type Trainings = typeof import('./trainClassifiers').trainings
  const models: { [Name in keyof Trainings]: ReturnType<Trainings[Name]> }
  export default models
}
