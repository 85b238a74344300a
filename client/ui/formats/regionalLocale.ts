/**
 * The locale for dates: the interface's language with the region from the browser's settings. An English
 * page shows "14 Jun 2026" in London and "Jun 14, 2026" in New York. Without a region for the language,
 * dates have European formats.
 */
export function regionalLocale(language: string) {
  const preferred = typeof navigator === 'undefined' ? [] : navigator.languages
  const regional = preferred.find((tag) => tag.startsWith(`${language}-`))
  return regional ?? (language === 'en' ? 'en-GB' : language)
}

type WeekInfo = { firstDay: number }

/** The first day of the week in the user's region: 0 for Sunday, 1 for Monday. */
export function firstWeekday(language: string) {
  // not in TypeScript's types yet: a method in some browsers, a property in others, missing in the rest
  const locale = new Intl.Locale(regionalLocale(language)) as Intl.Locale & {
    getWeekInfo?: () => WeekInfo
    weekInfo?: WeekInfo
  }
  const { firstDay } = locale.getWeekInfo?.() ?? locale.weekInfo ?? { firstDay: 1 }
  return firstDay % 7
}
