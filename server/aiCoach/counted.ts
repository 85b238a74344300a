/*
 * Joins a formatted number to its noun, letting the plural rules of the language tag choose among
 * the forms in a table.
 */
import type { Language } from '@/contract/languages'

/** What is counted: for one, for many and, where a language has it, for a few. */
type Forms = [one: string, many: string, few?: string]

export const nouns = {
  day: {
    en: ['day', 'days'],
    pl: ['dzień', 'dni'],
    de: ['Tag', 'Tage'],
    es: ['día', 'días'],
  },
  lap: {
    en: ['lap', 'laps'],
    pl: ['okrążenie', 'okrążeń', 'okrążenia'],
    de: ['Runde', 'Runden'],
    es: ['vuelta', 'vueltas'],
  },
  cleanLap: {
    en: ['clean lap', 'clean laps'],
    pl: ['czyste okrążenie', 'czystych okrążeń', 'czyste okrążenia'],
    de: ['saubere Runde', 'saubere Runden'],
    es: ['vuelta limpia', 'vueltas limpias'],
  },
  session: {
    en: ['session', 'sessions'],
    pl: ['sesja', 'sesji', 'sesje'],
    de: ['Session', 'Sessions'],
    es: ['sesión', 'sesiones'],
  },
  thing: {
    en: ['thing', 'things'],
    pl: ['rzecz', 'rzeczy'],
    de: ['Punkt', 'Punkte'],
    es: ['cosa', 'cosas'],
  },
} satisfies Record<string, Record<Language, Forms>>

/**
 * Own keys only, so an inherited name such as "toString" doesn't pass as a noun.
 */
export const isNoun = (name: string): name is keyof typeof nouns => Object.hasOwn(nouns, name)

/** "33 laps", in the form that the figure asks for. */
export function counted(count: number, [one, many, few = many]: Forms, tag: string) {
  // Polish 33 selects "few" and gives "okrążenia"; 12 selects "many", which has no key here and
  // falls through to "okrążeń". With two forms, few defaults to many.
  const form = { one, few }[new Intl.PluralRules(tag).select(count) as string] ?? many
  return `${new Intl.NumberFormat(tag).format(count)} ${form}`
}
