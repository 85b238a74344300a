/** How old a tire is: "what week was it made?", "is it too old?", "it says 1126 on the side, what's that?" */

import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { Formatter } from '../formatter'
import { anyOf } from '../questions/askingHow'
import { clausesOf } from '../questions/parsedQuestion'
import type { RiderRecords } from '../riderRecords'
import type { CoachQuestion } from './answerParts'
import { tireName, tireOf, withoutName } from './tireRecords'
import { ageOf, madeOn } from './tireSheet'

/**
 * `old` follows a number that was read out, whereas `tooOld` and `notOld` answer a yes-or-no
 * question and come before the age.
 */
const texts = {
  number: {
    en: '{number} is when the tire was made: week {week} of {year}.',
    pl: '{number} to data produkcji opony: {week}. tydzień {year} r.',
    de: '{number} sagt, wann der Reifen hergestellt wurde: Woche {week} des Jahres {year}.',
    es: '{number} es cuándo se fabricó el neumático: la semana {week} de {year}.',
  },
  shelf: {
    en: 'Kept dry, dark and cool, a tire is good for some five years from then. Hard or cracked rubber ends it earlier.',
    pl: 'W suchym, ciemnym i chłodnym miejscu opona jest dobra około pięciu lat od tej daty. Twarda lub popękana guma kończy ją wcześniej.',
    de: 'Trocken, dunkel und kühl gelagert ist ein Reifen ab dann rund fünf Jahre gut. Harter oder rissiger Gummi beendet das früher.',
    es: 'En un sitio seco, oscuro y fresco, un neumático aguanta unos cinco años desde entonces. Si la goma está dura o agrietada, se acaba antes.',
  },
  notOld: {
    en: 'No, not too old.',
    pl: 'Nie, nie jest za stara.',
    de: 'Nein, nicht zu alt.',
    es: 'No, no es demasiado viejo.',
  },
  tooOld: {
    en: 'Yes, too old: fit a fresh one.',
    pl: 'Tak, za stara: załóż świeżą.',
    de: 'Ja, zu alt: Zieh einen frischen auf.',
    es: 'Sí, demasiado viejo: monta uno nuevo.',
  },
  old: {
    en: 'That is too old for the track: fit a fresh one.',
    pl: 'To za stara opona na tor: załóż świeżą.',
    de: 'Das ist zu alt für die Rennstrecke: Zieh einen frischen auf.',
    es: 'Es demasiado viejo para la pista: monta uno nuevo.',
  },
  unknown: {
    en: '{tire}: its age isn’t recorded. The last four digits after DOT on its side are the week and the year.',
    pl: '{tire}: jej wieku nie ma w zapisach. Ostatnie cztery cyfry po DOT na boku opony to tydzień i rok.',
    de: '{tire}: Das Alter ist nicht eingetragen. Die letzten vier Ziffern nach DOT auf der Flanke sind Woche und Jahr.',
    es: '{tire}: su edad no está anotada. Las cuatro últimas cifras tras DOT en el flanco son la semana y el año.',
  },
} satisfies Record<string, Texts>

/**
 * Asks for a verdict and not just for a date: when this fits, tireAge opens with yes or no.
 */
const tooOld = anyOf([
  '(too|that|very) old|past it|out of date|expired',
  'zu alt|uberaltert',
  '(za|zbyt) star[aey]|przeterminowan\\w*',
  '(demasiado|muy) viej[oa]|caducad[oa]',
])
/** "Am I too old for this?" */
const ofRider = anyOf(['i|i m|im|me', 'ich|i|mir', 'jestem|ja|mnie', 'soy|estoy|yo|mi'])
/**
 * Asks for the date alone. "what week was it made" fits with "was it" as the free words before
 * "made"; "what year is it from" takes the other branch, which ends in "from".
 */
const whenMade = anyOf([
  '(what|which) (week|month|year) ((is|was|were) (it|this|that)( (one|tire|tyre))? from|(\\w+ ){0,3}(made|produced|built|manufactured))|when (was|were) (\\w+ ){1,3}(made|produced|manufactured)',
  'aus (welche[mr]|was fur eine[mr]) (woche|monat|jahr|baujahr)|welches baujahr|in welche[mr] (woche|monat|jahr) (\\w+ ){0,4}(hergestellt|produziert)|wann (wurde|ist) (\\w+ ){1,3}(hergestellt|produziert|gebaut)',
  'z (jakiego|ktorego) (\\w+ )?(roku|tygodnia|miesiaca|rocznika)|(kiedy|w ktorym (roku|tygodniu)) (\\w+ ){0,3}(wyprodukowan|zrobion)\\w*',
  'de que (semana|mes|ano) (es|son)|en que (semana|mes|ano) (\\w+ ){0,2}(hicieron|fabric\\w+)|cuando (\\w+ ){0,3}fabric\\w+',
])
/**
 * Four digits can be many things, so they are read as a date only beside one of these words. The
 * lookbehind keeps "on the dot", said of a time, from counting as the DOT mark.
 */
const onSide = anyOf([
  'sidewall|on the (side|tire|tyre)|(?<!on the )dot|stamp\\w*|digits',
  'flanke|seitenwand|(auf|am) (dem )?(reifen|pneu)|dot|ziffern',
  '(na|z) (boku|oponie)|dot|cyfr\\w*|wybit\\w*',
  'flanco|costado|lateral|en (la goma|el neumatico)|dot|cifras',
])
/**
 * Moves the shelf life from the facts into the head when a number is read out.
 */
const howLong = anyOf([
  'how (long|many years)',
  'wie ?(lange|viele jahre)',
  'jak dlugo|ile lat',
  'cuanto tiempo|cuantos anos',
])
/** Neither "in 2026" nor "1026 km on the tire". */
const weekAndYear =
  /(?<![\d.,:])(?!20[12]\d)(0[1-9]|[1-4]\d|5[0-3])([12]\d)(?![\d.,:]\d|\d| ?(?:km|mi|lap|rund|okraz|kol|vuelt|eur|zl|rpm|u min|obr))/

/** From this age on, rubber is too hard for a track, however it was kept. */
const mostYears = 5
/**
 * A mean year, with leap days spread out. Five calendar years with one leap day are 1826 days,
 * which is 4.9993 of these years, so such a tire reaches the age of five one day after its
 * anniversary.
 */
const yearMs = 365.25 * 86_400_000

/**
 * Takes the making as milliseconds and today as a date string. Exactly five years already count as
 * old.
 */
const isOld = (madeMs: number, today: string) => (Date.parse(today) - madeMs) / yearMs >= mostYears

/**
 * Tested by asksTireNumber and asksAgeAllowed alone, so that a question such as "crack on the
 * side, dot 1126" isn't taken for one about the number. tireAge itself doesn't look at it.
 */
const damaged = anyOf([
  'cuts?|crack\\w*|bulg\\w*|split|nail|screw|tears?|torn|lumps?|leak\\w*|cords?|threads?|bald|holes?|worn|flat',
  '\\w*riss\\w*|\\w*beul\\w*|\\w*schnitt\\w*|nagel|schraube|loch|gewebe|faden|blank|luft|abgefahren|platt',
  '(po)?pek\\w*|rozci\\w*|rozdar\\w*|wybrzusz\\w*|bab(el|le)|gwozdz|wkret|dziur\\w*|drut\\w*|nitk\\w*|lys\\w*|starta|powietrz\\w*',
  '\\w*griet\\w*|cort\\w*|bult\\w*|clavo|tornillo|raj\\w*|lonas?|hilos?|lis[oa]|agujeros?|pinch\\w*|gastad\\w*|aire',
])
/** A tire of the last decade is warned of. */
const ofThisDecade = /(?<!\d)\d\d2\d(?!\d)/

/** "On the side it says 1126, what's that?", and nothing of a damage. */
export const asksTireNumber = (text: string) => {
  // Three tests on the folded text. 1126 passes the second because its third digit is a 2; 1119
  // doesn't, though numberRead can read both.
  const said = plain(text)
  return onSide.test(said) && ofThisDecade.test(said) && !damaged.test(said)
}

/**
 * Needs a word such as "can" or "may" and then the tire: "how old can a tire be" fits, "how old is
 * my tire" doesn't.
 */
const ageAllowed = anyOf([
  'how (old|many years) (can|may|should|must) (\\w+ ){0,4}(tires?|tyres?|slicks?)',
  'wie alt (darf|kann|durfen|konnen) (\\w+ ){0,4}(\\w*reifen|slicks?)',
  '(jak star\\w+|ile lat) (moze|moga) (\\w+ ){0,4}(opon\\w*|slick\\w*)',
  'cuantos anos (puede|pueden) (\\w+ ){0,4}(neumaticos?|gomas?|slicks?)',
])

/** "How old may a tire be?" alone tells of none that is too old. */
export const asksAgeAllowed = (text: string) => {
  const said = plain(text)
  // A second clause or a digit suggests that a particular tire is described, so either one rules
  // the general question out. The clauses are taken from the text as typed, the patterns from the
  // folded one.
  return (
    ageAllowed.test(said) && clausesOf(text).length === 1 && !/\d/.test(said) && !damaged.test(said)
  )
}

/** Whatever tire that is. */
function numberRead(said: string, { say }: Formatter, today: string): Answer | undefined {
  // "1126" gives week "11" and year "26". Without a match the empty array leaves all three
  // undefined, and the next line returns.
  const [number, week, year] = weekAndYear.exec(said) ?? []
  // Both sides are four-digit years, so comparing them as strings is enough: when today is in
  // 2026, "1127" becomes 2027 and is refused as a date of making. Only the year is compared, not
  // the week.
  if (!number || !onSide.test(said) || `20${year}` > today.slice(0, 4)) return undefined
  const read = say(texts.number, { number, week: Number(week), year: `20${year}` })
  const made = madeOn({ dot: number })
  // If madeOn can't date the number, the week and year are still told, just without a verdict.
  const head = made !== undefined && isOld(made, today) ? `${read} ${say(texts.old)}` : read
  return howLong.test(said)
    ? { head: `${head} ${say(texts.shelf)}`, isGeneral: true }
    : { head, facts: [say(texts.shelf)], isGeneral: true }
}

/**
 * A number read from the side goes first and needs neither the category nor a tire on record.
 * Everything after it is about a recorded tire, so it requires the category "tire" and a question
 * about age or making; otherwise undefined is returned.
 */
export function tireAge(
  records: RiderRecords,
  formatter: Formatter,
  { category, id, text }: Pick<CoachQuestion, 'category' | 'id' | 'text'>,
): Answer | undefined {
  const said = plain(text)
  const read = numberRead(said, formatter, records.today)
  if (read) return read
  const isOfAge = tooOld.test(said) && !ofRider.test(said)
  if (category !== 'tire' || !(isOfAge || whenMade.test(said))) return undefined
  const { say } = formatter
  const words = said.split(' ')
  // A tire named in the text wins over the one the question came with. Its uniqueID is folded like
  // the text and must equal a whole word, so a part of a longer word doesn't count.
  const named = records.tires().find(({ uniqueID }) => words.includes(plain(uniqueID)))
  const tire = named ?? tireOf(records, id)
  const made = madeOn(tire)
  // Compared with undefined and not tested for truth, because a time in milliseconds may be 0.
  if (made === undefined)
    return { head: say(texts.unknown, { tire: tireName(tire) }), isOfAll: true }
  const age = ageOf(tire, formatter)
  // Whoever asks only for the date gets no verdict.
  if (!isOfAge) return { head: age, isOfAll: true }
  return {
    head: `${say(isOld(made, records.today) ? texts.tooOld : texts.notOld)} ${withoutName(age, tire)}`,
    facts: [say(texts.shelf)],
    isOfAll: true,
  }
}
