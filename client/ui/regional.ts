/**
 * The reader's own region of the interface's language, for dates: an English page reads "14 Jun 2026"
 * in London and "Jun 14, 2026" in New York. Where the region speaks another language, Europe's habits hold.
 */
export function regional(language: string) {
  const preferred = typeof navigator === 'undefined' ? [] : navigator.languages
  const own = preferred.find((tag) => tag.startsWith(`${language}-`))
  return own ?? (language === 'en' ? 'en-GB' : language)
}
