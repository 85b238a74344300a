/** "Raining now, how many clicks softer should I go?" asks for a step, and neither for a lap time nor for the values of a setup. */

import { plain } from '../lib/plainText'
import { adaptForCold } from './answers/adaptedForCold'
import type { CoachQuestion } from './answers/answerParts'
import { clicksForHeat, clicksForRain } from './answers/clicksForWeather'
import { symptomIn } from './answers/handling'
import { coldC } from './answers/neverSoCold'
import { pressures } from './answers/pressureAnswers'
import { asksHardness } from './answers/settingsAgainst'
import { joined } from './fallbackAnswers'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { airNamed } from './questions/airNamed'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { kindsNamed } from './questions/setupsNamed'
import { adjustsSetup, looksBack, stepNamed } from './questions/switchedSetups'
import type { RiderRecords } from './riderRecords'

/**
 * These words ask for an amount or a direction, but not of what, so asksStep wants further
 * evidence beside them.
 */
const howFar = anyOf([
  'how (many|much)|(which|what) (way|direction)|by how (many|much)',
  'wie ?viele?|wia ?(vui|vü|vu|viel)e?|wieweit|wie weit|(in )?welche richtung|wohin',
  'ile|w (ktora|jaka) strone',
  'cuant[oa]s?|(hacia|en|para) (que|q) (lado|sentido|direccion)|hacia donde',
])
/**
 * Many of these words are everyday ones, such as "go" or "take". Together with a question of how
 * far they count only if clicks or the suspension are named too.
 */
const turning = anyOf([
  'soften|stiffen|go|take|back off|wind|add|open|close|drop|turn|change|adjust|tweak',
  '(auf|zu|raus|rein|heraus|hinein|runter|rauf|zuruck|weicher|harter)?((dreh|mach|stell|geh)(e|en|n)?|drah)|raus|rein',
  '(z|u|od|po|w|do|prze|s|przy)?(miekcz|miekczy|twardz|kreci|krec|pusci|luzowa|luzni|mieni|stawi)\\w*',
  'abland\\w*|afloj\\w*|suaviz\\w*|abr(o|ir)|cierro|cerrar|endure\\w*|gir(o|ar)|quit(o|ar)|toc(o|ar)|cambi(o|ar)|ajust(o|ar)',
])
/** "Should I soften the fork?" */
const softening = anyOf([
  'soften|stiffen',
  '(weich|hart)er (machen|stellen|drehen)',
  '(z|u)(miekcz|twardz)\\w*|popusci\\w*',
  'abland\\w*|endurec\\w*|aflojar|suavizar',
])
/** "Should I go softer?" */
const shouldI = anyOf([
  '(should|shall|do|must|can|could) (i|we)|(need|want|have) to',
  '(soll|sollte|muss|muass|kann|mach|stell|geh|dreh)(e|t|ert)? (ich|i|ma|man)',
  'czy|(mam|musze|powin\\w+|trzeba|warto|lepiej)',
  '(tengo|hay|habria) que|debo|deberia|conviene|(lo |la )?(pongo|ajusto|voy)',
  // "softer, or leave it?"
  'or (\\w+ ){0,4}(leave|keep|stay)|oder (\\w+ ){0,4}(lass\\w*|bleib\\w*)|(czy|albo) (\\w+ ){0,4}zostaw\\w*|o (\\w+ ){0,3}dej(o|ar|arl[oa]s?)',
])
const clicks = anyOf(['cli[ck]+s?|klicks?|klik\\w*|clics?'])
/**
 * The bumps use this list as well, so a word added here also widens what counts there as a
 * question about the suspension.
 */
export const ofSuspension = anyOf([
  'forks?|shock|suspension|rebound|compression|damping',
  'gabel|federbein|fahrwerk|zugstufe|druckstufe|dampfung',
  'widel\\w*|lag\\w*|amortyzator\\w*|zawieszeni\\w*|odbici\\w*|dobici\\w*|tlumieni\\w*|powrot\\w*',
  'horquilla|amortiguador|suspension(es)?|rebote|compresion|hidraulicos?',
])

/** From this temperature on riders call it hot. */
const hotC = 30

/** The weather that the step is for. */
function weatherIn(text: string) {
  // The order decides between mixed signs: rain comes before cold, and cold before heat. A rainy
  // day at 32 degrees is therefore answered as rain.
  const kinds = kindsNamed(text, true)
  const air = airNamed(text)
  if (kinds.has('rain')) return 'rain'
  if (air === 'cold' || (typeof air === 'number' && air <= coldC) || kinds.has('cold'))
    return 'cold'
  // A named temperature of 30 is already hot; 29 without a word for heat gives no weather at all,
  // and then no advice on clicks.
  return kinds.has('hot') || (typeof air === 'number' && air >= hotC) ? 'hot' : undefined
}

/** Whether a message asks how far, or whether, to make the suspension softer or harder. */
export function asksStep(text: string, isOfSetup: boolean) {
  const namesSuspension = clicks.test(text) || ofSuspension.test(text)
  const isHarder = asksHardness(text) || softening.test(text)
  const isStep =
    (howFar.test(text) && (isHarder || (turning.test(text) && namesSuspension))) ||
    (shouldI.test(text) && isHarder && (namesSuspension || isOfSetup || turning.test(text)))
  // "it's boiling, do I have to change anything on the suspension?"
  const isOfHeat =
    weatherIn(text) === 'hot' &&
    ofSuspension.test(text) &&
    (shouldI.test(text) || adjustsSetup(text))
  // Both ways are subject to the same exclusions: a message that looks back, or that names its
  // step already, does not ask for one.
  return (isStep || isOfHeat) && !looksBack.test(text) && !stepNamed(text)
}

/**
 * The patterns are anchored at both ends, so only a message that consists of nothing but the end
 * of the motorcycle counts. "And the rear?" can go on from an earlier question, while "the rear
 * slides" cannot.
 */
const onlyEnd = anyOf([
  '^(and |what about )?(at |in |on )?(the )?(front|rear|back|forks?|shock)$',
  '^(und )?(was ist mit )?(vorn|vorne|hinten|(am|die|der|das) (heck|gabel|federbein))$',
  '^(a |i )?(co )?(z |na )?(przodu?|przodzie|tylu?|tyle)$',
  '^(y )?(en |la |de )?(delante|detras|atras|horquilla|amortiguador)$',
])

/** "How many clicks softer on the forks in the rain?", "and at the back?" */
export function clicksAtOtherEnd(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
  last = '',
): Reply | undefined {
  if (!onlyEnd.test(plain(asked.text).trim())) return undefined
  // The earlier message is put through the full check again, in the present category and with the
  // present rights, so a follow-up is not answered where the question itself would not be.
  const before = clicksForWeather(records, formatter, { ...asked, text: last })
  const isOfRain = !!before && weatherIn(plain(last)) === 'rain'
  const { setup = '' } = scopeOf(
    records,
    formatter,
    asked,
    parseQuestion(namesOf(records), last),
  ).related
  // Only rain is carried on; after heat or cold the result is undefined. The new answer gets the
  // present message, which names the other end, but the setup that the earlier message led to.
  return isOfRain
    ? {
        ...before,
        goesOn: true,
        answer: () => clicksForRain(records, formatter, { ...asked, id: setup }),
      }
    : undefined
}

/**
 * Returns undefined if the message is not such a question or the records needed are closed to the
 * asker, so the caller can try something else. The advice itself is computed only when answer is
 * called.
 */
export function clicksForWeather(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  const weather =
    asksStep(text, asked.category === 'setup') && !symptomIn(asked.text)
      ? weatherIn(text)
      : undefined
  if (!weather || asked.category === 'tire' || !records.sees('setups')) return undefined
  const scopeIn = (said: string) =>
    scopeOf(records, formatter, asked, parseQuestion(namesOf(records), said))
  const scope = scopeIn(asked.text)
  const { setup } = scope.related
  // without a setup, only the advice for the rain still says something
  if (weather !== 'rain' && !setup) return undefined
  // The advice for cold needs the sessions too, unlike that for rain and heat.
  if (weather === 'cold' && !records.sees('sessions')) return undefined
  // In the rain the pressures are looked up as if the rider had asked about the wet, whatever
  // words he used.
  const ofPressure = weather === 'rain' ? scopeIn('pressure in the wet') : scope
  const air = airNamed(text)
  // adaptForCold first takes the temperature and returns the function to call. If cold was only
  // named in words, coldC stands in for the number.
  const answers = {
    rain: clicksForRain,
    hot: clicksForHeat,
    cold: adaptForCold(typeof air === 'number' ? air : coldC),
  }
  return {
    kind: 'advice',
    isForNextRide: true,
    async answer() {
      const step = await answers[weather](records, formatter, { ...asked, id: setup ?? '', scope })
      // A message that also mentions pressure gets both answers in one. The next step is drawn
      // into the head first, so that it stands with the clicks and before the pressures.
      if (!scope.said.has('pressure')) return step
      const head = [step.head, step.next].filter(Boolean).join(' ')
      return joined([{ ...step, head }, await pressures(records, formatter, ofPressure)])
    },
  }
}
