import { Loaded } from '@/client/ui/loading/Loaded'
import { optionalQuery } from '@/client/ui/loading/queryState'
import { useUserSettings } from '@/client/ui/formats/userSettingsService'
import type { Tire } from '@/contract/tires'
import { TireFormFields } from './TireFormFields'
import type { TirePrefill } from './tirePrefill'

export type TireFormProps = {
  /** The tire to edit, freshly loaded, or default values for a new one. */
  initialTire?: Tire | TirePrefill
  onSubmitSuccess?: () => void
  onCancel?: () => void
}

/**
 * Renders the form after the user's units have loaded, so that typed numbers keep their meaning.
 */
export const TireForm = (props: TireFormProps) => (
  <Loaded reads={optionalQuery(useUserSettings())}>{() => <TireFormFields {...props} />}</Loaded>
)
