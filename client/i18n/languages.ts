import { stored } from '@/client/api/stored'
import type { Language } from '@/contract/languages'
import type { Texts } from './completeTexts'

type Load = () => Promise<{ default: Texts }>

/**
 * Two chunks for each language: the texts needed before the sign-in (`door`), and all others
 * (`house`).
 */
const files: Record<Language, [door: Load, house: Load]> = {
  en: [() => import('virtual:texts/en-door'), () => import('virtual:texts/en')],
  pl: [() => import('virtual:texts/pl-door'), () => import('virtual:texts/pl')],
  de: [() => import('virtual:texts/de-door'), () => import('virtual:texts/de')],
  es: [() => import('virtual:texts/es-door'), () => import('virtual:texts/es')],
}

const isKnown = (code: string): code is Language => Object.hasOwn(files, code)

/** Loads the texts needed before the sign-in, or all texts. */
export async function fetchTexts(language: Language, isAll: boolean) {
  const [door, house] = files[language]
  const parts = await Promise.all(isAll ? [door(), house()] : [door()])
  return parts.map((part) => part.default)
}

/**
 * An exact match anywhere in the browser's list wins over a regional variant before it: `en-US, pl`
 * gives `pl`.
 */
export function detectLanguage(): Language {
  const wanted = [stored('uiLanguage') ?? '', ...navigator.languages]
  const parts = wanted.map((tag) => tag.split('-')[0]!)
  return [...wanted, ...parts].find(isKnown) ?? 'en'
}
