/** Who entered a setup, and since when it exists. */

import type { Texts } from '../../lib/language'
import type { Answering } from './answerParts'
import { changedBy, riddenWith, sheetOf } from './setupAnswers'

const texts = {
  enteredBy: {
    en: '“{setup}”: entered by {name} on {day}.',
    pl: '„{setup}”: wpis: {name}, {day}.',
    de: '„{setup}“: eingetragen von {name} am {day}.',
    es: '«{setup}»: la anotó {name} el {day}.',
  },
  entered: {
    en: '“{setup}”: entered on {day}.',
    pl: '„{setup}”: wpis z dnia {day}.',
    de: '„{setup}“: eingetragen am {day}.',
    es: '«{setup}»: anotada el {day}.',
  },
  firstRidden: {
    en: 'First ridden on {day}, {track}.',
    pl: 'Pierwsza jazda: {day}, {track}.',
    de: 'Zum ersten Mal gefahren am {day}, {track}.',
    es: 'Primera rodada: {day}, {track}.',
  },
} satisfies Record<string, Texts>

/** "Who set this up?" is told by who entered it, and who changed it since. */
export const setupMaker: Answering = async (records, formatter, asked) => {
  const { say, day } = formatter
  const { name: setup, createdBy, createdAt, updatedAt } = sheetOf(records, asked.id)
  const known = { setup, name: createdBy?.name ?? '', day: day(createdAt) }
  const isChanged = updatedAt !== createdAt
  const change = isChanged ? (await changedBy(records, formatter, asked)).head : ''
  return {
    head: [say(createdBy ? texts.enteredBy : texts.entered, known), change]
      .filter(Boolean)
      .join(' '),
    isOfAll: true,
  }
}

/** "From when is this setup?" It may have been ridden before it was entered. */
export const setupDates: Answering = (records, { say, day }, { id }) => {
  const sheet = sheetOf(records, id)
  const first = riddenWith(records, sheet).at(-1)
  return {
    head: [
      say(texts.entered, { setup: sheet.name, day: day(sheet.createdAt) }),
      first && say(texts.firstRidden, { day: day(first.day), track: first.track.name }),
    ]
      .filter(Boolean)
      .join(' '),
    isOfAll: true,
  }
}
