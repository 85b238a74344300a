/** What the rider entered about himself for his training plan. */

import type { RaceType, TrainingEquipment } from '@/contract/raceReady'
import type { Texts } from '../../lib/language'
import type { Answering } from './answerParts'
import { phaseHead } from './trainingPhases'
import { profileOf } from './suitedExercises'

/**
 * The texts are whole sentences, since the answer joins them with single spaces and adds no
 * punctuation of its own. In `{count:day}` the caller passes only `count`; the word for the days
 * isn't among its values, so it is left to `say`.
 */
const texts = {
  times: {
    en: '{count:day} a week, {minutes} min each.',
    pl: '{count:day} w tygodniu, po {minutes} min.',
    de: '{count:day} pro Woche, je {minutes} min.',
    es: '{count:day} a la semana, {minutes} min cada uno.',
  },
  equipment: {
    en: 'You have: {equipment}.',
    pl: 'Masz do dyspozycji: {equipment}.',
    de: 'Du hast: {equipment}.',
    es: 'Tienes: {equipment}.',
  },
  noEquipment: {
    en: 'You have entered no equipment.',
    pl: 'Nie masz wpisanego żadnego sprzętu.',
    de: 'Du hast keine Geräte eingetragen.',
    es: 'No has indicado ningún equipamiento.',
  },
} satisfies Record<string, Texts>

/**
 * As a `Record` over `RaceType`, this fails to compile when a race type is added without its
 * sentence, so the lookup in the head needs no fallback.
 */
const raceTexts: Record<RaceType, Texts> = {
  sprint: {
    en: 'You train for sprint races.',
    pl: 'Trenujesz do wyścigów sprinterskich.',
    de: 'Du trainierst für Sprintrennen.',
    es: 'Entrenas para carreras al sprint.',
  },
  endurance: {
    en: 'You train for endurance races.',
    pl: 'Trenujesz do wyścigów długodystansowych.',
    de: 'Du trainierst für Langstreckenrennen.',
    es: 'Entrenas para carreras de resistencia.',
  },
  both: {
    en: 'You train for sprint and endurance races.',
    pl: 'Trenujesz do sprintów i wyścigów długodystansowych.',
    de: 'Du trainierst für Sprint und Langstrecke.',
    es: 'Entrenas para carreras al sprint y de resistencia.',
  },
}

/**
 * These are fragments, not sentences: they are joined into one list and put behind "You have:", so
 * they take no capital for a start and no full stop, and in German they stand in the accusative.
 */
const equipmentTexts: Record<TrainingEquipment, Texts> = {
  gym: { en: 'a gym', pl: 'siłownia', de: 'ein Fitnessstudio', es: 'gimnasio' },
  bicycle: { en: 'a bicycle', pl: 'rower', de: 'ein Fahrrad', es: 'bicicleta' },
  pool: { en: 'a pool', pl: 'basen', de: 'ein Schwimmbad', es: 'piscina' },
  motocross: { en: 'motocross', pl: 'motocross', de: 'Motocross', es: 'motocross' },
  home_only: { en: 'only your home', pl: 'tylko dom', de: 'nur dein Zuhause', es: 'solo tu casa' },
}

/** All in one line, as it is short. */
export const trainingProfile: Answering = (records, formatter) => {
  const { say, list } = formatter
  const profile = profileOf(records)
  // The choice between the two equipment sentences below is made on this joined text, not on the
  // array. It counts on `list` giving an empty string for no items; a placeholder such as "none"
  // would end up in "You have: none." With a gym and a pool entered, "a gym" and "a pool" are
  // joined here.
  const equipment = list(profile.equipment.map((one) => say(equipmentTexts[one])))
  return {
    head: [
      say(raceTexts[profile.raceType]),
      say(equipment ? texts.equipment : texts.noEquipment, { equipment }),
      say(texts.times, {
        count: profile.trainingDaysPerWeek,
        minutes: profile.sessionDurationMinutes,
      }),
    ].join(' '),
    facts: [phaseHead(records, formatter)],
  }
}
