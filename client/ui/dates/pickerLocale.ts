import { deDE, esES, plPL } from '@mui/x-date-pickers/locales'
import { type Language, languageOf } from '@/contract/languages'
import { regionalLocale } from '../formats/regionalLocale'

/** English is the default of the date pickers. */
const texts: Record<Language, typeof deDE | undefined> = {
  en: undefined,
  pl: plPL,
  de: deDE,
  es: esES,
}

/** Texts of the date pickers, mostly for screen readers. */
export const pickerLocaleText = (language: string) =>
  texts[languageOf(language)]?.components.MuiLocalizationProvider.defaultProps.localeText

const patterns = new Map([
  ['day', 'DD'],
  ['month', 'MM'],
  ['year', 'YYYY'],
])

/** The user's date format as a Day.js pattern, like "DD.MM.YYYY". */
export const dateFormat = (language: string) =>
  new Intl.DateTimeFormat(regionalLocale(language), {
    day: '2-digit',
    month: '2-digit',
    year: 'numeric',
  })
    .formatToParts()
    .map(({ type, value }) => patterns.get(type) ?? value)
    .join('')
