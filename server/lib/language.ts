import { type InEachLanguage, languageOf } from '@/contract/languages'

/** One text in every language. */
export type Texts = InEachLanguage<string>

/** Texts by name. A text with a number or a name in it is a function. */
export type TextList = {
  [name: string]: Texts | ((...parts: never[]) => Texts) | TextList
}

/** Chooses the language of the user. `locale`: an `Accept-Language` header or a language tag. */
export const inLanguage = <Text>(locale: string | undefined, texts: InEachLanguage<Text>) =>
  texts[languageOf(locale)]

/** The decimal separator. */
export const decimalSigns: Texts = { en: '.', pl: ',', de: ',', es: ',' }

/** For prompts: tells a text model in which language to answer. */
export const languageNames: Texts = { en: 'English', pl: 'Polish', de: 'German', es: 'Spanish' }
