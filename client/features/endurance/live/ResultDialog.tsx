import type { ComponentProps, ReactNode } from 'react'
import type { FieldValues } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { RecordForm } from '@/client/ui/forms/RecordForm'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'

type Props<Fields extends FieldValues> = {
  title: string
  form: ComponentProps<typeof RecordForm<Fields>>['form']
  /** Disables the save button. */
  isDisabled?: boolean
  /** Buttons before "Cancel" and "Save". */
  actions?: ReactNode
  onClose: () => void
  children: ReactNode
}

/** Dialog for the result of a stint or pit stop, when it ends or for a later correction. */
export function ResultDialog<Fields extends FieldValues>(props: Props<Fields>) {
  const { t } = useTranslation('common')
  const { title, onClose, children, ...form } = props
  return (
    <ResponsiveDialog open onClose={onClose} title={title}>
      <RecordForm {...form} onCancel={onClose} saveLabel={t('save', 'Save')}>
        {children}
      </RecordForm>
    </ResponsiveDialog>
  )
}
