/** Puts a message that asks for general riding advice into its plain words. */

import { plain } from '../lib/plainText'
import { painIn } from '../raceReady/painIn'
import type { CoachQuestion } from './answers/answerParts'
import { gearingWanted } from './answers/gearingAdvice'
import { namesStranger } from './answers/strangers'
import { wantsRemedy } from './answers/settingWanted'
import type { Formatter } from './formatter'
import { adviceMeant } from './questions/adviceMeant'
import { anyOf } from './questions/askingHow'
import { followingOf } from './questions/followingOf'
import { longestUnderstood } from './questions/followUps'
import { namesOf } from './questions/namedRecords'
import {
  clausesOf,
  type ParsedQuestion,
  parseQuestion,
  startsAsking,
} from './questions/parsedQuestion'
import type { RiderRecords } from './riderRecords'

/** So likely it must be that nothing in the rider's records is meant. */
const surely = 0.9
/** The same for a message that nothing else answers. */
const likely = 0.6
/** In so many words, the records are hardly meant. */
const wholeQuestion = 6

/** "I'm not afraid of the rain any more" asks for nothing. */
const questionsIn = (text: string) =>
  Math.max(clausesOf(text).filter(startsAsking).length, text.split('?').length - 1)

/** "How many laps till I was up to speed?" */
const howManyLaps = anyOf([
  'how many (laps|sessions|runs)',
  'wie ?viele? (runden|turns|sessions)',
  'ile (okrazen|kolek|sesji)',
  'cuant[ao]s (vueltas|tandas|sesiones)',
])

/** Whether a message asks one thing of riding. On the rest, advice goes by the rider's records, so their own rules come first. */
const asksOfRiding = (text: string, { named }: ParsedQuestion, group: string) =>
  group === 'riding' &&
  !Object.values(named).some(Boolean) &&
  !wantsRemedy(text) &&
  !gearingWanted(text) &&
  !howManyLaps.test(plain(text)) &&
  !namesStranger.test(plain(text)) &&
  questionsIn(text) < 2 &&
  plain(text).split(' ').length >= wholeQuestion

/**
 * The plain question for the advice that a message asks for; none if the records may answer it, or if it follows another.
 * `isLeft` tells that nothing else answers it.
 */
export function adviceInPlainWords(
  records: RiderRecords,
  formatter: Formatter,
  { isFirst, isLeft, ...asked }: CoachQuestion & { isFirst: boolean; isLeft: boolean },
) {
  const { text, corners, category } = asked
  if (corners.length || text.length > longestUnderstood || painIn(text)) return undefined
  const parsed = parseQuestion(namesOf(records), text)
  if (!isFirst && followingOf(text, parsed)) return undefined
  const meant = questionsIn(text) ? adviceMeant(text, isLeft ? likely : surely) : undefined
  const isMeant =
    isLeft || (!!meant && category !== 'setup' && asksOfRiding(text, parsed, meant.group))
  if (!meant || !isMeant) return undefined
  const words = formatter.say(meant.texts)
  return plain(words) === plain(text) ? undefined : words
}
