import { deDE, esES, plPL } from '@mui/x-date-pickers/locales'
import { type Language, languageOf } from '@/contract/languages'
import { regional } from '../formats/regional'

/** English is the fields' own. */
const texts: Record<Language, typeof deDE | undefined> = {
  en: undefined,
  pl: plPL,
  de: deDE,
  es: esES,
}

/** What the fields say when they are read aloud. */
export const pickerTexts = (language: string) =>
  texts[languageOf(language)]?.components.MuiLocalizationProvider.defaultProps.localeText

const parts = new Map([
  ['day', 'DD'],
  ['month', 'MM'],
  ['year', 'YYYY'],
])

/** The order of day, month and year where the reader lives, like "DD.MM.YYYY". */
export const dayFormat = (language: string) =>
  new Intl.DateTimeFormat(regional(language), { day: '2-digit', month: '2-digit', year: 'numeric' })
    .formatToParts()
    .map(({ type, value }) => parts.get(type) ?? value)
    .join('')
