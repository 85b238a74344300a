/** What the interface speaks. The compiler names every text that one of them lacks. */
export const languages = ['en', 'pl', 'de', 'es'] as const

export type Language = (typeof languages)[number]

/**
 * Languages whose translation has begun: their texts may come one by one. Nobody can choose them before
 * they move up into the list above.
 */
export const begunLanguages = [] as const

/** One thing in each language; of one that is only begun, as far as it has come. */
export type InEachLanguage<Text> = Record<Language, Text> & {
  [Begun in (typeof begunLanguages)[number]]?: Text
}

/** The language of a tag that may name a region as well, like "de-AT"; who speaks none of ours reads English. */
export const languageOf = (tag: string | undefined): Language =>
  languages.find((known) => tag?.toLowerCase().startsWith(known)) ?? 'en'
