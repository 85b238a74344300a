import type { EnduranceRaceSummary } from '@/contract/enduranceRaces'
import { Refusal } from '../lib/refusal'
import { texts } from './texts'

type Run = { endTime: string | null; endedBy: string | null; endedIn: string | null }
type Meant<Each> = {
  what: 'Stint' | 'Pit stop'
  numberOf: (run: Each) => number
  /** None: the one that runs. */
  number?: number
  /** The form that sends the results. */
  form?: string
}

/**
 * The stint or stop that results were noted for. Whoever kept a form open for long must not end the next
 * one with them; the form that ended it may correct them.
 */
export function resultsOf<Each extends Run>(
  runs: Each[],
  { phase }: Pick<EnduranceRaceSummary, 'phase'>,
  { what, numberOf, number, form }: Meant<Each>,
): Each {
  const meant = runs.find((run) => (number ? numberOf(run) === number : !run.endTime))
  if (meant?.endTime) {
    if (form && meant.endedIn === form) return meant
    throw new Refusal(
      409,
      meant.endedBy
        ? texts[what].endedBy(numberOf(meant), meant.endedBy)
        : texts[what].hasEnded(numberOf(meant)),
    )
  }
  if (phase === 'COMPLETED') throw new Refusal(409, texts.raceOver)
  if (meant) return meant
  throw new Refusal(409, number ? texts[what].notStarted(number) : texts[what].noneRunning)
}
