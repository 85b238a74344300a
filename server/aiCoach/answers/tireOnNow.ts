/** Whether a tire is on the motorcycle now, as far as the equipment for today's event tells it. */

import type { Texts } from '../../lib/language'
import type { FigureAnswering } from './figureAnswers'
import { trackName } from './recordNames'
import { tireName, tireOf } from './tireRecords'
import { lastRiddenOn, tireSheet } from './tireSheet'
import { tireTexts } from './tireTexts'

const texts = {
  isOn: {
    en: 'Yes, {tire} is entered for today at {track}.',
    pl: 'Tak, {tire} jest wpisana na dziś ({track}).',
    de: 'Ja, {tire} ist für heute eingetragen ({track}).',
    es: 'Sí, {tire} está anotado para hoy ({track}).',
  },
  isOff: {
    en: 'No, for today at {track} it is {other}, not {tire}.',
    pl: 'Nie, na dziś ({track}) wpisana jest {other}, a nie {tire}.',
    de: 'Nein, für heute ({track}) ist {other} eingetragen, nicht {tire}.',
    es: 'No, para hoy ({track}) está anotado {other}, no {tire}.',
  },
} satisfies Record<string, Texts>

/** "Is it still on, or did I throw it away?" tells too whether it is retired. */
export const tireStillOn: FigureAnswering = async (records, formatter, scope) => {
  const tire = tireOf(records, scope.related.tire ?? '')
  const now = await tireOnNow(records, formatter, {
    ...scope,
    nuances: new Set([...scope.nuances, 'fittedNow']),
  })
  const isRetired = tire.status === 'Retired'
  const status = formatter.say(isRetired ? tireTexts.isRetired : tireTexts.isInUse)
  return { ...now, head: `${now.head} ${status}` }
}

/** "Is this one on right now?" Without an event today, the last ride tells the most. */
export const tireOnNow: FigureAnswering = (records, formatter, scope) => {
  const tire = tireOf(records, scope.related.tire ?? '')
  const event = records
    .comingEvents()
    .find(
      ({ startDate, isUnbooked }) => !isUnbooked && (startDate ?? '').slice(0, 10) <= records.today,
    )
  const used = event && records.equipmentOf(event.id)
  const ids = [used?.frontTireId, used?.rearTireId]
  const others = records
    .tires()
    .filter(({ id, orientation }) => ids.includes(id) && orientation === tire.orientation)
  const isOn = ids.includes(tire.id)
  if (!event || !(isOn || others.length))
    return tireSheet(records, formatter, { id: tire.id, corners: [], text: '', scope })
  return {
    head: formatter.say(isOn ? texts.isOn : texts.isOff, {
      tire: tireName(tire),
      other: others.map(tireName).join(', '),
      track: trackName(records, event.trackId ?? ''),
    }),
    facts: [!isOn && lastRiddenOn(records, tire, formatter)],
  }
}
