import { partsOf, type Topic } from './topics'

/** Whether a question names no things but these. */
export const namesOnly = (said: ReadonlySet<Topic>, things: Topic[]) =>
  [...said].every((topic) => things.includes(topic) || !partsOf([topic]).includes('thing'))
