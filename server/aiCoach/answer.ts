import type { Texts } from '../lib/language'
import type { Speech } from './speech'

/** What the coach has to say to one question. Each text is Markdown already, as `say` gives it. */
export type Answer = {
  /** The answer itself. */
  head: string
  /** What it rests on; what isn't known is left out. */
  facts?: (string | false | undefined)[]
  /** A table, its heads first. */
  rows?: string[][]
  /** The one thing to do. */
  next?: string
  /** Said to everybody, whatever his records hold. */
  isGeneral?: true
}

const texts = {
  next: { en: 'Next', pl: 'Następny krok', de: 'Als Nächstes', es: 'Siguiente paso' },
  source: {
    en: 'Computed from your own records.',
    pl: 'Obliczone na podstawie Twoich własnych zapisów.',
    de: 'Berechnet aus deinen eigenen Aufzeichnungen.',
    es: 'Calculado a partir de tus propios registros.',
  },
} satisfies Record<string, Texts>

const row = (cells: string[]) => `| ${cells.join(' | ')} |`

const tableOf = ([head, ...rows]: string[][]) =>
  head && rows.length ? [row(head), row(head.map(() => '---')), ...rows.map(row)].join('\n') : ''

/** A year at the end of a sentence, with another after it, reads like a numbered step. */
const withoutSteps = (markdown: string) => markdown.replace(/(?<=\d)\.(?=\s|$)/g, String.raw`\.`)

export function factsOf({ head, facts = [], rows = [], next }: Answer, { say }: Speech) {
  const blocks = [
    `**${head}**`,
    facts
      .filter(Boolean)
      .map((fact) => `- ${fact}`)
      .join('\n'),
    tableOf(rows),
    next && `**${say(texts.next)}:** ${next}`,
  ]
    .filter(Boolean)
    .join('\n\n')
  return withoutSteps(blocks)
}

export const toMarkdown = (answer: Answer, speech: Speech) =>
  answer.isGeneral
    ? factsOf(answer, speech)
    : `${factsOf(answer, speech)}\n\n*${speech.say(texts.source)}*`
