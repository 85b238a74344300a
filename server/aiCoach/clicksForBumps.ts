/** "Lots of bumps here, do I soften the suspension or leave it?" asks for a step, and not for the quickest setup. */

import { plain } from '../lib/plainText'
import type { CoachQuestion } from './answers/answerParts'
import { setupForBumps } from './answers/forBumps'
import { symptomIn } from './answers/handling'
import { asksStep, ofSuspension } from './clicksForWeather'
import type { Formatter } from './formatter'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOf } from './questions/namedRecords'
import { parseQuestion } from './questions/parsedQuestion'
import { scopeOf } from './questions/scope'
import { spellPlaces } from './questions/spelledPlaces'
import { adjustsSetup } from './questions/switchedSetups'
import type { RiderRecords } from './riderRecords'

/**
 * A lone "rough" or "uneven" does not count; it must stand beside a word for the track, with at
 * most one word between. So "rough old track" matches, while "rough ride" does not. The words
 * carry no accents because they are tested on the output of plain.
 */
const bumps = anyOf([
  'bumps?|bumpy|bumpier|(rough|uneven|rippled) (\\w+ )?(track|surface|asphalt|tarmac|circuit)|(track|surface|asphalt|tarmac|circuit|it s|its|it is) (\\w+ )?(rough|uneven)',
  '(boden)?wellen|(boden)?wellig\\w*|buckel\\w*|buckl\\w*|holprig\\w*|unebenheit\\w*|uneben\\w*|schlaglocher\\w*',
  'nierown\\w*|wyboj\\w*|wyboist\\w*|dziur(y|ach|awo|awy|awa)?|muld\\w*|pofaldowan\\w*',
  'baches?|bachead\\w*|irregular\\w*|ondulad\\w*|botes',
])

/** "Softer, or as in Brno?", asked about Poznań, is still about Poznań. */
const asElsewhere = anyOf([
  '(like|as|than) (in|at|on) \\w+',
  '(wie|als) (in|im|bei|am|auf) \\w+',
  '(jak|niz) (w|na) \\w+',
  '(como|que) en \\w+',
])

export function clicksForBumps(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Reply | undefined {
  const text = plain(asked.text)
  const isOfSetup = asked.category === 'setup'
  // In a tire conversation the message must also name a part of the suspension, since pressure
  // could be meant there. Complaints about handling are left out, and a wish to adjust counts only
  // in a setup conversation or beside a suspension word.
  const isAsked =
    bumps.test(text) &&
    (asked.category !== 'tire' || ofSuspension.test(text)) &&
    !symptomIn(asked.text) &&
    (asksStep(text, isOfSetup) || (adjustsSetup(text) && (isOfSetup || ofSuspension.test(text))))
  if (!isAsked || !records.sees('setups')) return undefined
  const known = namesOf(records)
  const scope = scopeOf(
    records,
    formatter,
    asked,
    parseQuestion(known, spellPlaces(known, asked.text)),
  )
  // With a comparison such as "as in Brno", the named track is only the yardstick, so the home of
  // the scope wins and the named place is just the fallback.
  const place = (asElsewhere.test(text) ? scope.home : undefined) ?? scope.place
  return {
    kind: 'advice',
    isForNextRide: true,
    // The chosen place is written after the spread, or the old one would win.
    answer: () =>
      setupForBumps(records, formatter, {
        ...asked,
        id: scope.related.setup ?? '',
        scope: { ...scope, place },
      }),
  }
}
