import { Loaded } from '@/client/ui/loading/Loaded'
import { optional } from '@/client/ui/loading/reading'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { Tire } from '@/contract/tires'
import { TireFormFields } from './TireFormFields'
import type { TirePrefill } from './tirePrefill'

export type TireFormProps = {
  /** A stored tire, read afresh, to change it; else what new ones begin with. */
  initialTire?: Tire | TirePrefill
  onSubmitSuccess?: () => void
  onCancel?: () => void
}

/** Opens once the units are known: a figure must not change its meaning while it is typed. */
export const TireForm = (props: TireFormProps) => (
  <Loaded reads={optional(useUserSettings())}>{() => <TireFormFields {...props} />}</Loaded>
)
