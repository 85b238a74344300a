import { Button } from '@mui/material'
import { type FormEvent, type ReactNode, useId } from 'react'
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormActions } from './FormActions'
import { useUnsavedChanges } from './unsavedChanges'

type Props<Fields extends FieldValues> = {
  /** From `useRecordForm`. */
  form: UseFormReturn<Fields, unknown, Fields> & {
    submit: () => Promise<void>
    isSaving: boolean
    failure: string | null
    isChanged: () => boolean
  }
  children: ReactNode
  saveLabel?: string
  /** Disables the save button. */
  isDisabled?: boolean
  onCancel?: () => void
  /** Additional buttons before Cancel and Save. */
  actions?: ReactNode
}

/** The form element of a `useRecordForm`, with the error and the buttons below the fields. */
export function RecordForm<Fields extends FieldValues>({
  form,
  children,
  ...props
}: Props<Fields>) {
  const { t } = useTranslation('common')
  const { submit, isSaving, failure, isChanged } = form
  const id = useId()
  // `useRecordForm` does the same, but may be called outside of the dialog around this form
  useUnsavedChanges(isChanged, isSaving)
  function send(event: FormEvent) {
    event.preventDefault()
    // React events bubble through portals: a dialog must not submit the form that opened it
    event.stopPropagation()
    void submit()
  }
  return (
    <FormProvider {...form}>
      <form id={id} onSubmit={send} noValidate>
        {children}
        <FormActions error={failure}>
          {props.actions}
          {props.onCancel && (
            <Button variant="outlined" onClick={props.onCancel} disabled={isSaving}>
              {t('button.cancel', 'Cancel')}
            </Button>
          )}
          <Button
            type="submit"
            form={id}
            variant="contained"
            loading={isSaving}
            disabled={props.isDisabled}
          >
            {props.saveLabel ?? t('button.save', 'Save')}
          </Button>
        </FormActions>
      </form>
    </FormProvider>
  )
}
