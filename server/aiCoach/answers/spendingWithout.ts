/** What was spent apart from some work: "how much this year, without the brakes?" */

import type { Texts } from '../../lib/language'
import { plainly } from '../formatter'
import { dateRangeText } from '../questions/scope'
import { topicsIn } from '../questions/topics'
import { bikeMeant, costsOfWork, groupNames, namesBrakes, pricesOfEvents } from './costGroups'
import { sumText, sumWithAhead } from './costs'
import type { FigureAnswering } from './figureAnswers'
import { garageTexts } from './garageTexts'
import { partKindsIn } from './partAnswers'
import { bikeName } from './recordNames'

/**
 * Answers what was spent when the question leaves some work out. workLeftOut reads the words after
 * "without" and turns them into one group of work, and spendingWithout builds the answer for that
 * group. It asks costsOfWork for everything and for the group, and takes the second from the
 * first. Costs of events are added beside that, and the amount left out is named at the end.
 */
const notInIt: Texts = {
  en: 'Not in it: {name}, {amount}.',
  pl: 'Bez tego: {name}, {amount}.',
  de: 'Nicht dabei: {name}, {amount}.',
  es: 'No incluye: {name}, {amount}.',
}

/**
 * Captures up to three words after the phrase. "sin contar" stands before "sin", or "contar" would
 * use up one of them. The pattern is in lower case and without accents, so the text has to be the
 * same.
 */
const without =
  /\b(?:without|apart from|not counting|excluding|except|ohne|ausser|abgesehen von|bez|nie liczac|oprocz|poza|sin contar|sin|quitando|salvo|excepto)((?: \w+){1,3})/

type Work = 'brakes' | 'chain' | 'oil' | 'all'

/** The work that a question about money leaves out; "all" is the whole of maintenance. */
export function workLeftOut(text: string): Work | undefined {
  const thing = without.exec(text)?.[1] ?? ''
  const said = topicsIn(thing)
  const kinds = partKindsIn(thing)
  // One group at most is returned, so the order decides: "without brakes and chain" leaves out the
  // brakes alone.
  if (said.has('brakes') || namesBrakes(kinds)) return 'brakes'
  if (kinds.includes('chain') || kinds.includes('sprocket')) return 'chain'
  if (said.has('oil') || said.has('oilChange') || kinds.includes('oilFilter')) return 'oil'
  return said.has('service') ? 'all' : undefined
}

export const spendingWithout =
  (work: Work): FigureAnswering =>
  (records, formatter, scope) => {
    const { say, units } = formatter
    if (!records.sees('maintenance')) return { head: say(garageTexts.closed) }
    const currency = units.displayCurrency
    const bikeId = bikeMeant(scope)
    const costsFor = (one?: Exclude<Work, 'all'>) => {
      const { parts, labour } = costsOfWork(records, { scope, bikeId, currency }, one)
      return [...parts, ...labour]
    }
    const leftOut = costsFor(work === 'all' ? undefined : work)
    // Negated amounts keep their own currency and go through sumText with the others: 300 for all
    // work and 80 for brakes leave 220.
    const others = leftOut.map(({ amount, currency: own }) => ({ amount: -amount, currency: own }))
    const rest = [...costsFor(), ...others]
    const days = pricesOfEvents(records, scope, { currency, bikeId })
    const where = [
      bikeId && plainly(bikeName(records.motorcycle(bikeId))),
      scope.past && dateRangeText(scope.past, formatter),
    ].filter(Boolean)
    // With "all" the rest would cancel itself out, so only events are shown, and the line for the
    // total below is dropped too.
    const sums = [
      work !== 'all' && `${say(groupNames.all)}: ${sumText(rest, formatter)}`,
      `${say(groupNames.events)}: ${sumWithAhead(days, formatter)}`,
    ].filter(Boolean)
    return {
      head: [
        `${where.length ? `${where.join(', ')}: ` : ''}${sums.join('; ')}.`,
        work !== 'all' &&
          say(garageTexts.together, { amount: sumText([...rest, ...days], formatter) }),
        say(notInIt, { name: say(groupNames[work]), amount: sumText(leftOut, formatter) }),
      ]
        .filter(Boolean)
        .join(' '),
      facts: [say(garageTexts.tiresLeftOut)],
    }
  }
