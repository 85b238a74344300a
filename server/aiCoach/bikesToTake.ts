/** "The R6 or the Fireblade for Poznań?", "both motorcycles or just one?": what to take along comes before any figure. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { bikeToTake, oneOrBoth } from './answers/bikeToTake'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { ofMoney } from './questions/ofMoney'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { isOver, type Scope, scopeOf } from './questions/scope'
import type { RiderRecords } from './riderRecords'
import { bikes, bikesIn, isChoice } from './twoBikes'

/**
 * Needed in both ways of asking, for both or one and for one of two, so a new verb here widens
 * both. "Better for" counts as well, so a question without any verb of loading can still pass.
 */
const takingAlong = anyOf([
  'take|bring|load|pack|better for',
  '(mit)?nehm\\w*|nimm|mitbring\\w*|(ein|auf)?lad\\w*|(ein)?pack\\w*|besser fur',
  '(za|we?)?(brac|bior\\w+|ziac|zabier\\w+)|wziac|(za)?pakowac|lepsz\\w+ na',
  '(me )?llev(o|ar|arme|amos)|coj[oa]|coger|carg(o|ar)|mejor para',
])
const choosing = /\b(or|oder|czy|albo|o|u)\b/
const lookingBack = anyOf([
  'did|were|last',
  'war|hab|hatte|letzte\\w*',
  'byl\\w*|ostatni\\w*',
  'fue|ultim[oa]',
])

/** "Which motorcycle should I take?" asks for more than the plan. */
const whichToTake = anyOf([
  '(which|what) (\\w+ )?(bike|motorbike|motorcycle|machine) (should|shall|would) i (\\w+ )?(take|bring|load)',
  '(welche[ns]?|mit welche[mr]) (motorrad|maschine|bike|moped) (soll\\w*|wurde\\w*) (\\w+ ){0,4}(mitnehmen|nehmen|mitbringen|einladen)',
  '(ktory|jaki|ktora) (motocykl|maszyne|moto) (\\w+ )?(wziac|zabrac|powin\\w+ (wziac|zabrac))',
  '(que|cual|q) moto (\\w+ )?(deberia llevar|debo llevar|me conviene llevar|es mejor llevar)',
])

const bothOrOne = anyOf([
  '(both|two|2) (\\w+ ){0,3}or (\\w+ )?(just |only )?(one|1)|(one|1) (\\w+ )?or (both|two|2)',
  '(beide\\w*|zwei|2) (\\w+ ){0,3}oder (\\w+ )?(nur |bloss )?(eine?[ns]?|1)|(eine?[ns]?|1) (\\w+ )?oder (beide|zwei|2)',
  '(oba|obie|obydwa|dwa|2) (\\w+ ){0,3}(czy|albo) (tylko )?(jeden|jedn\\w+|1)|(jeden|1) (\\w+ )?(czy|albo) (oba|obydwa|dwa|2)',
  '(dos|2|ambas) (\\w+ ){0,3}o (solo |solamente )?(una|1)|(una|1) (\\w+ )?o (las )?(dos|2|ambas)',
])

/** The event of the page, or else the next one. */
const eventMeant = (records: RiderRecords, { category, id }: CoachQuestion) =>
  category === 'event' ? records.event(id) : records.eventsToRide()[0]

/**
 * Gives exactly two ids or undefined. The pair comes from the garage if the question leaves the
 * motorcycles open, or else from the names in the text.
 */
function bikesChosen(records: RiderRecords, asked: CoachQuestion, scope: Scope) {
  const text = plain(asked.text)
  const owned = records.motorcycles().filter(({ isArchived }) => !isArchived)
  const isOfOwn = isChoice(asked, scope) || whichToTake.test(text)
  if (isOfOwn && owned.length === 2) return owned.map(({ id }) => id)
  const isAsked = choosing.test(text) && takingAlong.test(text) && !lookingBack.test(text)
  const isOfMoney = ofMoney.some((topic) => scope.said.has(topic))
  const named = isAsked && !scope.past && !isOfMoney ? bikesIn(namesOf(records), asked.text) : []
  return named.length === 2 ? named : undefined
}

/**
 * Undefined means that the question isn't one of packing, or that the records can't settle it.
 * Both or one is tried first, since it needs neither a track nor two named motorcycles.
 */
export function bikesToTake(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  if (!records.sees('sessions') || !records.sees('events')) return undefined
  if (bothOrOne.test(text) && bikes.test(text) && takingAlong.test(text)) {
    const event = eventMeant(records, asked)
    // An event that is over leaves nothing to pack for. With no event at all the answer is still
    // given, and oneOrBoth gets undefined for it.
    return event && isOver(event, records.today)
      ? undefined
      : { kind: 'advice', answer: () => oneOrBoth(records, formatter, event) }
  }
  const scope = scopeOf(records, formatter, asked, parseQuestion(namesOf(records), asked.text))
  const { id, name } = scope.place ?? {}
  const chosen = bikesChosen(records, asked, scope)
  if (!id || !name || !chosen) return undefined
  // Worked out at once, unlike oneOrBoth above, because a comparison that yields nothing must give
  // no reply instead of an empty one.
  const answer = bikeToTake(records, formatter, { bikes: chosen, track: { id, name } })
  return answer && { kind: 'advice', answer: () => answer }
}
