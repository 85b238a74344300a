import { zodResolver } from '@hookform/resolvers/zod'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { type FieldValues, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { z } from 'zod'
import { Refused } from '@/client/api/call'
import { idempotentCreator } from './idempotentCreator'
import { useFailureText } from '../loading/failureText'
import { useSingleFlight } from './useSingleFlight'
import { storeFormAndAddress, useStoreWhileHidden, useStoredForm } from './storedForm'
import { useDirtyCheck, useUnsavedChanges } from './unsavedChanges'
import { type Update, partialUpdater } from './partialUpdater'
import { useRevalidation } from './useRevalidation'

type Stored = { id: string }

const refuse = () => Promise.reject(new Error('This form only changes records'))

type Options<Fields extends FieldValues, Draft extends object, Reply> = {
  schema: z.ZodType<Fields, Fields>
  /** The record to edit, freshly loaded. If undefined, a new record is created. */
  record?: Stored
  /** The initial values. */
  fields: Fields
  /** Values that replace the initial ones but count as unsaved changes. */
  typed?: Partial<Fields>
  toDraft: (fields: Fields) => Draft
  service: {
    /** Not needed by forms that only edit records. */
    create?: (draft: Draft) => Promise<Reply>
    update: Update<Draft, Reply>
  }
  /** Notices: "Tire saved", "Failed to save tire". */
  saved?: string | ((draft: Draft) => string)
  failed?: string
  /** `reply` is undefined if nothing was changed, so that no request was sent. */
  onSaved?: (reply?: Reply) => void
}

/**
 * A form that creates or edits a record. It sends only changed fields, prevents double submits and shows a
 * notice. Render it with `RecordForm`, in a component whose `key` changes with the record.
 */
export function useRecordForm<Fields extends FieldValues, Draft extends object, Reply>({
  record,
  fields,
  toDraft,
  service,
  ...options
}: Options<Fields, Draft, Reply>) {
  const { t } = useTranslation('common')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [stored] = useState(() => record && partialUpdater(record.id, toDraft(fields)))
  const [create] = useState(() => idempotentCreator<Draft, Reply>())
  const once = useSingleFlight()
  const restored = useStoredForm(fields, record?.id)
  const form = useForm<Fields, unknown, Fields>({
    resolver: zodResolver(options.schema),
    // react-hook-form expects `DefaultValues<Fields>`, which TypeScript can't infer for a generic type
    defaultValues: { ...fields, ...options.typed, ...restored?.fields } as never,
  })
  useRevalidation(form)
  const { isChanged, markSaved, markUnsaved } = useDirtyCheck(form, !!restored)
  const { mutateAsync, isPending, error } = useMutation({
    mutationFn: (draft: Draft) =>
      stored ? stored.send(service.update, draft) : create({ create: refuse, ...service }, draft),
    onError: (failure) => failure instanceof Refused || markUnsaved(),
    meta: { isEntry: true },
  })
  useUnsavedChanges(isChanged, isPending, () =>
    storeFormAndAddress({ fields: form.getValues() }, record?.id),
  )
  const removeStored = useStoreWhileHidden(isChanged, form.getValues, record?.id)

  async function save(typed: Fields) {
    const draft = toDraft(typed)
    const isSame = stored && !stored.isChanged(draft)
    const reply = isSame ? undefined : await mutateAsync(draft)
    markSaved()
    removeStored()
    if (isSame) return options.onSaved?.()
    const { saved } = options
    if (saved)
      enqueueSnackbar(typeof saved === 'string' ? saved : saved(draft), { variant: 'success' })
    options.onSaved?.(reply)
  }

  const submit = () =>
    once(form.handleSubmit(save)).catch(() => {
      // the form shows `error`
    })

  const what = options.failed ?? t('message.saveFailed', 'Saving failed')
  return {
    ...form,
    /** For custom submit buttons. */
    submit,
    isSaving: isPending,
    failure: error && textOf(error, what),
    isChanged,
    isNew: !record,
    /** Set after a detour to create a missing record: the field that needs it. */
    detourField: restored?.detourField,
  }
}
