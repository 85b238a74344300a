/** "My best in Poznań?", "and in Brno?", "which of the two was more recent?": the days that the last two answers told. */

import { plain } from '../lib/plainText'
import type { Texts } from '../lib/language'
import { daysRidden } from './answers/occasions'
import type { Reply } from './meanings'
import { anyOf } from './questions/askingHow'
import { namesOnly } from './questions/namesOnly'
import { topicsOf } from './questions/parsedQuestion'
import type { Topic } from './questions/topics'
import { figure, namedIn } from './stepsTold'
import type { Talk } from './talk'

/**
 * {one} is the day that was asked for, {other} the remaining one. `same` names only {one}, as
 * there is no order to tell.
 */
const texts = {
  later: {
    en: '{one} is the more recent one. {other} was before that.',
    pl: 'Nowsze: {one}. Wcześniejsze: {other}.',
    de: '{one} ist neuer. {other} war davor.',
    es: 'El más reciente: {one}. Antes: {other}.',
  },
  earlier: {
    en: '{one} was earlier. {other} came after that.',
    pl: 'Wcześniejsze: {one}. Nowsze: {other}.',
    de: '{one} war früher. {other} kam danach.',
    es: 'El anterior: {one}. Después: {other}.',
  },
  same: {
    en: 'Both were on the same day: {one}.',
    pl: 'Oba tego samego dnia: {one}.',
    de: 'Beide waren am selben Tag: {one}.',
    es: 'Los dos fueron el mismo día: {one}.',
  },
} satisfies Record<string, Texts>

/**
 * Everything after the question word is optional, so a bare "which" fits. The narrowing is left to
 * the other checks in moreOfTwo.
 */
const which = anyOf([
  '(which|what)( (one|day|lap|time|track))?( of (them|those|these|the two))?',
  'welche[rs]?( (tag|runde|zeit))?( (davon|von (beiden|den beiden|denen)))?',
  'ktor[yea]( (dzien|czas))?( z (nich|tych|tych dwoch|obu))?',
  '(cual|que|q)( (dia|tiempo|vuelta))?( de (los|las) dos| de ell[oa]s)?',
])
const later = anyOf([
  '(more |most )?recent|newer|later|latest|fresher',
  'neuer\\w*|junger\\w*|spater|zuletzt|aktueller',
  'now(szy|sza|sze)|swiezsz\\w+|pozniej(szy|sza|sze)?|ostatni\\w*',
  'mas (reciente|nuev[oa])|ultim[oa]|despues',
])
const earlier = anyOf([
  'older|earlier|first|longer ago',
  'alter\\w*|fruher|zuerst|langer her',
  'starsz\\w+|wczesniej(szy|sza|sze)?|dawniej',
  'mas (antigu[oa]|viej[oa])|antes|primero',
])
/** "Which tire is newer?" asks for no day. */
const ofOccasions: Topic[] = ['day', 'time', 'lap', 'track', 'session', 'event', 'spoken', 'amount']
/** A longer message asks for more. */
const mostWords = 9

export function moreOfTwo({ records, formatter, question, now, told }: Talk): Reply | undefined {
  const text = plain(question.text)
  const isLater = later.test(text)
  // Exactly one direction must be named. "Which was earlier and which later?" matches both, one
  // without either matches none, and both are left alone.
  const isAsked =
    which.test(text) && isLater !== earlier.test(text) && text.split(' ').length <= mostWords
  const namesOther =
    Object.values(now.named).some(Boolean) || !namesOnly(topicsOf(now), ofOccasions)
  if (!isAsked || namesOther || told.length < 2 || !records.sees('sessions')) return undefined
  // Built once for both answers: `one === other` below compares objects, so it finds a day told
  // twice only if both come from this same list.
  const all = daysRidden(records.rides(), formatter)
  const [one, other] = told.slice(-2).map((line) => {
    // Only days whose place stands in the answer are offered to namedIn, so a day ridden elsewhere
    // can't be taken for it.
    const there = all.filter(({ where }) => line.includes(where))
    return namedIn([line], there)
  })
  // two answers about one track and day are about something else
  if (!one || !other || one === other) return undefined
  // Sorted by day, whatever the order they were told in. If Poznań was told first but Brno was
  // ridden earlier, this gives Brno, Poznań; "more recent" then picks Poznań as meant and
  // "earlier" picks Brno.
  const [first, last] = [one, other].toSorted((a, b) => a.from.localeCompare(b.from))
  const [meant, rest] = isLater ? [last, first] : [first, last]
  // The same start day goes before the direction asked for, since neither is later then.
  const relation = one.from === other.from ? texts.same : isLater ? texts.later : texts.earlier
  return figure(() => ({
    head: formatter.say(relation, { one: meant!.name, other: rest!.name }),
  }))
}
