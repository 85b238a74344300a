/*
 * Lets a user correct the start and the duration of a race in one dialog. Both fields hold text
 * while being edited; each render reads them again and collects in `changes` only what differs
 * from the race. Saving sends those changes together with the values they replace, and is possible
 * only when there is at least one.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DateField } from '@/client/ui/dates/DateField'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'
import { isoDateTime, dateTimeText } from '@/client/ui/formats/calendarDay'
import { TextField } from '@/client/ui/forms/TextField'
import type { EnduranceRace } from '@/contract/enduranceRaces'
import { enduranceRaceService } from '../enduranceRaceService'
import { formatPitTime, parsePitTime } from '../pitTimeFormat'
import { replacedBy } from './entry'

/** Minutes of "4:30", and of "4" hours. */
const readHours = (text: string) => parsePitTime(/^\s*\d+\s*$/.test(text) ? `${text}:00` : text)

type Props = {
  /** As it stood when the dialog was opened. */
  race: EnduranceRace
  onClose: () => void
}

/** When a race that runs was started, and how long it takes: both may turn out otherwise. */
export function RaceTimesDialog({ race, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { actualStartTime, raceDurationMinutes } = race
  // The initial values under the same names as in `changes`, which `replacedBy` needs to pick the
  // old ones. A missing start becomes an empty text, as the member must be present to be reported.
  const shown = { actualStartTime: actualStartTime ?? '', raceDurationMinutes }
  // State takes its initial value once, so an update of the race while the dialog is open does not
  // overwrite what was typed.
  const [start, setStart] = useState(dateTimeText(actualStartTime))
  const [duration, setDuration] = useState(formatPitTime(raceDurationMinutes))
  const minutes = readHours(duration)
  // Both fields must be readable before either change counts, so a valid new start is not sent
  // alongside a broken duration. A duration of 0 is refused too.
  const isRead = !Number.isNaN(Date.parse(start)) && !!minutes
  // The start is compared in the form the field displays, so opening the dialog alone is no
  // change. If a race of 240 minutes gets "4:30", this holds only `raceDurationMinutes: 270`, and
  // `was` holds 240.
  const changes = {
    ...(isRead &&
      start !== dateTimeText(actualStartTime) && { actualStartTime: isoDateTime(start) }),
    ...(isRead && minutes !== raceDurationMinutes && { raceDurationMinutes: minutes }),
  }
  return (
    <ActionDialog
      open
      onClose={onClose}
      title={t('raceControl.actualStartTime', 'Actual Start Time')}
      intro={t(
        'raceControl.correctStartDescription',
        'The time of the race counts from here. A rider who left with the start still does.',
      )}
      action={t('common:save', 'Save')}
      isReady={Object.keys(changes).length > 0}
      act={() =>
        enduranceRaceService.startRace(race.id, { ...changes, was: replacedBy(changes, shown) })
      }
      failed={t('errors.correctStartFailed', 'Failed to change the start')}
      onDone={onClose}
    >
      <DateField
        label={t('raceControl.actualStartTime', 'Actual Start Time')}
        value={start}
        onChange={setStart}
        withTime
        required
      />
      <TextField
        label={`${t('live.duration', 'Duration')} (${t('live.hoursAndMinutes', 'h:min')})`}
        helperText={t(
          'raceControl.durationHelp',
          'Change it when the race is cut short or goes on for longer',
        )}
        value={duration}
        onChange={({ target }) => setDuration(target.value)}
        error={minutes ? undefined : t('validation.time', 'Enter a time')}
        required
      />
    </ActionDialog>
  )
}
