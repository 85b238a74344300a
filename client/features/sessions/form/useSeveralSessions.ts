import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { useFailureText } from '@/client/ui/loading/failureText'
import type { NewSession } from '@/contract/sessions'
import { sessionService } from '../sessionService'
import { numbersOf } from './ridersInFile'
import { onlyWanted, sessionOutOf } from './severalSessions'
import type { SessionForm } from './useSessionForm'
import type { Detected, TimingFileReading } from './useTimingFile'

type Plan = { draft: NewSession; detected: Detected }

/**
 * One after the other, because sessions with the same date are listed in the order of creation.
 * Failed ones stay in the list, so that a retry does not duplicate the others.
 */
async function createAll({ draft, detected }: Plan) {
  const left = []
  let failure: unknown
  for (const session of detected.sessions) {
    try {
      await sessionService.create(sessionOutOf(draft, session, detected.total))
    } catch (error) {
      failure ??= error
      left.push(session)
    }
  }
  return { left, failure }
}

type Options = {
  form: SessionForm
  file: TimingFileReading
  onSaved: () => void
  /** Called if the common form values are invalid. */
  onFault?: () => void
}

/** Creates a session for each part of a timing file, with the common values of the form. */
export function useSeveralSessions({ form, file, onSaved, onFault }: Options) {
  const { t } = useTranslation('sessions')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const once = useSingleFlight()
  const [putOff, setPutOff] = useState('')
  const [error, setError] = useState('')
  const { mutateAsync, isPending } = useMutation({ mutationFn: createAll })
  const { detected, setDetected, forget } = file

  async function create() {
    if (!detected) return
    if (!(await form.trigger(undefined, { shouldFocus: true }))) {
      const text = t('form.validation.requiredFieldsMissing', 'Please select a track and a setup.')
      const { trackId, setupId } = form.getValues()
      if (!trackId || !setupId) enqueueSnackbar(text, { variant: 'error' })
      setPutOff(detected.id)
      return onFault?.()
    }
    const chosen = onlyWanted(detected)
    const { left, failure } = await mutateAsync({
      draft: form.draftOf(form.getValues()),
      detected: chosen,
    })
    const stored = detected.stored + chosen.sessions.length - left.length
    if (left.length) {
      setDetected({ ...chosen, sessions: left, wanted: numbersOf(left), stored })
      return setError(textOf(failure, t('form.csv.multiSessionError', 'Failed to create sessions')))
    }
    const text = t('form.csv.multiSessionSuccess', 'Successfully created {{count}} sessions', {
      count: stored,
    })
    enqueueSnackbar(text, { variant: 'success' })
    onSaved()
  }

  function choose(sessionNumber: number, isWanted: boolean) {
    if (!detected) return
    const others = detected.wanted.filter((number) => number !== sessionNumber)
    setDetected({ ...detected, wanted: isWanted ? [...others, sessionNumber] : others })
  }
  function cancel() {
    setError('')
    forget()
  }

  const isPutOff = detected?.id === putOff
  return {
    isOpen: !!detected && !isPutOff,
    /** The dialog was closed to correct the form first; the sessions are kept. */
    isPutOff,
    resume: () => setPutOff(''),
    error,
    isSaving: isPending,
    choose,
    create: () => once(create),
    cancel,
  }
}

export type SeveralSessions = ReturnType<typeof useSeveralSessions>
