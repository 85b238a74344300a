/** "How does it differ from the wet one?", "and which did I have today?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import { type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { groupsOf } from './sessionFigures'

/**
 * Tells the rider which setups were on the bike today and for how many rides each. A message first
 * has to pass asksSetupToday, which judges only its wording; setupsToday then reads the records,
 * keeps the rides of today that have a setup and counts them by setup name. One name gives a plain
 * sentence, several give a list.
 */
const texts = {
  one: {
    en: 'Today: “{setup}”, on {count:ride}.',
    pl: 'Dzisiaj: „{setup}” ({count:ride}).',
    de: 'Heute: „{setup}“ ({count:ride}).',
    es: 'Hoy: «{setup}» ({count:ride}).',
  },
  part: {
    en: '“{setup}” ({count:ride})',
    pl: '„{setup}” ({count:ride})',
    de: '„{setup}“ ({count:ride})',
    es: '«{setup}» ({count:ride})',
  },
  several: {
    en: 'Today: {setups}.',
    pl: 'Dzisiaj: {setups}.',
    de: 'Heute: {setups}.',
    es: 'Hoy: {setups}.',
  },
} satisfies Record<string, Texts>

const whichToday = anyOf([
  '(which|what)( one| setup| sheet)? (\\w+ ){0,5}today',
  'welche[rsn]?( setup)? (\\w+ ){0,4}heute',
  '(ktor\\w+|jakie|jaki) (\\w+ ){0,3}(dzis\\w*)',
  '(cual|que (setup|reglaje|configuracion)) (\\w+ ){0,3}hoy',
])
const besideSetup: Topic[] = [
  ...(['setup', 'which', 'today', 'rode', 'ride', 'use', 'own', 'riddenOn', 'mounted'] as const),
]

/** Asked on the page of a setup. */
export const asksSetupToday = (text: string) =>
  whichToday.test(plain(text)) && namesOnly(topicsIn(text), besideSetup)

/** Undefined if no ride of today has a setup. */
export function setupsToday(records: RiderRecords, { say, list }: Formatter): Answer | undefined {
  // Rides without a setup go here, so the optional chaining in the grouping below never meets a
  // missing one.
  const today = records.rides().filter((ride) => ride.day === records.today && ride.setup)
  // Grouped by name: two rides on “Wet” and one on “Dry” give counts of 2 and 1, while two setups
  // of the same name would count as one.
  const used = [...groupsOf(today, ({ setup }) => setup?.name ?? '')].map(([setup, rides]) => ({
    setup,
    count: rides.length,
  }))
  const [one, ...others] = used
  if (!one) return undefined
  return {
    head: others.length
      ? say(texts.several, { setups: list(used.map((each) => say(texts.part, each))) })
      : say(texts.one, one),
  }
}
