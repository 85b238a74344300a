import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { PitStopFact, StintFact } from '@/contract/raceFacts'
import type { Press } from './presses'

/**
 * A stint or pit stop in its dialog: one that is ending, one to correct, or a missing one to add.
 */
export type Entry<Fact extends StintFact | PitStopFact> = {
  /** Initial values of the fields. */
  shown: Fact
  /** The race when the dialog was opened; other devices may have changed it since. */
  race: EnduranceRace
  /** The time of opening, by the server's clock. */
  atMs: number
  onClose: () => void
} &
  /** `typed`: as somebody noted it who was too late. */
  (
    | { mode: 'correct'; typed?: Fact }
    | { mode: 'add' }
    | { mode: 'end'; press: (press: Press) => Promise<void> }
  )

/** The previous values of the changed members, for the server to detect conflicting corrections. */
export const replacedBy = <Draft extends object>(changes: Partial<Draft>, shown: Draft) =>
  Object.fromEntries(Object.entries(shown).filter(([name]) => name in changes)) as Partial<Draft> // the keys are members of `shown`
