import { type InEachLanguage, languageOf } from '@/contract/languages'

/** One text in every language. */
export type Texts = InEachLanguage<string>

/** Texts by name; where a number or a name stands in one, it is a function. */
export type TextList = {
  [name: string]: Texts | ((...parts: never[]) => Texts) | TextList
}

/** Of what is written in every language the reader's. */
export const inLanguage = <Text>(locale: string | undefined, texts: InEachLanguage<Text>) =>
  texts[languageOf(locale)]

/** What stands between whole and part in a figure. */
export const decimalSigns: Texts = { en: '.', pl: ',', de: ',', es: ',' }

/** How a text model is told which language to write in. */
export const languageNames: Texts = { en: 'English', pl: 'Polish', de: 'German', es: 'Spanish' }
