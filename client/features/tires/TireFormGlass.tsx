/*
 * Shows the tire form in a dialog, for a stored tire or a new one. If the given tire has an id,
 * the record is read by that id and the form starts from the result, not from the object passed
 * in. A prefill, or nothing, goes directly into the form as its initial values.
 */
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { Tire } from '@/contract/tires'
import { TireForm, type TireFormProps } from './inventory/TireForm'
import type { TirePrefill } from './inventory/tirePrefill'
import { useTire } from './tireService'

type Props = {
  open: boolean
  onClose: () => void
  /** The tire to edit, or default values for a new one. */
  existingTire?: Tire | TirePrefill | null
  title?: string
  onSubmitSuccess?: () => void
}

/** The tire form in a dialog. It is reset each time it opens. */
export function TireFormGlass({ open, onClose, existingTire, title, ...props }: Props) {
  const { t } = useTranslation('tires')
  // A prefill without an `id` counts as a new tire; this value picks both the title and the
  // content.
  const id = existingTire && 'id' in existingTire ? existingTire.id : undefined
  const form: TireFormProps = {
    onCancel: onClose,
    onSubmitSuccess() {
      props.onSubmitSuccess?.()
      onClose()
    },
  }
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={title ?? (id ? t('form.title.edit', 'Edit Tire') : t('form.title.add', 'Add Tire'))}
    >
      {id ? (
        <StoredTire id={id} {...form} />
      ) : (
        <TireForm initialTire={existingTire ?? undefined} {...form} />
      )}
    </ResponsiveDialog>
  )
}

/**
 * A component of its own, so that `useTire` runs only when there is an id. The key gives another
 * tire a new form instead of one with the previous entries.
 */
const StoredTire = ({ id, ...form }: TireFormProps & { id: string }) => (
  <Loaded reads={useTire(id)} isFresh>
    {(tire) => <TireForm key={tire.id} initialTire={tire} {...form} />}
  </Loaded>
)
