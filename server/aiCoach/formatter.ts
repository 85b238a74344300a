import { clockText } from '@/contract/clockText'
import { type Language, languageOf, languages } from '@/contract/languages'
import type { UserSettings } from '@/contract/settings'
import { convertDistance, convertPressure, convertTemperature } from '@/contract/units'
import { decimalSigns, type Texts } from '../lib/language'
import { counted, isNoun, nouns } from './plurals'

type Values = Record<string, string | number>

/** Quotes from records are cut to this length. */
const longestQuote = 2000

/**
 * Escapes Markdown in names and notes, so that they are shown as they were typed. Figures pass
 * unchanged.
 */
export const plainly = (text: string | number) =>
  String(text)
    .slice(0, longestQuote)
    .replace(/\s+/g, ' ')
    .replace(/[\\`*_[\]<>#|~]|(?<=\s)[-+](?=\s)|(?<=\d)\.(?=\s)/g, String.raw`\$&`)

/** Fills in the placeholders of a text: `{name}` with a value, `{laps:lap}` with a counted noun. */
const filled = (text: string, values: Values, countOf: (count: number, noun: string) => string) =>
  text.replace(/\{(\w+)(?::(\w+))?\}/g, (_, name: string, noun?: string) =>
    noun ? countOf(Number(values[name]), noun) : plainly(values[name] ?? `{${name}}`),
  )

const tagOf = (language: Language) => (language === 'en' ? 'en-GB' : language)

const dayFormat = (tag: string) =>
  new Intl.DateTimeFormat(tag, { dateStyle: 'medium', timeZone: 'UTC' })

const dayFormats = languages.map((language) => dayFormat(tagOf(language)))

/** A day as the answers write it, in each language. */
export const dayTexts = (day: string) => dayFormats.map((format) => format.format(new Date(day)))

export type Formatter = ReturnType<typeof formatter>

/** Formats texts and figures in the reader's language and units. */
export function formatter(locale: string | undefined, units: UserSettings) {
  const language = languageOf(locale)
  const tag = tagOf(language)
  const countOf = (count: number, noun: string) =>
    isNoun(noun) ? counted(count, nouns[noun][language], tag) : noun
  /** Translates a text: `{name}` becomes a value, `{laps:lap}` becomes "33 laps". */
  const say = (texts: Texts, values: Values = {}) => filled(texts[language], values, countOf)
  const number = (value: number, digits = 0) =>
    new Intl.NumberFormat(tag, {
      minimumFractionDigits: digits,
      maximumFractionDigits: digits,
      signDisplay: 'negative',
    }).format(value)
  const seconds = (ms: number) => `${number(Math.abs(ms) / 1000, Math.abs(ms) < 1000 ? 2 : 1)} s`
  const degrees = (celsius: number) =>
    Math.round(convertTemperature(celsius, 'C', units.temperatureUnit))
  const days = dayFormat(tag)
  const months = new Intl.DateTimeFormat(tag, { month: 'long', year: 'numeric', timeZone: 'UTC' })
  const items = new Intl.ListFormat(tag)

  return {
    tag,
    units,
    say,
    number,
    /** Without a sign: the sentence says whether it is faster or slower. */
    seconds,
    gap: (ms: number) => `${ms < 0 ? '−' : '+'}${seconds(ms)}`,
    lap: (ms: number) => clockText(ms).replace('.', decimalSigns[language]),
    /** Rounded like on the page of a session, because an average has fractions of a millisecond. */
    meanLap: (ms: number) => clockText(Math.round(ms)).replace('.', decimalSigns[language]),
    money: (amount: number, currency = units.displayCurrency) =>
      `${number(amount, amount % 1 ? 2 : 0)} ${currency}`,
    percent: (share: number, digits = 0) => `${number(share * 100, digits)} %`,
    day: (day: string) => days.format(new Date(day.slice(0, 10))),
    month: (day: string) => months.format(new Date(day)),
    list: (names: string[]) => items.format(names),
    distance: (km: number) =>
      `${number(convertDistance(km, 'km', units.distanceUnit))} ${units.distanceUnit}`,
    speed: (kmh: number) =>
      `${number(convertDistance(kmh, 'km', units.distanceUnit))} ${units.distanceUnit === 'mi' ? 'mph' : 'km/h'}`,
    /** The length of a track, to the metre. */
    length: (metres: number) =>
      `${number(convertDistance(metres / 1000, 'km', units.distanceUnit), 3)} ${units.distanceUnit}`,
    temperature: (celsius: number) => `${degrees(celsius)} °${units.temperatureUnit}`,
    /** A range with an open end is written as "< 15 °C" or "≥ 30 °C". */
    temperatures: ({ from, to }: { from: number; to: number }) =>
      from === -Infinity
        ? `< ${degrees(to)} °${units.temperatureUnit}`
        : to === Infinity
          ? `≥ ${degrees(from)} °${units.temperatureUnit}`
          : `${degrees(from)}–${degrees(to)} °${units.temperatureUnit}`,
    pressure: (bar: number) =>
      `${number(convertPressure(bar, 'bar', units.pressureUnit), units.pressureUnit === 'psi' ? 1 : 2)} ${units.pressureUnit}`,
  }
}

/** Ends a text as a sentence, so that another one can follow. */
export const asSentence = (text: string) => text.replace(/(?<![.?!][”“»]?)$/, '.')

/** Begins a sentence with a text that stood within one. */
const yesOrNo = /^(yes|no|ja|nein|tak|nie|sí)[,:.]\s*/i

/** In all languages of the answers. */
export const withoutYesOrNo = (text: string) => text.replace(yesOrNo, '')

const openings = {
  yes: { en: 'Yes', pl: 'Tak', de: 'Ja', es: 'Sí' },
  no: { en: 'No', pl: 'Nie', de: 'Nein', es: 'No' },
  notYet: { en: 'Not yet', pl: 'Jeszcze nie', de: 'Noch nicht', es: 'Todavía no' },
} satisfies Record<string, Texts>

/** "No" for "yes" and "yes" for "no", where a text opens with one. */
export function turnedRound(text: string, { say }: Pick<Formatter, 'say'>) {
  const [yes, no, notYet] = [openings.yes, openings.no, openings.notYet].map((one) => say(one))
  const opening = /^[\p{L} ]+(?=[,:.])/u.exec(text)?.[0]
  if (opening === yes) return text.replace(opening!, no!)
  return opening === no || opening === notYet ? text.replace(opening!, yes!) : text
}

export const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1)
