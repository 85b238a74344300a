import type { DistanceUnit } from '@/contract/settings'
import type { MotorcycleFields } from './motorcycleFields'

/** Props of every wizard step. */
export type StepProps = {
  fields: MotorcycleFields
  onChange: (changes: Partial<MotorcycleFields>) => void
  /** The validation error after the last click on "Next". */
  error: string
  unit: DistanceUnit
}
