/** "Which tires do I take?", on the page of an event that is over: the freshest set, for the next one. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { isRainTire } from '../tires/isRainTire'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { tiresToChoose } from './answers/eventEquipment'
import { eventText } from './answers/recordNames'
import { withUse } from './answers/spareTires'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { isOver } from './questions/scope'
import { nuancesIn } from './questions/topics'
import type { RiderRecords } from './riderRecords'
import { setsFor } from './setsForDays'

/**
 * Picks the tires with the fewest laps, one for each wheel, when a rider asks on the page of a
 * past event what to take. The question must fit tiresToTake and not ofThen, and both events and
 * tires must be visible. The rest of the stock is then told beside the pick, with sets for two
 * days if a whole weekend was mentioned. Events that are not over get undefined here.
 */
const freshest: Texts = {
  en: '{event}: this event is over. For the next one, take your freshest set: {tires}.',
  pl: '{event}: to wydarzenie już się skończyło. Na następne weź najświeższy komplet: {tires}.',
  de: '{event}: Dieses Event ist vorbei. Fürs nächste nimm deinen frischesten Satz: {tires}.',
  es: '{event}: este evento ya terminó. Para el próximo, lleva tu juego más fresco: {tires}.',
}

const tiresToTake = anyOf([
  '(which|what) (\\w+ )?(tires?|tyres?|slicks|rubber|set) (\\w+ ){0,4}(take|bring|pack|load)',
  '(welche\\w*|was fur) (\\w+ )?(reifen|slicks|satz|gummis) (\\w+ ){0,5}(nehm\\w*|mitnehm\\w*|mit|einpack\\w*|pack\\w*)',
  '(jaki\\w*|ktor\\w+) (\\w+ )?(opon\\w*|gumy|slicki|komplet) (\\w+ ){0,4}(biore|bierzemy|zabra[cm]\\w*|zabier\\w*|wzia[cm]\\w*|wezme|spakowac)',
  '(que|q|cuales) (\\w+ )?(gomas|neumaticos|juego|slicks|ruedas) (\\w+ ){0,4}(llevo|llevamos|llevar\\w*|meto|meter|cojo|coger)',
])
const ofThen = anyOf([
  'did|took|had',
  'hab|habe|hatte|damals',
  '\\w+l[ea]m|wtedy',
  'lleve|llevaba|entonces',
])
/** "A set that lasts the whole weekend" */
const weekend = anyOf([
  'weekend|two days',
  '\\w*wochenende|zwei tage',
  'weekend\\w*|dwa dni',
  'finde|fin de semana|dos dias',
])

export function tiresForNextEvent(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
): Answer | undefined {
  const said = plain(text)
  const isAsked = category === 'event' && tiresToTake.test(said) && !ofThen.test(said)
  if (!isAsked || !records.sees('events') || !records.sees('tires')) return undefined
  const event = records.event(id)
  const isForRain = nuancesIn(text).has('rain')
  // Rain tires and others never mix: if the question speaks of rain, only rain tires remain,
  // otherwise none of them. The sort by laps puts the freshest first, which the search below
  // relies on.
  const own = records
    .tires()
    .filter(
      (tire) => tire.status !== 'Retired' && !tire.isArchived && isRainTire(tire) === isForRain,
    )
    .toSorted((one, other) => one.laps - other.laps)
  // The first match per wheel is the one with the fewest laps: of fronts with 40 and 12 laps, the
  // one with 12 is taken. A wheel without a tire adds nothing to the list, so a single tire is
  // enough for an answer.
  const set = (['Front', 'Rear'] as const).flatMap(
    (wheel) => own.find(({ orientation }) => orientation === wheel) ?? [],
  )
  if (!isOver(event, records.today) || !set.length) return undefined
  return {
    head: formatter.say(freshest, {
      event: eventText(event, formatter),
      tires: formatter.list(set.map((tire) => withUse(tire, formatter))),
    }),
    facts: [
      weekend.test(said) && setsFor(records, formatter, 2),
      tiresToChoose(records, formatter, new Set()),
    ],
    isOfAll: true,
  }
}
