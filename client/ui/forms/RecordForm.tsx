import { Button } from '@mui/material'
import { type FormEvent, type ReactNode, useId } from 'react'
import { type FieldValues, FormProvider, type UseFormReturn } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormActions } from './FormActions'
import { useUnsaved } from './unsaved'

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
  /** While the form cannot be saved yet. */
  isDisabled?: boolean
  onCancel?: () => void
  /** More buttons, before the two. */
  actions?: ReactNode
}

/** The fields of a `useRecordForm`, and under them what went wrong and the buttons. */
export function RecordForm<Fields extends FieldValues>({
  form,
  children,
  ...props
}: Props<Fields>) {
  const { t } = useTranslation('common')
  const { submit, isSaving, failure, isChanged } = form
  const id = useId()
  useUnsaved(isChanged, isSaving) // here, so that a dialog around it knows that it stands there
  function send(event: FormEvent) {
    event.preventDefault()
    event.stopPropagation() // a dialog opened from another form is no part of that one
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
