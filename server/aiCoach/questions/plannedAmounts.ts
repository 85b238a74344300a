/** How much riding a question reckons with: "for 5 sessions of 20 minutes", "if I do 40 laps", "three days at 200 km". */

import { plain } from '../../lib/plainText'
import { numberNames, topicsIn } from './topics'

/**
 * A field is undefined if the text doesn't name that amount. It is never 0, because a count of
 * zero is dropped as well.
 */
export type PlannedAmounts = {
  days?: number
  sessions?: number
  /** Of one session, or of all riding if no sessions are counted. */
  minutes?: number
  laps?: number
  /**
   * The number as it was said, not multiplied: "2 days at 200 km" gives 200 and not 400.
   */
  km?: number
  people?: number
}

/**
 * The `Record` type demands a pattern for each new field; `minutes` is left out because several
 * patterns feed it. Spellings are in lower case and without accents, as they are matched against
 * plain text. Groups inside must stay non-capturing: one in `sessions` would shift the second
 * number that `ofSession` captures.
 */
const units: Record<Exclude<keyof PlannedAmounts, 'minutes'>, string> = {
  days: '(?:full |whole |ganze |pelne |track ?)?(?:days?|tage?n?|trackdays?|dni|dias?)',
  sessions:
    'sessions?|stints?|runs|outings|turns?|ausfahrten|sesj\\w+|przejazd\\w+|wyjazd(?:y|ow)|tur|tury|tandas?|sesion(?:es)?|salidas',
  laps: 'laps?|runden?|okrazeni\\w*|okrazen|kolek|kolk\\w*|vueltas?',
  km: 'kms?|kilomet\\w+',
  people:
    'people|riders?|of us|persons?|leute|personen|fahrer|osob\\w*|osoby|ludzi|zawodnikow|personas?|pilotos?',
}
const minute = '(?:min|mins|minut\\w*|minutes?)'
const hour = '(?:h|hours?|hrs?|stunden?|std|godzin\\w*|godz|horas?)'

/**
 * Spans that hold no figure for `countOf` to find. "One" isn't turned into a figure, so "in one
 * hour" is caught here.
 */
const hoursInWords = [
  {
    words: /\b(half an hour|(?:einer )?halben? stunde|pol godziny|media hora)\b/,
    minutes: 30,
  },
  {
    words:
      /\b(?:in|for|fur|na|w|en|por) (?:an|one|einer?|jedna|una) (?:hour|stunde|godzin\w+|hora)\b|\bw godzine\b/,
    minutes: 60,
  },
]

/** "5 x 20" or "5 sessions of 20", with no word for the minutes. */
const timesMinutes = new RegExp(
  `\\b(\\d\\d?) (?:x|times|mal|razy|por|veces) (\\d\\d?)(?: ${minute})?\\b`,
)
/**
 * The second number needs two digits, as no word confirms that it means minutes: "6 turns a 15"
 * gives 6 and 15.
 */
const ofSession = new RegExp(`\\b(\\d\\d?) (?:${units.sessions}) (?:of|a|zu|je|po|de) (\\d\\d)\\b`)

/** "five 20min" as "5 20 min". */
export const inFigures = (text: string) =>
  plain(text.replace(/×/g, ' x '))
    .replace(/(\d)(?=[a-z])/g, '$1 ')
    .replace(/([a-z])(?=\d)/g, '$1 ')
    .split(' ')
    .map((word) => {
      // The list of names starts at two, so index 0 becomes "2" and "sechs", at index 4, becomes
      // "6". Words that begin with a digit stay as they are.
      const at = /^\d/.test(word) ? -1 : numberNames.findIndex((name) => topicsIn(word).has(name))
      return at < 0 ? word : String(at + 2)
    })
    .join(' ')

/**
 * The space belongs to the optional group, so both "10 laps" and "10 more laps" match.
 */
const more = '(?:more |extra |mehr |weitere |mas |kolejn\\w+ )?'

/**
 * No match gives NaN, and `||` turns that, like 0, into undefined.
 */
const countOf = (text: string, unit: string) =>
  Number(new RegExp(`\\b(\\d{1,4}) ${more}(?:${unit})\\b`).exec(text)?.[1]) || undefined

export function plannedAmounts(text: string): PlannedAmounts {
  const said = inFigures(text)
  // The second number is the length of one session; if neither pattern matches, the empty array
  // leaves both undefined.
  const [, times, each] = timesMinutes.exec(said) ?? ofSession.exec(said) ?? []
  const hours = countOf(said, hour)
  const inWords = hoursInWords.find(({ words }) => words.test(said))?.minutes
  // "5 20 minute sessions"
  const long = new RegExp(`\\b(\\d\\d?) \\d+ ${minute} (?:long )?(?:${units.sessions})\\b`)
  // In "5 20 minute sessions" no number stands right before "sessions", so `long` has to pick out
  // the 5; the 20 is then read as minutes below.
  const sessions = Number(times ?? long.exec(said)?.[1]) || countOf(said, units.sessions)
  // For the minutes, the length given with a session count wins, then counted minutes, then hours
  // ("2 hours" gives 120), then a span in words.
  return {
    days: countOf(said, units.days),
    sessions,
    minutes: Number(each) || countOf(said, minute) || (hours && hours * 60) || inWords,
    laps: countOf(said, units.laps),
    km: countOf(said, units.km),
    people: countOf(said, units.people),
  }
}
