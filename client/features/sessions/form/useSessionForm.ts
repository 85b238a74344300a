import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useRecordForm } from '@/client/ui/useRecordForm'
import type { LapDraft, NewSession, SessionRecord } from '@/contract/sessions'
import { sessionService } from '../sessionService'
import { type Reader, type SessionFields, sessionSchema, toDraft } from './sessionFields'

type Changes = Partial<Omit<NewSession, 'importedLapTimes'>> & {
  importedLapTimes?: LapDraft[] | null
}

/** The laps of a stored session are replaced by a call of their own, and only when they were changed. */
const service = {
  create: sessionService.create,
  async update({ id, data: { importedLapTimes, ...data } }: { id: string; data: Changes }) {
    if (importedLapTimes !== undefined)
      await sessionService.replaceLapTimes({ sessionId: id, lapTimes: importedLapTimes ?? [] })
    return sessionService.update({ id, data })
  },
}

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
