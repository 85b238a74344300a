/** Figures beside the best lap that a question may compare with those of another time. */

import { type ParsedQuestion, textOf, topicsOf } from './parsedQuestion'
import { type Nuance, nuancesIn, type Topic } from './topics'

const figured = ['lean', 'speed', 'heartRate', 'consistent', 'average'] as const satisfies Topic[]
export type Figured = (typeof figured)[number]

/** The average speed is another figure than the top speed. */
export const figureSaid = (said: ReadonlySet<Topic>) =>
  said.has('average') && said.has('speed') ? undefined : figured.find((topic) => said.has(topic))

/** In Spanish, "quicker than in June" has the word of "the quickest", so that only both together compare. */
export const isComparing = (nuances: ReadonlySet<Nuance>) =>
  nuances.has('moreThan') ||
  (nuances.has('than') && (nuances.has('quicker') || nuances.has('slower')))

export const comparesIn = (parsed: ParsedQuestion) => isComparing(nuancesIn(textOf(parsed)))

/** Whether a question compares one of these figures, which takes one answer for all times that it names. */
export const comparesFigure = (parsed: ParsedQuestion) =>
  !!figureSaid(topicsOf(parsed)) && comparesIn(parsed)
