import type { EnduranceRace } from '@/contract/enduranceRaces'
import type { PitStopFact, StintFact } from '@/contract/raceFacts'
import type { Press } from './presses'

/** A fact in its dialog: one that ends now, one to put right, or one that nobody pressed. */
export type Entry<Fact extends StintFact | PitStopFact> = {
  /** What the fields show first. */
  shown: Fact
  /** As it stood when the dialog was opened. Meanwhile others may go on. */
  race: EnduranceRace
  /** When that was, by the server's clock. */
  atMs: number
  onClose: () => void
} &
  /** `typed`: as somebody noted it who was too late. */
  (
    | { mode: 'correct'; typed?: Fact }
    | { mode: 'add' }
    | { mode: 'end'; press: (press: Press) => Promise<void> }
  )

/** What stood in the place of each change. */
export const replacedBy = <Draft extends object>(changes: Partial<Draft>, shown: Draft) =>
  Object.fromEntries(Object.entries(shown).filter(([name]) => name in changes)) as Partial<Draft> // members of `shown`
