/** How many clicks softer or harder for other weather: what the rider's own setups tell of it, and how to find out. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { setupsNamed } from '../questions/setupsNamed'
import type { RiderRecords } from '../riderRecords'
import { setupForRain } from './adaptSetup'
import type { Answering } from './answerParts'
import { inHeat } from './dampingForAir'
import { settingNames } from './handling'
import { areAlike, besideText, settingsIn, valuesIn } from './settingAnswers'
import { isClicked, ofClicks, settingsSaid } from './settingsAgainst'

/**
 * Answers how many clicks to change for rain or heat, from the rider's own setups where they tell
 * something. For rain, setupsBeside gathers the setups of one motorcycle, rainAndOther picks the
 * pair to compare, and clicksForRain words the differences and adds general advice as the next
 * step. For heat, clicksForHeat needs just one setup name for its text. Two orders matter: the
 * setup asked about comes first in the list, and the rain setup comes second in the pair.
 */
const texts = {
  notRecorded: {
    en: 'How many clicks suit you in the rain isn’t in your records.',
    pl: 'Ile kliknięć pasuje Ci w deszczu, tego nie ma w Twoich zapisach.',
    de: 'Wie viele Klicks dir im Regen passen, steht nicht in deinen Aufzeichnungen.',
    es: 'Cuántos clics te van bien en lluvia no está en tus registros.',
  },
  alike: {
    en: 'Your setup for the rain, “{setup}”, is no softer there than “{other}”.',
    pl: 'Twoje ustawienie na deszcz, „{setup}”, nie jest tam bardziej miękkie niż „{other}”.',
    de: 'Dein Regen-Setup „{setup}“ ist dort nicht weicher als „{other}“.',
    es: 'Tu configuración de lluvia, «{setup}», no es más blanda ahí que «{other}».',
  },
  differs: {
    en: 'Your setup for the rain differs like this:',
    pl: 'Twoje ustawienie na deszcz różni się tak:',
    de: 'Dein Regen-Setup unterscheidet sich so:',
    es: 'Tu configuración de lluvia cambia así:',
  },
  inRain: {
    en: 'In general, softer helps in the rain. Open compression and rebound by one click each, usually anticlockwise, ride three laps, and only then go further.',
    pl: 'Ogólnie w deszczu pomaga bardziej miękkie zawieszenie. Zmniejsz tłumienie dobicia i powrotu po jednym kliku, zwykle w lewo, przejedź trzy okrążenia i dopiero wtedy idź dalej.',
    de: 'Allgemein hilft im Regen weicher. Öffne Druck- und Zugstufe um je einen Klick, meist gegen den Uhrzeigersinn, fahr drei Runden und geh erst dann weiter.',
    es: 'En general, en lluvia ayuda ir más blando. Abre un clic la compresión y otro el rebote, casi siempre en sentido antihorario, rueda tres vueltas y solo entonces sigue.',
  },
} satisfies Record<string, Texts>

/**
 * The setup asked about leads the list and stays in it even if archived; the others must be
 * unarchived and of the same motorcycle. An unknown id gives an empty list.
 */
const setupsBeside = (records: RiderRecords, id: string) => {
  const all = records.setups()
  const sheet = all.find((one) => one.id === id)
  const others = all.filter(
    (one) => !one.isArchived && one.id !== id && one.motorcycleId === sheet?.motorcycleId,
  )
  return sheet ? [sheet, ...others] : []
}

/** The setup for the rain beside the one that is ridden otherwise. */
function rainAndOther(records: RiderRecords, setups: Setup[]): [Setup, Setup] | undefined {
  // Relies on the setup asked about being first. From an empty list there is no sheet, hence no
  // rain setup and no pair.
  const [sheet] = setups
  const rain = sheet && setupForRain(records, sheet, setups)
  if (!rain) return undefined
  const others = setups.filter(({ id }) => id !== rain.id)
  // The first ride in the records that used one of the other setups; it matters only if the setup
  // asked about is itself the one for rain.
  const ridden = records.rides().find((ride) => others.some(({ id }) => id === ride.setupId))
  // The setup asked about is compared unless it is the rain one. Then the ridden one takes its
  // place, or the first of the others if no ride names any.
  const other =
    sheet.id === rain.id ? (others.find(({ id }) => id === ridden?.setupId) ?? others[0]) : sheet
  return other && [other, rain]
}

/** "How many clicks softer on the fork in the rain?" */
export const clicksForRain: Answering = (records, formatter, { id, text }) => {
  const { say } = formatter
  const sheets = rainAndOther(records, setupsBeside(records, id))
  const next = say(texts.inRain)
  // Without a pair there are no clicks of his own to show, but the general advice still goes out.
  if (!sheets) return { head: say(texts.notRecorded), next }
  const known = { other: sheets[0].name, setup: sheets[1].name }
  // Drops settings that aren't counted in clicks. If none is left, the next line takes all the
  // clicked ones: a question about the fork alone stays narrow, an open one is answered in full.
  const named = settingsIn(settingsSaid(text)).filter(isClicked)
  const all = valuesIn(sheets, named.length ? named : settingNames.filter(isClicked), formatter)
  const values = (some: typeof all) => some.map((one) => besideText(one, sheets, formatter))
  // When the two setups agree on all these settings, the rain setup gives no clue, so the head
  // says so and the equal values become the facts.
  if (areAlike(all))
    return {
      head: `${say(texts.notRecorded)} ${say(texts.alike, known)}`,
      facts: values(all),
      next,
    }
  // Tests the settings one at a time, since the list as a whole is already known to differ; the
  // equal ones are left out.
  const unlike = all.filter((one) => !areAlike([one]))
  return {
    head: [say(texts.differs), ...values(unlike)].join(' '),
    facts: [say(ofClicks)],
    next,
  }
}

/** "It's boiling, how many clicks stiffer?" */
export const clicksForHeat: Answering = (records, { say }, { id }) => {
  const setups = setupsBeside(records, id)
  // If no setup is named for heat, the one asked about stands in, being first in the list.
  const [forHeat = setups[0]] = setupsNamed(setups, 'heat', { isOfSettings: true })
  return { head: say(inHeat, { setup: forHeat?.name ?? '' }) }
}
