/**
 * The reader's own region of the interface's language, for dates: an English page reads "14 Jun 2026"
 * in London and "Jun 14, 2026" in New York. Where the region speaks another language, Europe's habits hold.
 */
export function regional(language: string) {
  const preferred = typeof navigator === 'undefined' ? [] : navigator.languages
  const own = preferred.find((tag) => tag.startsWith(`${language}-`))
  return own ?? (language === 'en' ? 'en-GB' : language)
}

type WeekInfo = { firstDay: number }

/** The day that weeks begin with where the reader is: 0 for Sunday, 1 for Monday. */
export function firstWeekday(language: string) {
  // too new for the types: a function in some browsers, a member in others, missing in the rest
  const locale = new Intl.Locale(regional(language)) as Intl.Locale & {
    getWeekInfo?: () => WeekInfo
    weekInfo?: WeekInfo
  }
  const { firstDay } = locale.getWeekInfo?.() ?? locale.weekInfo ?? { firstDay: 1 }
  return firstDay % 7
}
