/** Which of the tires that a question names was ridden more. */

import type { Tire } from '@/contract/tires'
import type { Texts } from '../../lib/language'
import { plain } from '../../lib/plainText'
import type { Answer } from '../answer'
import type { CoachQuestion } from './answerParts'
import type { Formatter } from '../formatter'
import { bothBeside } from './bothFigures'
import { garageTexts } from './garageTexts'
import { anyOf } from '../questions/askingHow'
import { namesOnly } from '../questions/namesOnly'
import { ofMoney } from '../questions/ofMoney'
import type { Scope } from '../questions/scope'
import { type Nuance, nuancesIn, type Topic, topicsIn } from '../questions/topics'
import type { RiderRecords } from '../riderRecords'
import { partnerOf } from './tireMeant'
import { tireName } from './tireRecords'
import { usageOf } from './tireAnswers'
import { ageOf, compoundOf, yearAndWeek } from './tireSheet'
import { tireTexts } from './tireTexts'

/**
 * Answers questions that set tires beside each other by wear, age, compound, price or laps. An
 * answer starts by testing the wording and whether the records show tires, then asks tiresMeant
 * which ones are meant, and gives undefined when the wording or the tires don't fit. Age, compound
 * and price need exactly two tires, while the lap ranking behind lapsBeside takes two or more and
 * also serves questions about wear. The patterns run on the output of plain(), so they are written
 * in lower case and without accents. Nothing is kept between calls.
 */
const texts = {
  same: {
    en: '{tire} and {other} are equally old, both made in week {week} of {year}.',
    pl: '{tire} i {other} są tak samo stare, obie z {week}. tygodnia {year} r.',
    de: '{tire} und {other} sind gleich alt, beide aus Woche {week} des Jahres {year}.',
    es: '{tire} y {other} son igual de viejos, ambos de la semana {week} de {year}.',
  },
  newer: {
    en: '{tire} was made later than {other}.',
    pl: '{tire} jest młodsza niż {other}.',
    de: '{tire} ist jünger als {other}.',
    es: '{tire} es más nuevo que {other}.',
  },
  older: {
    en: '{tire} was made earlier than {other}.',
    pl: '{tire} jest starsza niż {other}.',
    de: '{tire} ist älter als {other}.',
    es: '{tire} es más viejo que {other}.',
  },
  noHeatCycles: {
    en: 'Heat cycles are recorded for neither, only laps.',
    pl: 'Cykli grzania nie zapisano przy żadnej z nich, tylko okrążenia.',
    de: 'Heizzyklen sind bei keinem von beiden eingetragen, nur Runden.',
    es: 'Los ciclos térmicos no están anotados en ninguno, solo las vueltas.',
  },
  unknown: {
    en: '{tire} and {other}: the DOT number that tells their age is not recorded for both.',
    pl: '{tire} i {other}: nie przy obu zapisano numer DOT, który zdradza wiek.',
    de: '{tire} und {other}: Die DOT-Nummer, die das Alter verrät, ist nicht bei beiden eingetragen.',
    es: '{tire} y {other}: el número DOT, que indica su edad, no está anotado en ambos.',
  },
  softer: {
    en: '{tire} is softer than {other}.',
    pl: '{tire} jest bardziej miękka niż {other}.',
    de: '{tire} ist weicher als {other}.',
    es: '{tire} es más blando que {other}.',
  },
  sameCompound: {
    en: '{tire} and {other} have the same compound.',
    pl: '{tire} i {other} mają tę samą mieszankę.',
    de: '{tire} und {other} haben dieselbe Mischung.',
    es: '{tire} y {other} tienen el mismo compuesto.',
  },
  more: {
    en: '{tire} has more: {laps:lap}, {gap} more than {other} with {fewest}.',
    pl: 'Więcej ma {tire}: {laps:lap}, o {gap} więcej niż {other} ({fewest}).',
    de: '{tire} hat mehr: {laps:lap}, {gap} mehr als {other} mit {fewest}.',
    es: 'Más tiene {tire}: {laps:lap}, {gap} más que {other}, con {fewest}.',
  },
} satisfies Record<string, Texts>

/**
 * Opens a comparison even when no nuance was found. It doesn't turn the lap answer round: "fewer
 * laps than F3?" is still told from the tire with the most.
 */
const fewer = /\b(less|fewer|weniger|mniej|menos)\b/
const comparing: Nuance[] = ['moreThan', 'moreOrLess', 'than']
/**
 * Looked for in the question itself or, when that one is open, in the question before it.
 */
const ridden: Topic[] = ['lap', 'each', 'km', 'odometer', 'rode', 'use']
/** "Less" is also said of an amount. */
const besideOpen: Topic[] = ['tire', 'volume', 'front', 'rear', 'frontTire', 'rearTire']
/** Other things that may be compared. */
const ofOthers: Topic[] = ['time', 'fast', 'faster', 'slow', 'best', 'left', 'endure', 'fee', 'hot']

/**
 * The two lists stand for opposite wheels: a front tire is checked against rears, another tire
 * against fronts.
 */
const fronts: Topic[] = ['front', 'frontTire']
const rears: Topic[] = ['rear', 'rearTire']

/** "More than the front?", on the page of a rear tire, means the one that it was ridden with. */
function otherEndNamed(records: RiderRecords, tire: Tire | undefined, text: string) {
  const said = topicsIn(text)
  const others = tire?.orientation === 'Front' ? rears : fronts
  // "which of the rears is newer?" compares those with each other
  const isNamed =
    !said.has('which') && (said.has('otherEnd') || others.some((end) => said.has(end)))
  // Without a tire of the page there is nothing to find a partner for, and a tire without a
  // partner gives an empty list, so the caller needs no check of its own.
  const other = tire && isNamed ? partnerOf(records, tire) : undefined
  return other ? [other] : []
}

/**
 * The words must end the question: "softer than the other front" fits, "is the other front softer"
 * doesn't. That is why the text is trimmed before the test.
 */
const another = anyOf([
  '(the )?other( (one|front|rear|tire|tyre))?$',
  '(der|die|den) andere[rn]?( \\w+)?$',
  '(ta |tamta |te )?(drug|inn)(a|ej|iej)( \\w+)?$',
  '(la|el) otr[ao]( \\w+)?$',
])

/** "Is it softer than the other front?", if there is only one like it for the same wheel. */
function otherOfWheel(records: RiderRecords, tire: Tire | undefined, text: string) {
  const said = topicsIn(text)
  // A question that names the opposite wheel is left to otherEndNamed, as this search stays on the
  // wheel of the page's tire.
  const isOtherEnd = (tire?.orientation === 'Front' ? rears : fronts).some((end) => said.has(end))
  if (!tire || isOtherEnd || !another.test(plain(text).trim())) return []
  const alike = records
    .tires()
    .filter((one) => one.id !== tire.id && one.status !== 'Retired' && !one.isArchived)
    .filter(({ orientation, type }) => orientation === tire.orientation && type === tire.type)
  // Counts compounds, not tires. Two candidates that are both soft give a set of 1 and the first
  // of them is taken; a soft and a hard give 2, so the choice is unclear and nothing is returned.
  // No candidate gives 0 and also nothing.
  return new Set(alike.map(({ compound }) => compound)).size === 1 ? alike.slice(0, 1) : []
}

/** The tires that a question names by their marks or wheels; a single one is compared with that of the page. */
export function tiresMeant(records: RiderRecords, { category, id, text }: CoachQuestion) {
  // The blanks on both sides make marks match as whole words: " r3 " is found in " is r3 newer "
  // but not in " is r31 newer ", and a mark at the very start or end still matches.
  const said = ` ${plain(text)} `
  const tires = records.tires()
  const named = tires.filter(({ uniqueID }) => said.includes(` ${plain(uniqueID)} `))
  // The tire of the page, unless the question names it too, which would set it beside itself. The
  // category is checked because an id alone doesn't say that the page is one of a tire.
  const own = tires.filter((one) => category === 'tire' && one.id === id && !named.includes(one))
  const ofWheel = otherOfWheel(records, own[0], text)
  // Marks win over the other tire of the same wheel, and that one wins over the opposite end.
  const others = named.length
    ? named
    : ofWheel.length
      ? ofWheel
      : otherEndNamed(records, own[0], text)
  // The page's tire goes first, so that it becomes the subject in "{tire} was made later than
  // {other}". With two or more tires named it is left out, and on a page without a tire a single
  // name stays alone, which the callers take as no comparison.
  return others.length === 1 ? [...own, ...others] : others
}

/**
 * Also used as a guard: an open question with one of these words is kept away from the price and
 * lap answers, even if the question before was about those.
 */
export const ofAge =
  /\b(newer|older|fresher|neuer|alter|junger|nowsz\w*|starsz\w*|mlodsz\w*|mas (nuev|viej|antigu)\w*|menos (nuev|viej|usad)\w*)\b/

/**
 * A bare "worn" matches nothing here; a comparing word has to stand beside it, as in "more worn"
 * or "better shape".
 */
const ofState = anyOf([
  '(better|worse|best) (shape|nick|condition|state|order)|(more|less|further|most|least) (\\w+ )?(worn|gone|used|knackered|shot)|(worn|used) (more|less)|(more|less) (\\w+ )?(life|tread|rubber) (left|on)',
  '(besser|schlechter|besten) (\\w+ )?(bei(n|ein)and\\w*|in schuss|erhalten|in form)|(besser|schlechter|best)e[mnrs] zustand|(mehr|weniger|starker|am meisten) (\\w+ )?(abgefahren|abgenutzt|verschlissen|runter|verbraucht|hinuber|profil)',
  '(lepsz|gorsz|najlepsz)ym stanie|(mniej|bardziej|mocniej) (zuzyt|zjechan|zjezdzon|start|wytart)\\w+|(mniej|wiecej) bieznika',
  '(mejor|peor) (estado|conservad[oa]|forma)|(mas|menos) (gastad|desgastad|usad|comid|acabad)[oa]|(mas|menos) (dibujo|goma|vida)',
])

/** "Is R3 in better shape?": how worn they are is in no record, only how far they went. */
export function tiresByState(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const isMeant = ofState.test(plain(question.text)) && records.sees('tires')
  // An empty list makes lapsBeside return undefined, so a question that isn't meant needs no
  // branch of its own.
  const told = lapsBeside(formatter, isMeant ? tiresMeant(records, question) : [])
  return told && { ...told, facts: [formatter.say(tireTexts.tread), ...(told.facts ?? [])] }
}

/** "Is it newer than R4?" is told by the weeks in which they were made, and by their laps. */
export function tiresByAge(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const isMeant = ofAge.test(plain(question.text)) && records.sees('tires')
  const [one, other, ...more] = isMeant ? tiresMeant(records, question) : []
  // Three or more tires get no answer here, because the texts have room for just two.
  return one && other && !more.length ? agesBeside(formatter, [one, other]) : undefined
}

/** Which of two tires was made later, and how much each was ridden. */
export function agesBeside(formatter: Formatter, [one, other]: [Tire, Tire]): Answer {
  const known = { tire: tireName(one), other: tireName(other) }
  // The value is text with two digits of the year followed by the week, such as "2319" for week 19
  // of 2023. With the year in front, comparing the texts compares the dates: "2319" > "2245" makes
  // the first one newer. Number() drops the zero of a week like "05".
  const [first, second] = [one, other].map(yearAndWeek)
  const age =
    !first || !second
      ? formatter.say(texts.unknown, known)
      : first === second
        ? formatter.say(texts.same, {
            ...known,
            week: Number(first.slice(2)),
            year: `20${first.slice(0, 2)}`,
          })
        : formatter.say(first > second ? texts.newer : texts.older, known)
  const usages = [one, other].map((tire) => usageOf(tire, formatter))
  // A retired tire keeps its place in the comparison, but the head ends with a warning for it.
  const retired = [one, other].filter(({ status }) => status === 'Retired')
  return {
    head: [
      age,
      ...usages,
      ...retired.map((tire) => formatter.say(tireTexts.unsafe, { tire: tireName(tire) })),
    ].join(' '),
    facts: [one, other].map((tire) => ageOf(tire, formatter)),
  }
}

const softer = anyOf([
  'softer|harder|grippier',
  'weicher|harter',
  'miekksz\\w+|twardsz\\w+|(bardziej|mniej) (miekk|tward)\\w+',
  'mas (bland|dur)[oa]',
])
/**
 * The order is the scale: a lower index is softer. A compound that isn't listed, or none at all,
 * gets -1 and counts as unknown.
 */
const hardness = ['supersoft', 'soft', 'medium', 'hard']

/** "Is it softer than R3?" compares the compounds of two tires, and no setups. */
export function tiresByCompound(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
): Answer | undefined {
  const isMeant = softer.test(plain(question.text)) && records.sees('tires')
  const [one, other, ...more] = isMeant ? tiresMeant(records, question) : []
  if (!one || !other || more.length) return undefined
  const [first, second] = [one, other].map(({ compound }) =>
    hardness.indexOf(plain(compound ?? '')),
  )
  // Compounds are ranked only within one type of tire. If the types differ or a compound is
  // unknown, the head just states both compounds without a verdict.
  const isKnown = first! >= 0 && second! >= 0 && one.type === other.type
  // The softer tire is named first whichever way the question was put: soft (1) against hard (3)
  // keeps the order, hard against soft swaps it. Equal indexes swap as well, which doesn't matter
  // for "the same compound".
  const [soft, hard] = first! < second! ? [one, other] : [other, one]
  const known = { tire: tireName(soft), other: tireName(hard) }
  const verdict = first === second ? texts.sameCompound : texts.softer
  const compounds = [one, other].map((tire) => compoundOf(tire, formatter))
  return isKnown
    ? { head: formatter.say(verdict, known), facts: compounds }
    : { head: compounds.join(' ') }
}

const dearerOrCheaper =
  /\b(dearer|pricier|cheaper|more expensive|teurer|billiger|gunstiger|drozsz\w+|tansz\w+|mas (car|barat)[oa])\b/
/**
 * Chooses the direction of the price answer. It holds the words for cheaper as well as the bare
 * "less", which an open question after one about the price may use.
 */
const less = /\b(less|cheaper|weniger|billiger|gunstiger|mniej|tansz\w+|menos|mas barat[oa])\b/

/** "Was it dearer than the front?", or after "what did it cost?" only "more than the front?" */
export function tiresByPrice(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { said, nuances, before = '' }: Scope & { before?: string },
): Answer | undefined {
  const text = plain(question.text)
  const isOpen = namesOnly(said, besideOpen)
  const isCompared = fewer.test(text) || comparing.some((one) => nuances.has(one))
  // An open question such as "more than the front?" has no subject of its own, so the one before
  // it must have been about money.
  const isAfterPrice =
    isOpen && isCompared && !ofAge.test(text) && ofMoney.some((one) => topicsIn(before).has(one))
  const isMeant = (dearerOrCheaper.test(text) || isAfterPrice) && records.sees('tires')
  const [one, other, ...more] = isMeant ? tiresMeant(records, question) : []
  // Amounts in different currencies can't be set against each other, so such a pair gets no
  // answer.
  if (!one || !other || more.length || one.currency !== other.currency) return undefined
  // A price of null becomes undefined, while a price of 0 stays an amount.
  const sides = [one, other].map((tire) => ({
    name: tireName(tire),
    amount: tire.purchasePrice ?? undefined,
  }))
  const textOf = (amount: number) => formatter.money(amount, one.currency)
  return bothBeside(formatter, { sides, textOf }, less.test(text) ? 'less' : 'more')
}

/** "More laps on this one or on F3?" */
export function tiresByLaps(
  records: RiderRecords,
  formatter: Formatter,
  question: CoachQuestion,
  { said, nuances, before = '' }: Scope & { before?: string },
): Answer | undefined {
  // "how many heat cycles has it done?", "is that more than R2?"
  const isOpen = !ofAge.test(plain(question.text)) && namesOnly(said, besideOpen)
  // An open question takes heat cycles from the question before it, a fuller one from its own
  // words.
  const isOfHeat = (isOpen ? nuancesIn(before) : nuances).has('heatCycles')
  const isOfUse = isOfHeat || (isOpen && ridden.some((topic) => topicsIn(before).has(topic)))
  // Three things must hold: the question compares, it is about use, and it names nothing else that
  // could be compared. "Left" is let through beside "not".
  const isMeant =
    (fewer.test(plain(question.text)) || comparing.some((one) => nuances.has(one))) &&
    (isOfUse || ridden.some((topic) => said.has(topic))) &&
    !ofOthers.some((topic) => said.has(topic) && !(topic === 'left' && said.has('not'))) // "not yet"
  const tires = isMeant && records.sees('tires') ? tiresMeant(records, question) : []
  return lapsBeside(formatter, tires, isOfHeat)
}

/** Which of some tires has the most laps; nothing if there is only one. */
export function lapsBeside(
  formatter: Formatter,
  tires: Tire[],
  isOfHeat = false,
): Answer | undefined {
  // toSorted works on a copy, so the caller's list keeps its order.
  const ranked = tires.toSorted((one, other) => other.laps - one.laps)
  const [most, least] = [ranked[0], ranked.at(-1)]
  // Compares the objects, not their laps: a single tire is both first and last and ends here,
  // while two tires with equal laps go on.
  if (!most || !least || most === least) return undefined
  const usages = ranked.map((tire) => usageOf(tire, formatter))
  // With 120 and 80 laps the gap is 40. When more than two are ranked it is still the distance
  // between the first and the last, not to the second.
  const known = {
    tire: tireName(most),
    laps: most.laps,
    other: tireName(least),
    fewest: least.laps,
    gap: most.laps - least.laps,
  }
  const ranking = ranked.length === 2 ? texts.more : garageTexts.mostLaps
  // As the list is sorted, equal ends mean that all of them have the same laps. The head then
  // states the usages themselves, and the facts stay empty so as not to repeat them.
  const isEven = most.laps === least.laps
  const retired = ranked.filter(({ status }) => status === 'Retired')
  return {
    head: [
      isOfHeat && formatter.say(texts.noHeatCycles),
      isEven ? usages.join(' ') : formatter.say(ranking, known),
      ...retired.map((tire) => formatter.say(tireTexts.unsafe, { tire: tireName(tire) })),
    ]
      .filter(Boolean)
      .join(' '),
    facts: isEven ? [] : usages,
  }
}
