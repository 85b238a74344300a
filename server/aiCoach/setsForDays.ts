/** "How many sets of tires do I take for two days?": the rider's usual laps beside what his rear tires have lasted. */

import type { Texts } from '../lib/language'
import { plain } from '../lib/plainText'
import { isRainTire } from '../tires/isRainTire'
import type { Answer } from './answer'
import type { CoachQuestion } from './answers/answerParts'
import { tiresToChoose } from './answers/eventEquipment'
import { daysOfEvent } from './answers/eventFigures'
import { daysOf } from './answers/sessionFigures'
import type { Formatter } from './formatter'
import { anyOf } from './questions/askingHow'
import { plannedAmounts } from './questions/plannedAmounts'
import type { RiderRecords } from './riderRecords'

/**
 * Two heads and one next step. The first head needs the rider's own laps, the second is a rule of
 * thumb for when they are unknown. A placeholder name before the colon has to match a key that
 * setsFor passes to say.
 */
const texts = {
  sets: {
    en: 'For {days:day}: {sets:set}. You ride about {laps:lap} in that time, and a rear tire of yours has lasted {most:lap}.',
    pl: 'Na {days:day}: {sets:set}. W tym czasie przejeżdżasz około {laps:lap}, a Twoja tylna opona wytrzymała już {most:lap}.',
    de: 'Für {days:day}: {sets:set}. Du fährst in der Zeit etwa {laps:lap}, und ein Hinterreifen hat bei dir schon {most:lap} gehalten.',
    es: 'Para {days:day}: {sets:set}. En ese tiempo haces unas {laps:lap}, y un trasero tuyo ya ha aguantado {most:lap}.',
  },
  usual: {
    en: 'For {days:day}, mostly: {sets:set}. A set of slicks lasts one to two track days, the faster you ride the less.',
    pl: 'Na {days:day} zwykle: {sets:set}. Komplet slicków wytrzymuje jeden, dwa dni torowe, przy szybkiej jeździe mniej.',
    de: 'Für {days:day} meist: {sets:set}. Ein Satz Slicks hält ein bis zwei Fahrtage, je schneller du fährst, desto weniger.',
    es: 'Para {days:day}, casi siempre: {sets:set}. Un juego de slicks dura uno o dos días de circuito; cuanto más rápido vas, menos.',
  },
  spare: {
    en: 'Take one more rear tire, as it wears first, and your rain tires.',
    pl: 'Weź jeszcze jedną tylną, bo zużywa się pierwsza, i opony na deszcz.',
    de: 'Nimm noch einen Hinterreifen mit, der ist zuerst abgefahren, und deine Regenreifen.',
    es: 'Lleva un trasero más, que es el primero en gastarse, y los neumáticos de lluvia.',
  },
} satisfies Record<string, Texts>

const howManySets = anyOf([
  'how many (\\w+ )?(sets?|t[iy]res?|slicks) (\\w+ ){0,6}(need|take|bring|pack|for)',
  'wie ?viele? (\\w+ )?(reifensatz|reifensatze|satz|satze|reifen|slicks) (\\w+ ){0,6}(brauch\\w*|nehm\\w*|mitnehm\\w*|einpack\\w*|mit|fur)',
  'ile (\\w+ )?(komplet\\w*|opon|gum|slickow) (\\w+ ){0,5}(zabra\\w*|wzia\\w*|biore|potrzeb\\w*|spakowa\\w*|na)',
  'cuant[oa]s (\\w+ )?(juegos?|gomas|neumaticos|slicks) (\\w+ ){0,5}(llev\\w*|necesit\\w*|hacen falta|met\\w*|para)',
])
/** "Does one set last two days?" */
const oneSetLasts = anyOf([
  '(one|a|1) set (\\w+ ){0,3}(last|do|enough|survive|make)',
  '(ein|1) satz (\\w+ ){0,4}(halt\\w*|reich\\w*|langt)|(reicht|halt|langt) (mir )?(ein|1) satz',
  '(jeden|1) komplet (\\w+ ){0,3}(wystarcz\\w*|starcz\\w*|wytrzyma\\w*)|(wystarczy|starczy) (mi )?(jeden|1) komplet',
  '(un|1) juego (\\w+ ){0,3}(aguant\\w*|dur\\w*|lleg\\w*|bast\\w*)|(basta|llega|vale) (con )?(un|1) juego',
])
/** What there is, what was used or paid, tires for the rain and sets of pads are told elsewhere. */
const ofRecords = anyOf([
  'have i|do i (have|own)|left|did|used|cost\\w*|price|pay|rain|wets?|pads|discs?|plates',
  'hab|habe|ubrig|verbraucht|gefahren|kost\\w*|zahl\\w*|preis|regen\\w*|\\w*belage?|scheiben',
  'mam|zostal\\w*|\\w+l[ea]m|koszt\\w*|zaplac\\w*|cena|deszcz\\w*|klock\\w*|tarcz\\w*|lozysk\\w*',
  'tengo|quedan|use|gaste|cuest\\w*|pag\\w*|precio|lluvia|pastillas|discos|en la moto|puest\\w*|montad\\w*',
])
/**
 * Used when no number of days is given, and tested on plain text like the patterns above.
 */
const weekend = anyOf(['weekend', '\\w*wochenende', 'weekend\\w*', 'finde|fin de semana'])

/** On the page of an event, its own days are meant if none are named. */
function daysMeant(records: RiderRecords, { category, id, text }: CoachQuestion) {
  // A number in the question wins over the word weekend, so a weekend named together with three
  // days counts as three. Zero or no number falls through to the next source, and undefined at the
  // end means the length is unknown.
  const { days } = plannedAmounts(text)
  if (days) return days
  if (weekend.test(plain(text))) return 2
  return category === 'event' ? daysOfEvent(records.event(id)) : undefined
}

/** The most laps that one of the rider's rear tires for the dry has lasted so far. */
const lapsOfRear = (records: RiderRecords) =>
  Math.max(
    0,
    ...records
      .tires()
      .filter((tire) => tire.orientation === 'Rear' && !isRainTire(tire))
      .map(({ laps }) => laps),
  )

/** How many sets such days take, by the rider's own laps where they are known. */
export function setsFor(records: RiderRecords, { say }: Formatter, days: number) {
  // Sessions the rider's records may not show count as none, which leads to the rule of thumb
  // instead of a failure. Tires are read below without such a check, so a caller has to settle
  // that first, as setsForDays does.
  const sessions = records.sees('sessions') ? records.sessions() : []
  const laps = sessions.reduce((sum, { numberOfLaps }) => sum + numberOfLaps, 0)
  // Average laps per day ridden, times the days ahead: 240 laps on 4 days make 60 a day, or 120
  // for two days. Testing laps first avoids dividing by zero days.
  const ahead = laps ? Math.round((laps / daysOf(sessions).length) * days) : 0
  const most = lapsOfRear(records)
  // Both figures must be above zero, since most is the divisor. Part of a set counts as a whole
  // one: 120 laps with tires that lasted 50 give 2.4, so 3 sets. Without them, one set is reckoned
  // for two days: three days give 1.5, so 2.
  return ahead > 0 && most > 0
    ? say(texts.sets, { days, sets: Math.ceil(ahead / most), laps: ahead, most })
    : say(texts.usual, { days, sets: Math.ceil(days / 2) })
}

/**
 * Undefined means the question is not answered here, which is different from an answer that lacks
 * figures.
 */
export function setsForDays(
  records: RiderRecords,
  formatter: Formatter,
  asked: CoachQuestion,
): Answer | undefined {
  const text = plain(asked.text)
  // Either wording will do, the number of sets or whether one set is enough, because both come
  // down to the same calculation.
  const isAsked = howManySets.test(text) || oneSetLasts.test(text)
  const isOfTraining = asked.category === 'training'
  if (!isAsked || isOfTraining || ofRecords.test(text) || !records.sees('tires')) return undefined
  // No days, no answer: there is no default length, as the number of sets depends on it.
  const days = daysMeant(records, asked)
  if (!days) return undefined
  return {
    head: setsFor(records, formatter, days),
    facts: [tiresToChoose(records, formatter, new Set())],
    next: formatter.say(texts.spare),
    isOfAll: true,
  }
}
