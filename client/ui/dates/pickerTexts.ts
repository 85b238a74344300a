import { deDE, esES, plPL } from '@mui/x-date-pickers/locales'
import { regional } from '../regional'

const texts = { de: deDE, es: esES, pl: plPL }

/** What the fields say when they are read aloud; English is their own. */
export const pickerTexts = (language: string) =>
  new Map(Object.entries(texts)).get(language)?.components.MuiLocalizationProvider.defaultProps
    .localeText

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
