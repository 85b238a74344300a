import { type Language, languageOf } from '@/contract/languages'

/** One text in every language. */
export type Texts = Record<Language, string>

/** Of what is written in every language the reader's. */
export const inLanguage = <Text>(locale: string | undefined, texts: Record<Language, Text>) =>
  texts[languageOf(locale)]

/** What stands between whole and part in a figure. */
export const decimalSigns: Texts = { en: '.', pl: ',', de: ',', es: ',' }

/** How a text model is told which language to write in. */
export const languageNames: Texts = { en: 'English', pl: 'Polish', de: 'German', es: 'Spanish' }
