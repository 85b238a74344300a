import type { DistanceUnit } from '@/contract/settings'
import type { MotorcycleFields } from './motorcycleFields'

/** What every step of the wizard is handed. */
export type StepProps = {
  fields: MotorcycleFields
  onChange: (changes: Partial<MotorcycleFields>) => void
  /** What the last "Next" found wrong. */
  error: string
  unit: DistanceUnit
}
