/** "How many laps were under my average?": the laps of a session or an event on one side of their own mean. */

import type { Texts } from '../../lib/language'
import { type FigureAnswering, ofRides, whereText } from './figureAnswers'
import { lapTexts } from './lapTexts'
import { mean } from './sessionFigures'
import { noLaps } from './singleLaps'

/**
 * Counts the laps that lie on one side of the mean of all laps in scope. The caller chooses the
 * side through lapsToAverage, which returns the answering function for it. Both sides share the
 * same path: load the laps, take their mean, filter, and fill the text for that side.
 */
const texts = {
  below: {
    en: '{where}: {count} of {laps:lap} under the average of all of them, {average}.',
    pl: '{where}: {count} z {all} okrążeń szybciej niż średnia wszystkich, {average}.',
    de: '{where}: {count} von {laps:lap} unter dem Schnitt von allen, {average}.',
    es: '{where}: {count} de {laps:lap} por debajo de la media de todas, {average}.',
  },
  above: {
    en: '{where}: {count} of {laps:lap} over the average of all of them, {average}.',
    pl: '{where}: {count} z {all} okrążeń wolniej niż średnia wszystkich, {average}.',
    de: '{where}: {count} von {laps:lap} über dem Schnitt von allen, {average}.',
    es: '{where}: {count} de {laps:lap} por encima de la media de todas, {average}.',
  },
} satisfies Record<string, Texts>

/**
 * The flag is fixed when the function is built, while records and scope arrive with each question.
 */
export const lapsToAverage = (isAbove: boolean): FigureAnswering =>
  ofRides(async (records, formatter, scope) => {
    const laps = await records.lapsOfAll(scope.sessions)
    // Leaving here keeps the mean from being taken of an empty list.
    if (!laps.length) return noLaps(scope, formatter)
    const average = mean(laps.map(({ time }) => time))
    // The comparison with the average runs first, and its result is then held against isAbove, so
    // one line serves both sides. For laps of 90, 92 and 97 seconds the average is 93: isAbove
    // false keeps 90 and 92, isAbove true keeps 97.
    const counted = laps.filter(({ time }) => time < average !== isAbove)
    // of several rides, the numbers say nothing
    const isOfOne = scope.sessions.length === 1 && counted.length > 0
    const which = counted.map((one) => `${one.lapNumber} (${formatter.lap(one.time)})`)
    return {
      head: formatter.say(isAbove ? texts.above : texts.below, {
        where: whereText(scope, formatter),
        count: counted.length,
        laps: laps.length,
        all: laps.length,
        average: formatter.meanLap(average),
      }),
      facts: [isOfOne && formatter.say(lapTexts.whichCounted, { laps: formatter.list(which) })],
    }
  })
