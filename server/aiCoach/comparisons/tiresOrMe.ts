/** "Did my times drop off at the end?", "tires or me?": no record tells, but a later ride on the same tires may. */

import type { Texts } from '../../lib/language'
import { ridesOfDay } from '../answers/partOfDay'
import { isTimed, readLaps } from '../answers/sessionFigures'
import { anyOf } from '../questions/askingHow'
import { topicsOf } from '../questions/parsedQuestion'
import type { Topic } from '../questions/topics'
import type { Comparison } from './comparisonAsked'

const texts = {
  unknown: {
    en: 'Your records can’t tell that for sure.',
    pl: 'Na pewno zapisy tego nie powiedzą.',
    de: 'Das lässt sich aus deinen Aufzeichnungen nicht sicher sagen.',
    es: 'Tus registros no lo dicen con certeza.',
  },
  hardlyTires: {
    en: 'On the same tires you still rode {lap} at {hour}, so they were hardly finished.',
    pl: 'Na tych samych oponach o {hour} było jeszcze {lap}, więc raczej nie były skończone.',
    de: 'Auf denselben Reifen bist du um {hour} noch {lap} gefahren, am Ende waren sie also kaum.',
    es: 'Con los mismos neumáticos aún rodaste en {lap} a las {hour}, así que difícilmente estaban acabados.',
  },
} satisfies Record<string, Texts>

const tires = {
  en: '(the |my )?(tires?|tyres?|rubber)',
  de: '(die |der )?(reifen|gummis?)',
  pl: '(to )?(opon\\w*|gum\\w*)',
  es: '(l[ao]s? )?(neumaticos?|gomas?|ruedas?)',
}
const tiresOrRider = anyOf([
  `^(was (it|that) |is (it|that) )?(${tires.en} or (is it |was it )?(just )?(me|myself)|me or ${tires.en})$`,
  `^(lags? (es )?an |waren? (es |das )?)?(de[nm] )?(${tires.de} oder (an )?(ich|i|mir)|(ich|i|mir) oder (an )?(de[nm] )?${tires.de})$`,
  `^(przez )?(${tires.pl} czy (to )?(przeze )?(ja|mnie)|(ja|mnie) czy ${tires.pl})$`,
  `^(fueron |son |es )?(${tires.es} o (soy |fui )?yo|yo o ${tires.es})$`,
])
const ofFading: Topic[] = ['fading', 'end', 'slow', 'lose', 'worst', 'faster']

export const tiresOrMe: Comparison = {
  isMeant: (text) => tiresOrRider.test(text),
  isFollowUp: true,
  answerTo({ records, formatter, category, scope, earlier }) {
    const last = topicsOf(earlier.at(-1)!)
    const own = records.sessions().find(({ id }) => id === scope.related.session)
    if (category !== 'session' || !own || !ofFading.some((topic) => last.has(topic)))
      return undefined
    const best = readLaps(records.lapsOf(own.id))?.average ?? 0
    const later = ridesOfDay(records.rides(), own)
      .filter(isTimed)
      .findLast(
        ({ date, rearTireId, frontTireId, bestLapTime }) =>
          date > own.date &&
          !!rearTireId &&
          rearTireId === own.rearTireId &&
          frontTireId === own.frontTireId &&
          bestLapTime < best,
      )
    const { say, lap } = formatter
    const since =
      later &&
      say(texts.hardlyTires, {
        lap: lap(later.bestLapTime),
        hour: records.clocks().timeOf(later),
      })
    return () => ({ head: [say(texts.unknown), since].filter(Boolean).join(' ') })
  },
}
