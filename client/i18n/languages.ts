import { stored } from '@/client/api/stored'
import type { Language } from '@/contract/languages'
import type { Texts } from './completeTexts'

/** One file holds all texts of a language. */
const files: Record<Language, () => Promise<{ default: Texts }>> = {
  en: () => import('virtual:texts/en'),
  pl: () => import('virtual:texts/pl'),
  de: () => import('virtual:texts/de'),
  es: () => import('virtual:texts/es'),
}

const isKnown = (code: string): code is Language => Object.hasOwn(files, code)

export const fetchTexts = async (language: Language) => (await files[language]()).default

/** An exact code anywhere in the list wins over an earlier regional tag: en-US, pl gives pl. */
export function detectLanguage(): Language {
  const wanted = [stored('uiLanguage') ?? '', ...navigator.languages]
  const parts = wanted.map((tag) => tag.split('-')[0]!)
  return [...wanted, ...parts].find(isKnown) ?? 'en'
}
