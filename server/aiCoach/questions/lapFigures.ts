/** Lap times and lap numbers in questions, like "under 1:45" and "the fifth lap". */

import type { Token } from '../../lib/vocabulary'
import { numberNames, type Topic } from './topics'

export type LapFigures = { timeMs?: number; number?: number; sector?: number }

export type SeveralLaps = {
  /** All laps that are named: 3 and 5, of "the difference between laps 3 and 5". */
  numbers: number[]
  /** Of "my last three laps" and "my three quickest". */
  some?: { count: number; which: 'first' | 'last' | 'quickest' }
}

/** Also with a point for the colon, but only where a pressure can't be meant; "eine 2:18 am Slovakia Ring" is no hour. */
const lapTimes =
  /(?<![\d:.,])([0-5])(?::|(?=\.\d\d[.,]\d)\.|')([0-5]\d)(?:[.,](\d{1,3}))?(?![\d:]|\s?(?:am(?!\s+i\b|\s+(?!(?:on|and|or|to|till|until|tomorrow|today|start|for|but|is|then|the|in|at)\b)\p{L})|pm|uhr|bar|h)\b)/giu

/** "Under 2.05" and "how far from 2.05" are lap times too: hardly anybody asks that of a pressure. */
const timesBelow =
  /(?<=\b(?:under|below|sub|unter|poni[zż]ej|debajo del?|bajar del?|brakuje(?: mi)?(?: jeszcze)? do|(?:far|away) (?:am i )?(?:from|off)(?: an?)?|weit(?: \w+){1,4} vo[mn](?: de[rn]| einer)?|daleko(?: \w+){0,3} od|(?:lejos|a cuanto)(?: \w+){0,3} del?(?: un)?|fehl\w+(?: mir)?(?: noch)? (?:zur?|auf|bis)(?: die| der| einer?)?|falta\w* (?:para|hasta)(?: el| la| un)?)\s)([0-5])[.,]([0-5]\d)(?:[.,](\d{1,3}))?(?:er)?\b(?!\s?(?:bar|km|w opon))/gi

/** In each language, in the order of their numbers. */
export const ordinals = [
  'first|erste[nrs]?|pierwsz\\w+|primera',
  'second|zweite[nrs]?|drug\\w+|segunda',
  'third|dritte[nrs]?|trzeci\\w*|tercera',
  'fourth|vierte[nr]?|czwart\\w+|cuarta',
  'fifth|f(?:ü|u|ue)nfte[nr]?|pi[aą]t\\w+|quinta',
  'sixth|sechste[nr]?|sz[oó]st\\w+|sexta',
  'seventh|sieb(?:en)?te[nr]?|si[oó]dm\\w+|s[eé]ptima',
  'eighth|achte[nr]?|[oó]sm\\w+|octava',
  'ninth|neunte[nr]?|dziewi[aą]t\\w+|novena',
  'tenth|zehnte[nr]?|dziesi[aą]t\\w+|d[eé]cima',
]

/** "Under 2 minutes". */
const wholeMinutes =
  /(?<=\b(?:under|below|sub|crack|break|beat|unter|poni[zż]ej|debajo de|bajar de|brakuje(?: mi)? do)\s)([1-3])\s?(?:mins?|minutes?|minut\w*|minutos?)\b/gi

const units = ['', 'ein', 'zwei', 'drei', 'vier', 'f(?:ü|ue?)nf', 'sechs', 'sieben', 'acht', 'neun']
const tens = ['', '', 'zwanzig', 'drei(?:ß|ss)ig', 'vierzig', 'f(?:ü|ue?)nfzig']
const teens =
  'zehn,elf,zw(?:ö|oe?)lf,dreizehn,vierzehn,f(?:ü|ue?)nfzehn,sechzehn,siebzehn,achtzehn,neunzehn'.split(
    ',',
  )
const secondsNamed = Array.from({ length: 60 }, (_, seconds) => {
  const [ten, unit] = [Math.floor(seconds / 10), seconds % 10]
  if (ten === 1) return teens[unit]!
  return ten && unit ? `${units[unit]}und${tens[ten]}` : `${units[unit]}${tens[ten]}`
})
/** The German "Zweizehner" is a lap of 2:10. */
const spokenTimes = secondsNamed.map((name, seconds) => ({
  seconds: String(seconds).padStart(2, '0'),
  words: new RegExp(String.raw`(?<!\p{L})(?:(eins?)|(zw(?:ei|o)))-?${name}er(?!\p{L})`, 'giu'),
}))
/** No other German word has both. */
const maySpeakTime =
  /(?<!\p{L})(?:ein|zwei|zwo)\p{L}{0,20}er(?!\p{L})|(?<!\p{L})(?:eins|zwei|zwo)-/iu

/** Spells the lap times that are said in one word, all but the whole minutes. */
const spellSpoken = (text: string) =>
  maySpeakTime.test(text)
    ? spokenTimes
        .slice(1)
        .reduce(
          (said, { words, seconds }) =>
            said.replace(words, (_, one?: string) => `${one ? 1 : 2}:${seconds}`),
          text,
        )
    : text

/** A lap in the singular: "5 laps" counts them. */
const oneLap = String.raw`(?:lap|runde|okr[aą][zż]eni[eu]|k[oó][lł]k[ou]|vuelta)(?!\p{L})`
/** Before a number, the Polish genitive is one lap too. */
const lapBefore = oneLap.replace('[eu]', '[eua]').replace('[ou]', '[oua]')
const number = String.raw`(?:(?:no|nr|number|numer|nummer|n[uú]mero)\.?\s)?#?(\d{1,2})(?![\d:.,]*\d)`

/** "Lap 5", "5th lap", "fifth lap". */
const lapNumbers = [
  // "my best lap 2 days ago" is no lap 2
  new RegExp(
    String.raw`(?<!\p{L})${lapBefore}\s${number}(?!\s\p{L}+\s(?:ago|temu|her)(?!\p{L}))`,
    'giu',
  ),
  new RegExp(String.raw`(?<![\p{L}\d:.,])(\d{1,2})(?:st|nd|rd|th|\.|-?te|ª|a)?\s${oneLap}`, 'giu'),
]
/** The Polish "czas 4 okrążenia" is one lap, "4 okrążenia" are four. */
const polishLap =
  /(?<=\b(?:czas|tempo|na)\s)(\d{1,2})\.?\s(?:okr[aą][zż]enia|k[oó][lł]ka)(?!\p{L})/giu
const lapOrdinals = ordinals.map(
  (ordinal) => new RegExp(String.raw`(?<!\p{L})(?:${ordinal})\s${oneLap}`, 'giu'),
)

/** "Laps 3 and 5", and "lap 3 and 5". */
const twoLaps =
  /(?<!\p{L})(?:laps|runden|vueltas|okr[aą][zż]e(?:nia|niami|niem|ń))\s(\d{1,2})\s(and|or|und|oder|i|a|czy|y|o)\s(\d{1,2})(?![\d:.,]*\d)/giu
const secondLap =
  /(xlapnumber\d+\s+(?:and|to|or|vs|versus|against|und|oder|gegen|i|a|czy|kontra|y|o|contra)\s(?:the\s|der\s|la\s)?)(\d{1,2})(?=\s*(?:$|[?!.,]|which|welche|kt[oó]r|cu[aá]l))/gi

/** Writes lap times and lap numbers as one word each, which the vocabulary knows. */
export function spellLaps(text: string) {
  const toWord = (_: string, minutes: string, seconds: string, rest?: string) =>
    ` xlaptime${Number(minutes) * 60_000 + Number(seconds) * 1000 + Number((rest ?? '').padEnd(3, '0'))} `
  const timed = spellSpoken(text)
    .replace(lapTimes, toWord)
    .replace(timesBelow, toWord)
    .replace(wholeMinutes, (_, minutes: string) => toWord('', minutes, '0'))
  const counted = [polishLap, ...lapNumbers]
    .reduce(
      (said, pattern) => said.replace(pattern, (_, lap: string) => ` xlapnumber${lap} `),
      timed.replace(twoLaps, ' xlapnumber$1 $2 xlapnumber$3 '),
    )
    .replace(secondLap, '$1 xlapnumber$2 ')
  return lapOrdinals.reduce(
    (said, ordinal, at) => said.replace(ordinal, ` xlapnumber${at + 1} `),
    counted,
  )
}

const figureIn = (words: Token<Topic>[], name: 'xlaptime' | 'xlapnumber') => {
  const word = words.findLast(({ text }) => text.startsWith(name))
  return word && Number(word.text.slice(name.length))
}

function countIn({ text, topics }: Token<Topic>) {
  const at = numberNames.findIndex((name) => topics.includes(name))
  return at < 0 ? Number(/^\d\d?$/.exec(text)?.[0]) : at + 2
}

const isQuick = (word: Token<Topic> | undefined) =>
  !!word && (word.topics.includes('best') || word.topics.includes('fast'))

/** "My three quickest", in either order. */
function quickLapsIn(words: Token<Topic>[]): SeveralLaps['some'] {
  const at = words.findIndex(
    (word, index) => countIn(word) > 1 && (isQuick(words[index + 1]) || isQuick(words[index - 1])),
  )
  return at < 0 ? undefined : { count: countIn(words[at]!), which: 'quickest' }
}

/** "My last three laps", in either order. */
function someLapsIn(words: Token<Topic>[]): SeveralLaps['some'] {
  const at = words.findIndex(({ topics }) => topics.includes('lap'))
  const before = words.slice(Math.max(0, at - 2), Math.max(0, at))
  const end = before.find(({ topics }) => topics.includes('last') || topics.includes('first'))
  const count = before.map(countIn).find((one) => one > 1)
  return end && count
    ? { count, which: end.topics.includes('last') ? 'last' : 'first' }
    : quickLapsIn(words)
}

export const severalLapsIn = (words: Token<Topic>[]): SeveralLaps => ({
  numbers: words.flatMap(({ text }) => Number(/^xlapnumber(\d+)$/.exec(text)?.[1] ?? []) || []),
  some: someLapsIn(words),
})

/** "Sector 2". */
function sectorIn(words: Token<Topic>[]) {
  const at = words.findIndex(({ topics }) => topics.includes('sector'))
  return Number(/^[1-9]$/.exec(words[at + 1]?.text ?? '')?.[0]) || undefined
}

export const lapFiguresIn = (words: Token<Topic>[]): LapFigures => ({
  sector: sectorIn(words),
  timeMs: figureIn(words, 'xlaptime'),
  number: figureIn(words, 'xlapnumber'),
})
