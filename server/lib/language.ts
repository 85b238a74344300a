const languages = ['en', 'pl', 'de', 'es'] as const

/** Of texts in the order English, Polish, German, Spanish the reader's; a language that we don't speak reads English. */
export function inLanguage<Text>(locale: string | undefined, texts: readonly [Text, ...Text[]]) {
  const index = languages.findIndex((known) => locale?.toLowerCase().startsWith(known))
  return texts[index] ?? texts[0]
}
