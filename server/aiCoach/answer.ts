import type { Texts } from '../lib/language'
import type { Formatter } from './formatter'

/**
 * The coach's answer to one question. All texts are Markdown, in which `say` has already escaped
 * names and notes.
 */
export type Answer = {
  /** The answer in a sentence or two. */
  head: string
  /** What follows it in plain type: of a warning, only the first sentence stands out. */
  more?: string
  /** The facts that the answer is based on; empty entries are left out. */
  facts?: (string | false | undefined)[]
  /** The rows of a table, the column titles first. */
  rows?: string[][]
  /** The table is what was asked for, so it stays beside the answers to other questions. */
  isTable?: true
  /** What the rider should do next. */
  next?: string
  /** Answers to further questions of the same message. */
  also?: Answer[]
  /**
   * The answer doesn't depend on the rider's records, so it doesn't say that it was computed from
   * them.
   */
  isGeneral?: true
  /** The answer counts everything, whatever days or things the question names, and says so itself. */
  isOfAll?: true
  /** The answer keeps the rider from harm, so no text model may put it in other words. */
  isWarning?: true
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

/**
 * Escapes the dot after a number where the client would show a step of a numbered list: before a
 * capital as in "2026. Next", at the end of a block, and at the start of a line.
 */
const withoutSteps = (markdown: string) =>
  markdown.replace(
    /(?<=\d)\.(?=\s+\*{0,2}[A-Z]|$)|(?<=(?:^|\n)(?:- )?\d+)\.(?=\s)/g,
    String.raw`\.`,
  )

/** The answer as Markdown, without the line that names its source. */
export function factsOf(answer: Answer, formatter: Formatter): string {
  const { head, more, facts = [], rows = [], next, also = [] } = answer
  const { say } = formatter
  const blocks = [
    more ? `**${head}** ${more}` : `**${head}**`,
    facts
      .filter(Boolean)
      .map((fact) => `- ${fact}`)
      .join('\n'),
    tableOf(rows),
    next && `**${say(texts.next)}:** ${next}`,
  ]
    .filter(Boolean)
    .join('\n\n')
  return [withoutSteps(blocks), ...also.map((one) => factsOf(one, formatter))].join('\n\n')
}

export const toMarkdown = (answer: Answer, formatter: Formatter) =>
  answer.isGeneral
    ? factsOf(answer, formatter)
    : `${factsOf(answer, formatter)}\n\n*${formatter.say(texts.source)}*`
