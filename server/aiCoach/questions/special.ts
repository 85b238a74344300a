import type { FigureAnswering } from '../answers/figureAnswers'
import type { Figure } from './figureIntents'

/** What a question asks where its kind is one of these; without any, whatever its kind seems to be. */
export type Special = { label: string; of?: string[]; figure: Figure }

export const special = (label: string, answer: FigureAnswering, of?: string[]): Special => ({
  label,
  of,
  figure: { answer, means: [] },
})
