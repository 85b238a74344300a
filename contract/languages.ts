/** What the interface speaks. Add one here, and the compiler names every text that it lacks. */
export const languages = ['en', 'pl', 'de', 'es'] as const

export type Language = (typeof languages)[number]

/** The language of a tag that may name a region as well, like "de-AT"; who speaks none of ours reads English. */
export const languageOf = (tag: string | undefined): Language =>
  languages.find((known) => tag?.toLowerCase().startsWith(known)) ?? 'en'
