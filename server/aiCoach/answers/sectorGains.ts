/** Where between two sessions the time was gained. */

import type { Answer } from '../answer'
import { type FigureAnswering, ofSessions, whereText } from './figureAnswers'
import { recordingsIn } from './recordingAnswers'
import { recordingTexts as texts } from './recordingTexts'
import { sectorTimes } from './sectorTimes'

/** Only recordings have sector times: those of another ride tell nothing of a gain on this one. */
const ofOwnRecording = ofSessions((records, formatter, scope): Answer | Promise<Answer> => {
  const { say } = formatter
  return recordingsIn(records, formatter, scope).length
    ? sectorTimes(records, formatter, scope)
    : {
        head: say(texts.noSectors, { track: whereText(scope, formatter) }),
        next: say(texts.record),
      }
})

/** "In which sector did I gain most on the one before?" asks about this session. */
export const sectorGains: FigureAnswering = (records, formatter, scope) =>
  ofOwnRecording(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances].filter((one) => one !== 'sessionBefore')),
  })
