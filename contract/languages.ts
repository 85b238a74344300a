/** The languages of the interface. Texts that are missing in one of them do not compile. */
export const languages = ['en', 'pl', 'de', 'es'] as const

export type Language = (typeof languages)[number]

/**
 * Languages with an incomplete translation. Missing texts fall back to English. Users can choose a
 * language only after it has moved into the list above.
 */
export const begunLanguages = [] as const

/** A value for each language; optional for those in `begunLanguages`. */
export type InEachLanguage<Text> = Record<Language, Text> & {
  [Begun in (typeof begunLanguages)[number]]?: Text
}

/** The language of a tag like "de-AT", or English if it is not supported. */
export const languageOf = (tag: string | undefined): Language =>
  languages.find((known) => tag?.toLowerCase().startsWith(known)) ?? 'en'
