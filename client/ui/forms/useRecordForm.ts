import { zodResolver } from '@hookform/resolvers/zod'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { type FieldValues, useForm } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import type { z } from 'zod'
import { Refused } from '@/client/api/call'
import { creator } from './creator'
import { useFailureText } from '../loading/failure'
import { useOnce } from './useOnce'
import { keepFormAndPlace, useHiddenForm, useLeftForm } from './leftForm'
import { useSavedFields, useUnsaved } from './unsaved'
import { type Update, updater } from './updater'
import { useRecheck } from './useRecheck'

type Stored = { id: string }

const refuse = () => Promise.reject(new Error('This form only changes records'))

type Options<Fields extends FieldValues, Draft extends object, Reply> = {
  schema: z.ZodType<Fields, Fields>
  /** The record to change, read afresh; without one a new record is made. */
  record?: Stored
  /** What the fields show first. */
  fields: Fields
  /** What somebody has typed over them already. */
  typed?: Partial<Fields>
  toDraft: (fields: Fields) => Draft
  service: {
    /** Left out by forms that only change records. */
    create?: (draft: Draft) => Promise<Reply>
    update: Update<Draft, Reply>
  }
  /** Notices: "Tire saved", "Failed to save tire". */
  saved?: string | ((draft: Draft) => string)
  failed?: string
  /** `reply` is missing when nothing was changed and so nothing sent. */
  onSaved?: (reply?: Reply) => void
}

/**
 * A record in a form: it sends what was changed, once whatever is pressed, and tells how it went.
 * Render it with `RecordForm`, under a key that changes with the record.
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
  const [stored] = useState(() => record && updater(record.id, toDraft(fields)))
  const [create] = useState(() => creator<Draft, Reply>())
  const once = useOnce()
  const left = useLeftForm(fields, record?.id)
  const form = useForm<Fields, unknown, Fields>({
    resolver: zodResolver(options.schema),
    // both are the same fields; the library's type allows for partly filled ones
    defaultValues: { ...fields, ...options.typed, ...left?.fields } as never,
  })
  useRecheck(form)
  const { isChanged, settle, doubt } = useSavedFields(form, !!left)
  const { mutateAsync, isPending, error } = useMutation({
    mutationFn: (draft: Draft) =>
      stored ? stored.send(service.update, draft) : create({ create: refuse, ...service }, draft),
    onError: (failure) => failure instanceof Refused || doubt(),
    meta: { isEntry: true },
  })
  useUnsaved(isChanged, isPending, () => keepFormAndPlace({ fields: form.getValues() }, record?.id))
  const letGo = useHiddenForm(isChanged, form.getValues, record?.id)

  async function save(typed: Fields) {
    const draft = toDraft(typed)
    const isSame = stored && !stored.isChanged(draft)
    const reply = isSame ? undefined : await mutateAsync(draft)
    settle()
    letGo()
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
    /** Sends the form by a button of one's own. */
    submit,
    isSaving: isPending,
    failure: error && textOf(error, what),
    isChanged,
    isNew: !record,
    /** The field for whose sake the form was left, when somebody comes back to it. */
    lacked: left?.lacked,
  }
}
