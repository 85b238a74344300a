/** "What is different here from my normal setup?": the normal one is that which was ridden most, maybe this one itself. */

import type { Setup } from '@/contract/setups'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import type { Scope } from '../questions/scope'
import { kindsNamed } from '../questions/setupsNamed'
import { nuancesIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { differenceText } from './comparedSetups'
import { isForTeam } from './rides'
import { groupsOf } from './sessionFigures'

/**
 * Both sentences count the rides with the normal setup, `own`, among all that were compared,
 * `all`. `where` brings its own leading space and brackets, or is empty.
 */
const texts = {
  isThis: {
    en: '“{setup}” is your normal one itself: {own} of {all} rides{where}.',
    pl: 'To właśnie „{setup}” jest Twoim zwykłym ustawieniem: {own} z {all} jazd{where}.',
    de: '„{setup}“ ist selbst dein normales Setup: {own} von {all} Fahrten{where}.',
    es: '«{setup}» es justo la que usas normalmente: {own} de {all} rodadas{where}.',
  },
  isOther: {
    en: 'Your normal one seems to be “{setup}”: {own} of {all} rides{where}.',
    pl: 'Twoim zwykłym ustawieniem wydaje się „{setup}”: {own} z {all} jazd{where}.',
    de: 'Dein normales scheint „{setup}“ zu sein: {own} von {all} Fahrten{where}.',
    es: 'La que usas normalmente parece ser «{setup}»: {own} de {all} rodadas{where}.',
  },
} satisfies Record<string, Texts>

/**
 * Names for a usual setup, or a usual habit together with a verb of riding or using. Matching it
 * is not enough, since "than usual" fits a lap time just as well; `asksOfUsualSetup` narrows it
 * down.
 */
const usual = anyOf([
  '(usual|normal|regular|everyday) (one|set ?up|sheet|settings?)|(usually|normally|mostly|always|generally) (use|ride|run|have|go with)|than (usual|normal)',
  '(normal|ublich|gewohnt|gewohnlich)\\w* (\\w+ )?(set ?up|einstellung\\w*|abstimmung)|(sonst|normalerweise|meistens?|immer|ublicherweise) (\\w+ ){0,3}(fahr\\w*|hab\\w*|nehm\\w*|nutz\\w*|benutz\\w*|drin|drauf)|(fahr|hab|nehm|nutz|benutz)\\w* (\\w+ ){0,3}(sonst|normalerweise|meistens?|immer|ublicherweise)|als (sonst|normal)',
  '(zwykl|normaln|codzienn)\\w* (\\w+ )?(ustawieni\\w*|set ?up\\w*|zestaw\\w*)|(ustawieni\\w*|set ?up\\w*|zestaw\\w*) (zwykl|normaln)\\w*|(zwykle|zazwyczaj|normalnie|najczesciej|zawsze) (\\w+ ){0,2}(jezdz\\w*|uzywa\\w*|mam)|(jezdz\\w*|uzywa\\w*|mam) (\\w+ ){0,2}(zwykle|zazwyczaj|normalnie|najczesciej|zawsze)|(niz|od) (zwykle|zazwyczaj|zwyklego|normalnego)',
  '(reglaje|set ?up|configuracion|ajuste|puesta a punto)s? (\\w+ )?(normal|habitual|de siempre|de costumbre)|(el|la|al) (normal|habitual|de siempre)|(uso|llevo|pongo|ruedo|tengo) (\\w+ ){0,2}(normalmente|siempre|habitualmente|generalmente)|(normalmente|siempre|habitualmente|generalmente) (\\w+ ){0,2}(uso|llevo|pongo|ruedo|tengo)|que (lo normal|lo habitual|de costumbre)',
])
/**
 * Written without accents, as `usual` is. `asksDifference` tests its text as it comes, so its
 * callers have to pass plain letters.
 */
const compared = anyOf([
  'differ\\w*|compar\\w*|versus|vs|(what|anything|something) (\\w+ ){0,3}(chang\\w*|other)|(softer|stiffer|harder) than',
  'ander(s|es)|unterschied\\w*|unterscheid\\w*|vergleich\\w*|gegenuber|(weicher|harter) als',
  'rozni\\w*|inaczej|inneg?o?|porown\\w*|zmieni\\w*|(mieksz|twardsz)\\w* niz',
  'cambi\\w*|diferen\\w*|distint\\w*|compar\\w*|respecto|(bland|dur)[oa] que',
])

/** "What is different?", in plain letters. */
export const asksDifference = (text: string) => compared.test(text)

/** Whether a message asks how a setup differs from the usual one, and not whether the rider was quicker than usual. */
export function asksOfUsualSetup(text: string) {
  // The two patterns need plain letters, whereas the nuances and the kinds of setup are read from
  // the message as it was written.
  const said = plain(text)
  const nuances = nuancesIn(text)
  const isOfPace = nuances.has('quicker') || nuances.has('slower')
  // A message that names a kind of setup is about that kind and not about the usual one.
  return usual.test(said) && compared.test(said) && !isOfPace && !kindsNamed(text, true).size
}

/** How many other setups are set against it. */
const mostOthers = 3

/**
 * Finds the setup with the most rides on the same motorcycle and compares `sheet` with it, or with
 * a few others if `sheet` is that one. Returns undefined if no ride counts.
 */
export function besideUsualSetup(
  records: RiderRecords,
  formatter: Formatter,
  { sheet, places }: { sheet: Setup; places: Scope['places'] },
): Answer | undefined {
  const { say } = formatter
  // Archived setups stay in, since one of them may be the most ridden.
  const setups = records.setups().filter(({ motorcycleId }) => motorcycleId === sheet.motorcycleId)
  // Rides for a team say nothing of the rider's own habit, and rides without a setup of this
  // motorcycle can't be counted for one.
  const ridden = records
    .rides()
    .filter((ride) => !isForTeam(ride) && setups.some(({ id }) => id === ride.setupId))
  // Without a place in the question this is empty, and then the rides at all tracks count.
  const there = ridden.filter(({ trackId }) => places.some(({ id }) => id === trackId))
  const rides = there.length ? there : ridden
  // The most rides come first. On a tie the second term decides: if `sheet` and another have 4
  // rides each, `sheet` gets 1 and the other 0, so the other one leads.
  const [most] = [...groupsOf(rides, ({ setupId }) => setupId).values()].toSorted(
    // whoever asks about one of two that are ridden as often means the other one
    (one, other) =>
      other.length - one.length ||
      Number(one[0]?.setupId === sheet.id) - Number(other[0]?.setupId === sheet.id),
  )
  // Without rides `most` is undefined, so nothing is found and the function ends below.
  const normal = setups.find(({ id }) => id === most?.[0]?.setupId)
  if (!most || !normal) return undefined
  // Both counts come from the same rides: with 9 at the track, 6 of them on this setup, it says 6
  // of 9 and names the track, however many rides there are elsewhere.
  const known = {
    setup: normal.name,
    own: most.length,
    all: rides.length,
    where: there[0] ? ` (${there[0].track.name})` : '',
  }
  // The normal setup is passed first and `sheet` second; below, where `sheet` is the normal one,
  // it comes first.
  if (normal.id !== sheet.id)
    return { head: `${say(texts.isOther, known)} ${differenceText(normal, sheet, formatter)}` }
  // Of five other setups the first three are compared: one in the head, two as facts. Archived
  // ones are left out here. If there is no other, `other` is undefined and gets filtered out of
  // the head.
  const [other, ...more] = setups
    .filter(({ id, isArchived }) => id !== sheet.id && !isArchived)
    .slice(0, mostOthers)
    .map((one) => differenceText(sheet, one, formatter))
  return { head: [say(texts.isThis, known), other].filter(Boolean).join(' '), facts: more }
}
