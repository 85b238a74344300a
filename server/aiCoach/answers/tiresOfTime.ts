/** How many tires were ridden in a time: "how many tires did I go through this year?" */

import type { Texts } from '../../lib/language'
import { dateRangeText } from '../questions/scope'
import { words } from './answerParts'
import type { FigureAnswering } from './figureAnswers'
import { plainly } from '../formatter'
import { garageTexts } from './garageTexts'
import { bikeName } from './recordNames'
import { tireName } from './tireRecords'

const texts = {
  ridden: {
    en: '{when}: you rode on {count:tire} ({tires}).',
    pl: '{when}: {count:tire} w użyciu ({tires}).',
    de: '{when}: {count:tire} gefahren ({tires}).',
    es: '{when}: rodaste con {count:tire} ({tires}).',
  },
  none: {
    en: '{when}: no ride with tires is recorded.',
    pl: '{when}: brak zapisanych jazd z oponami.',
    de: '{when}: Keine Fahrt mit Reifen ist eingetragen.',
    es: '{when}: no hay ninguna rodada con neumáticos anotada.',
  },
} satisfies Record<string, Texts>

export const tiresOfTime: FigureAnswering = (records, formatter, scope) => {
  const { say, list, number } = formatter
  if (!records.sees('tires') || !records.sees('sessions')) return { head: say(garageTexts.closed) }
  const { past, category, named, related, place, said } = scope
  const bike = records
    .motorcycles()
    .find(({ id }) => (category === 'motorcycle' || named.motorcycle) && id === related.motorcycle)
  const isThere = said.has('here') || category === 'track'
  const rides = records
    .rides()
    .filter(({ day }) => !past || (day >= past.from && day <= past.to))
    .filter(({ motorcycleId }) => !bike || motorcycleId === bike.id)
    .filter(({ trackId }) => !isThere || trackId === place?.id)
  const lapsOn = (tire: string) =>
    rides
      .filter(({ frontTireId, rearTireId }) => frontTireId === tire || rearTireId === tire)
      .reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  const ridden = new Set(rides.flatMap(({ frontTireId, rearTireId }) => [frontTireId, rearTireId]))
  const tires = records.tires().filter(({ id }) => ridden.has(id))
  const when = [
    bike && bikeName(bike),
    isThere && place?.name,
    past && dateRangeText(past, formatter),
  ]
    .filter(Boolean)
    .join(', ')
  const retired = tires.filter(({ status }) => status === 'Retired')
  const idsOf = (some: typeof tires) => list(some.map(({ uniqueID }) => uniqueID))
  return tires.length
    ? {
        head: say(texts.ridden, { when, count: tires.length, tires: idsOf(tires) }),
        facts: [retired.length > 0 && say(garageTexts.andRetired, { tires: idsOf(retired) })],
        rows: [
          [words.tire, words.laps].map((word) => say(word)),
          ...tires.map((tire) => [plainly(tireName(tire)), number(lapsOn(tire.id))]),
        ],
      }
    : { head: say(texts.none, { when }) }
}
