/** General answers about the care of a track motorcycle, with what the rider's own records tell of that part. */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { CoachQuestion } from './answerParts'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { type CareAsked, careAsked } from '../questions/careAsked'
import { tellsOfStretch } from '../questions/chainCareAsked'
import { topicsIn } from '../questions/topics'
import {
  asksStandsToo,
  asksToOrderForWinter,
  asksWinterOfBike,
  asksWinterWork,
} from '../questions/winterWork'
import type { RiderRecords } from '../riderRecords'
import { lastFitting } from './fittedParts'
import {
  bleeding,
  care,
  type Care,
  chainStretched,
  changingOil,
  onStandsToo,
  winter,
} from './garageCareTexts'
import { lastOilChange } from './oilAnswers'
import { partKindsIn } from './partAnswers'
import { partsToOrder } from './stockAnswers'
import { howToDoIt } from './unrecorded'
import { partDue, workAhead } from './workDue'

const lastTime = anyOf([
  'when (did|was|were|have) (\\w+ ){0,5}(last|do|done|changed?|cleaned)|last (time|done|changed)',
  '(wann|zuletzt|letztes mal)',
  'kiedy|ostatni\\w*',
  'cuando|ultima vez',
])

/** "How many km has the chain done, and how often do I change it?" */
const ridden = anyOf([
  'how (many|much) (km|kms|kilomet\\w+|miles|laps|hours) (\\w+ )?(has|have|is|are|did)|how old (is|are)|how long (has|have)',
  'wie ?viele? (km|kilometer|runden|stunden) (\\w+ )?(hat|haben|ist|sind)|wie alt (ist|sind)|wie lange? (ist|sind)',
  'ile (km|kilometrow|okrazen|godzin) (\\w+ )?(ma|maja|zrobil\\w*|przejechal\\w*)|ile ma (\\w+ )?(km|lat)|jak star\\w+',
  'cuant[oa]s (km|kilometros|vueltas|horas) (tienen?|llevan?|ha hecho)|cuanto tiempo (tienen?|llevan?)',
])

const isOnTrack = anyOf([
  'track\\w*|events?|race|racing|circuit',
  '\\w*strecke|track\\w*|rennen|rennsport|events?|fahrtag\\w*',
  'tor(ze|ow\\w+|u)?|track\\w*|wyscig\\w*|wydarzeni\\w*',
  'pista|circuito|track\\w*|carreras?|eventos?|rodadas?',
])

/** "How do I change the oil pump?" asks for other work than an oil change. */
const aroundOil = anyOf([
  'cooler|pump|pan|seals?|sensor|switch|light|lines?|hoses?|press\\w*|gasket',
  'kuhler|pumpe|wanne|sensor|schalter|leitung\\w*|dichtung|\\w*druck',
  'chlodnic\\w*|pomp\\w*|misk\\w*|czujnik\\w*|przew\\w*|cisnieni\\w*|uszczel\\w*',
  'radiador|bomba|carter|sensor|interruptor|latiguillos?|manguitos?|presion|junta|reten(es)?',
])

const ofRecords = ['often', 'renewal', 'lube', 'lubed']

/** What is known of the parts; the oil has an interval of its own in the records, which only a track shortens. */
function textsOf({ parts, aspect, isFollowUp }: CareAsked, text: string): Texts[] {
  if (aspect === 'bleeding' || aspect === 'steps') return []
  const all: Care[] = parts
    .filter((part) => part !== 'engineOil' || isFollowUp || isOnTrack.test(text))
    .map((part) => care[part])
  if (aspect === 'kept') return all.flatMap(({ kept, how }) => kept ?? how ?? [])
  return all.flatMap((one) => one[aspect === 'renewal' ? 'often' : aspect] ?? [])
}

/** The steps of bleeding the brakes hold below a warning too: a soft lever is the reason to do it. */
const stepsOf = ({ head, steps, next }: typeof bleeding, { say }: Formatter): Answer => ({
  head: say(head),
  facts: steps.map((step) => say(step)),
  next: say(next),
  isGeneral: true,
})

function winterWork(records: RiderRecords, formatter: Formatter, id: string): Answer {
  const isKnown = !!id && records.sees('maintenance')
  return {
    head: formatter.say(winter.head),
    facts: [
      ...winter.steps.map((step) => formatter.say(step)),
      isKnown && workAhead(records, formatter, id).text,
    ],
    // it holds for the whole winter
    isOfAll: true,
    isGeneral: isKnown ? undefined : true,
  }
}

/** "Must I order pads for the winter?" asks for those alone, and "which tires?" for no part. */
const namesPart = (text: string) => {
  const said = topicsIn(text)
  const isOfOther = (['tire', 'tires', 'oil', 'setup'] as const).some((one) => said.has(one))
  return isOfOther || partKindsIn(text).length > 0
}

/** Undefined if a message asks for no such care. `before` holds the rider's earlier messages, `isDanger` tells of a warning above. */
export async function garageCare(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: CoachQuestion,
  { before, isDanger = false }: { before: string[]; isDanger?: boolean },
): Promise<Answer | undefined> {
  const bikeId = category === 'motorcycle' ? id : ''
  if (asksStandsToo(text, before.at(-1)))
    return { head: formatter.say(onStandsToo), isGeneral: true }
  const isOfWinter = bikeId ? asksWinterWork : asksWinterOfBike
  const asked = careAsked(text, before)
  // "how do I store the tires in the winter?"
  const isKept = asked?.aspect === 'how' || asked?.aspect === 'kept'
  const isOfPart = isKept && !asksWinterOfBike(text)
  if (isOfWinter(text) && !isOfPart) return winterWork(records, formatter, bikeId)
  if (bikeId && asksToOrderForWinter(text) && !namesPart(text))
    return partsToOrder(records, formatter, bikeId)
  if (asked?.aspect === 'bleeding') return stepsOf(bleeding, formatter)
  if (asked?.aspect === 'steps') {
    const isOilChange = asked.parts[0] === 'engineOil' && !aroundOil.test(plain(text))
    return isOilChange ? stepsOf(changingOil, formatter) : howToDoIt(formatter)
  }
  const told = asked ? textsOf(asked, plain(text)) : []
  if (!asked || !told.length) return undefined
  const head = told.map((one) => formatter.say(one)).join(' ')
  if (asked.aspect === 'asSet') {
    const isWorn = !isDanger && tellsOfStretch(plain(text))
    return { head, facts: [isWorn && formatter.say(chainStretched)], isGeneral: true }
  }
  if (!bikeId || !records.sees('maintenance') || !ofRecords.includes(asked.aspect))
    return { head, isGeneral: true }
  const done = await Promise.all(
    asked.parts
      .filter((part) => part !== 'service')
      .map(async (part) => {
        const one = { id, corners: [], text: formatter.say(care[part].name) }
        const answer =
          part === 'engineOil' ? lastOilChange : asked.aspect === 'renewal' ? partDue : lastFitting
        return (await answer(records, formatter, one)).head
      }),
  )
  const isOfAll = true
  if (asked.aspect === 'renewal') return { head: done.join(' '), facts: [head], isOfAll }
  if (ridden.test(plain(text))) return { head: `${done.join(' ')} ${head}`, isOfAll }
  return lastTime.test(plain(text))
    ? { head: `${head} ${done.join(' ')}`, isOfAll }
    : { head, facts: done, isOfAll }
}
