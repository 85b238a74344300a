import { partsOf, type Topic } from './topics'

/** Whether a question names no things but these. */
export const namesOnly = (said: ReadonlySet<Topic>, things: Topic[]) =>
  [...said].every((topic) => things.includes(topic) || !partsOf([topic]).includes('thing'))

const ofLapTimes: Topic[] = [
  ...(['lap', 'time', 'fast', 'fading', 'day', 'session', 'event', 'track', 'raceRun'] as const),
  // "short of", "a cuánto quedé", "how far apart", "make progress" and "take off" have other meanings too
  ...(['shortage', 'finish', 'priced', 'km', 'rate', 'generate', 'recover'] as const),
]

/** Whether what got better or was missing can only be lap times, and no pressure or tire. */
export const isOfLapTimes = (said: ReadonlySet<Topic>, more: Topic[] = []) =>
  namesOnly(said, [...ofLapTimes, ...more])
