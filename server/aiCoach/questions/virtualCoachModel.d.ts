/** The classifiers of the coach, trained by `build/coachModel.ts`. */
declare module 'virtual:coachModel' {
  type Name = import('./trainClassifiers').ClassifierName
  const models: Record<Name, import('../../lib/textClassifier').StoredClassifier>
  export default models
}
