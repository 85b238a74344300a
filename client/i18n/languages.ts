import { stored } from '@/client/api/stored'

/** One file holds all texts of a language. */
const files = new Map([
  ['en', () => import('virtual:texts/en')],
  ['pl', () => import('virtual:texts/pl')],
  ['de', () => import('virtual:texts/de')],
  ['es', () => import('virtual:texts/es')],
])

export const languages = [...files.keys()]

export const fetchTexts = async (language: string) => (await files.get(language)?.())?.default ?? {}

/** An exact code anywhere in the list wins over an earlier regional tag: en-US, pl gives pl. */
export function detectLanguage() {
  const wanted = [stored('uiLanguage') ?? '', ...navigator.languages]
  const parts = wanted.map((tag) => tag.split('-')[0]!)
  return [...wanted, ...parts].find((code) => files.has(code)) ?? 'en'
}
