/** What to change on a setup for a track or for other weather. No setup for the dry is ever recommended for the rain. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import { capitalized, type Formatter, withoutYesOrNo } from '../formatter'
import { kindsNamed, setupsNamed } from '../questions/setupsNamed'
import { stepNamed } from '../questions/switchedSetups'
import type { RiderRecords } from '../riderRecords'
import type { Answering } from './answerParts'
import { compareSetups, differenceText } from './comparedSetups'
import { equipmentOf } from './equipment'
import { bikeName } from './recordNames'
import { adaptForTrack, conditionsSuit, sheetOf } from './setupAnswers'
import { tiresForRain } from './tiresForRain'

const texts = {
  none: {
    en: '{bike}: none of your setups is for the rain.',
    pl: '{bike}: żadne z Twoich ustawień nie jest na deszcz.',
    de: '{bike}: Keines deiner Setups ist für den Regen.',
    es: '{bike}: ninguna de tus configuraciones es para lluvia.',
  },
  copy: {
    en: 'Duplicate “{setup}” for the rain, and make the copy a little softer.',
    pl: 'Zduplikuj „{setup}” na deszcz i ustaw kopię trochę bardziej miękko.',
    de: 'Dupliziere „{setup}“ für den Regen, und stell die Kopie etwas weicher ein.',
    es: 'Duplica «{setup}» para la lluvia y ajusta la copia un poco más blanda.',
  },
  tires: {
    en: 'Tires with it in the wet: {tires}',
    pl: 'Opony do tego na mokrym: {tires}',
    de: 'Reifen dazu im Nassen: {tires}',
    es: 'Neumáticos con ella en mojado: {tires}',
  },
} satisfies Record<string, Texts>

/** The setup for the rain: one that is called so, else one that was ridden in it and isn't called after other weather. */
export function setupForRain(records: RiderRecords, sheet: Setup, setups: Setup[]) {
  const wet = records.rides().filter(({ isWet }) => isWet)
  const lastRidden = (some: Setup[]) =>
    wet.flatMap(({ setupId }) => some.find(({ id }) => id === setupId) ?? []).at(0)
  const named = setups.filter(({ name }) => kindsNamed(name, true).has('rain'))
  const unnamed = setups.filter(({ name }) => !kindsNamed(name, true).size)
  return (
    named.find(({ id }) => id === sheet.id) ??
    lastRidden(named) ??
    named.at(0) ??
    lastRidden(unnamed)
  )
}

/** On the motorcycle, the tires come before any click; on the page of a setup, they stand below it. */
function tiresFirst(records: RiderRecords, formatter: Formatter, told: Answer): Answer {
  const tires = capitalized(withoutYesOrNo(tiresForRain(records, formatter).head))
  return { ...told, head: `${tires} ${told.head}` }
}

/** "What do I turn if it starts to pour?": the way to the setup for the rain. */
const adaptForRain: Answering = async (records, formatter, asked) => {
  const { say, list } = formatter
  const sheet = sheetOf(records, asked.id)
  const setups = records
    .setups()
    .filter((one) => one.motorcycleId === sheet.motorcycleId && !one.isArchived)
  const rain = setupForRain(records, sheet, setups)
  const bike = records.motorcycles().find(({ id }) => id === sheet.motorcycleId)
  const isOfBike = !!asked.scope && asked.scope.category !== 'setup' && records.sees('tires')
  if (!rain) {
    const none = {
      head: say(texts.none, { bike: bike ? bikeName(bike) : sheet.name }),
      next: say(texts.copy, { setup: sheet.name }),
    }
    return isOfBike ? tiresFirst(records, formatter, none) : none
  }
  const isOnlyOne = setupsNamed(setups, asked.text, { isOfSettings: true }).length === 1
  const told =
    isOnlyOne && setups.some(({ id }) => id !== sheet.id)
      ? await compareSetups(records, formatter, asked)
      : rain.id === sheet.id
        ? await conditionsSuit(records, formatter, asked)
        : { head: differenceText(sheet, rain, formatter) }
  if (isOfBike) return tiresFirst(records, formatter, told)
  const ride = records.rides().find(({ isWet, setupId }) => isWet && setupId === rain.id)
  const tires = ride ? equipmentOf(records, ride).tires : []
  return {
    ...told,
    facts: [...(told.facts ?? []), tires.length > 0 && say(texts.tires, { tires: list(tires) })],
  }
}

/** "What do I change when it rains?" asks how the setup for the rain differs, "for this track?" for the quickest one. */
export const adaptSetup: Answering = (records, formatter, asked) => {
  if (stepNamed(plain(asked.message ?? asked.text))) return compareSetups(records, formatter, asked)
  const kinds = kindsNamed(asked.text, true)
  const isOneWeather = kinds.size === 1
  if (isOneWeather && kinds.has('rain')) return adaptForRain(records, formatter, asked)
  const { id, motorcycleId } = sheetOf(records, asked.id)
  const setups = records.setups().filter((one) => one.motorcycleId === motorcycleId)
  const named = isOneWeather ? setupsNamed(setups, asked.text, { isOfSettings: true }) : []
  const isCompared = named.length === 1 && setups.some((one) => one.id !== id && !one.isArchived)
  return (isCompared ? compareSetups : adaptForTrack)(records, formatter, asked)
}
