import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useRecordForm } from '@/client/ui/forms/useRecordForm'
import type { LapDraft, NewSession, SessionRecord } from '@/contract/sessions'
import { sessionService } from '../sessionService'
import { lapChanges } from './lapList'
import { type Reader, type SessionFields, sessionSchema, toDraft } from './sessionFields'

type Changes = Partial<Omit<NewSession, 'importedLapTimes'>> & {
  importedLapTimes?: LapDraft[] | null
}

/**
 * Of the laps goes out what was done to them since the form opened: somebody else may correct others.
 * Only a session that this form made itself, although the answer was lost, has them replaced.
 */
const serviceFor = (session?: SessionRecord) => ({
  create: sessionService.create,
  async update({ id, data: { importedLapTimes, ...data } }: { id: string; data: Changes }) {
    if (importedLapTimes === undefined) return sessionService.update({ id, data })
    const typed = importedLapTimes ?? []
    const laps = session && lapChanges(session.lapTimes, typed)
    if (!laps) await sessionService.replaceLapTimes({ sessionId: id, lapTimes: typed })
    return sessionService.update({ id, data: { ...data, laps } })
  },
})

export type SessionFormOptions = {
  /** The session to change, read afresh; without one a new one is made. */
  session?: SessionRecord
  fields: SessionFields
  reader: Reader
  /** The event that a new session is added to. */
  eventId?: string
  onSaved: () => void
}

/** What the rider types about a session, in steps or on one page. */
export function useSessionForm({
  session,
  fields,
  eventId,
  onSaved,
  ...opening
}: SessionFormOptions) {
  const { t } = useTranslation('sessions')
  const [reader] = useState(opening.reader) // what was typed in °C stays °C
  const [service] = useState(() => serviceFor(session))
  const draftOf = (typed: SessionFields): NewSession => ({
    ...toDraft(typed, reader),
    eventId: session ? session.eventId : (eventId ?? null),
  })
  const form = useRecordForm({
    schema: sessionSchema(useMessages()),
    record: session,
    fields,
    toDraft: draftOf,
    service,
    saved: session
      ? t('form.snackbar.updateSuccess', 'Session updated successfully!')
      : t('form.snackbar.createSuccess', 'Session created successfully!'),
    failed: t('form.saveFailed', 'Failed to save the session'),
    onSaved,
  })
  return { ...form, draftOf, reader }
}

export type SessionForm = ReturnType<typeof useSessionForm>

function useMessages() {
  const { t } = useTranslation('sessions')
  return {
    track: t('form.validation.trackRequired', 'Track is required.'),
    setup: t('form.validation.setupRequired', 'Setup is required.'),
    date: t('form.validation.dateRequired', 'Date is required.'),
    type: t('form.validation.typeRequired', 'Session type is required.'),
    laps: t('form.validation.lapsPositive', 'Number of laps must be a non-negative integer.'),
    bestLap: t('form.validation.lapTimeFormat', 'Invalid format. Use MM:SS.mss or leave blank.'),
    temperature: t('form.validation.tempNumber', 'Air temperature must be a number.'),
    number: t('form.validation.number', 'Enter a number.'),
  }
}
