/** What is counted: for one, for many and, where a language has it, for a few. */
type Forms = [one: string, many: string, few?: string]

/** English, Polish, German, Spanish. */
export const nouns = {
  day: [
    ['day', 'days'],
    ['dzień', 'dni'],
    ['Tag', 'Tage'],
    ['día', 'días'],
  ],
  lap: [
    ['lap', 'laps'],
    ['okrążenie', 'okrążeń', 'okrążenia'],
    ['Runde', 'Runden'],
    ['vuelta', 'vueltas'],
  ],
  cleanLap: [
    ['clean lap', 'clean laps'],
    ['czyste okrążenie', 'czystych okrążeń', 'czyste okrążenia'],
    ['saubere Runde', 'saubere Runden'],
    ['vuelta limpia', 'vueltas limpias'],
  ],
  session: [
    ['session', 'sessions'],
    ['sesja', 'sesji', 'sesje'],
    ['Session', 'Sessions'],
    ['sesión', 'sesiones'],
  ],
  thing: [
    ['thing', 'things'],
    ['rzecz', 'rzeczy'],
    ['Punkt', 'Punkte'],
    ['cosa', 'cosas'],
  ],
} satisfies Record<string, [Forms, Forms, Forms, Forms]>

export const isNoun = (name: string): name is keyof typeof nouns => Object.hasOwn(nouns, name)

/** "33 laps", in the form that the figure asks for. */
export function counted(count: number, [one, many, few = many]: Forms, tag: string) {
  const form = { one, few }[new Intl.PluralRules(tag).select(count) as string] ?? many
  return `${new Intl.NumberFormat(tag).format(count)} ${form}`
}
