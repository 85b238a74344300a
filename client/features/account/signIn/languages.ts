/** What the interface speaks. Each language is named in itself, so that it can be found from any. */
export const languages = [
  { code: 'en', name: 'English', flag: '🇬🇧' },
  { code: 'pl', name: 'Polski', flag: '🇵🇱' },
  { code: 'de', name: 'Deutsch', flag: '🇩🇪' },
  { code: 'es', name: 'Español', flag: '🇪🇸' },
]

/** The language of a tag that may name a region as well. */
export const baseCode = (tag: string | undefined) => tag?.split('-')[0] || 'en'
