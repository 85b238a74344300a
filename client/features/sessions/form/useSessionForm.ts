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
 * Sends only the user's changes to the laps, as somebody else may be editing others. Exception: a
 * session that this form has just created, but whose reply was lost; then all laps are replaced.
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
  /** The session to edit, freshly loaded; undefined for a new one. */
  session?: SessionRecord
  fields: SessionFields
  reader: Reader
  /** The event that a new session belongs to. */
  eventId?: string
  onSaved: () => void
}

/** State and saving of a session, for the form and the wizard. */
export function useSessionForm({
  session,
  fields,
  eventId,
  onSaved,
  ...opening
}: SessionFormOptions) {
  const { t } = useTranslation('sessions')
  const [reader] = useState(opening.reader) // a change of the units must not reinterpret typed numbers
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
