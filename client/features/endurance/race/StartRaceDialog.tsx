/*
 * Asks for the actual start time of a race, sends it to the race service and then opens the live
 * page of that race. The entered text is the one piece of state kept here; open and onClose pass
 * through to ActionDialog untouched, together with the request, the failure text and the follow-up
 * step.
 */
import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { isoDateTime } from '@/client/ui/formats/calendarDay'
import { DateField } from '@/client/ui/dates/DateField'
import { enduranceRaceService } from '../enduranceRaceService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'

type Props = { raceId: string; open: boolean; onClose: () => void }

export function StartRaceDialog({ raceId, ...dialog }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  // Holds the raw text of the field. While it doesn't parse as a date, Date.parse gives NaN and
  // isReady is false, so the confirm button stays disabled; isoDateTime converts the text when the
  // request is made.
  const [time, setTime] = useState('')
  return (
    <ActionDialog
      {...dialog}
      title={t('raceControl.startRaceTitle', 'Start Race')}
      intro={t(
        'raceControl.startRaceDescription',
        'Enter the actual race start time. This will begin live tracking.',
      )}
      action={t('raceControl.startRace', 'Start Race')}
      isReady={!Number.isNaN(Date.parse(time))}
      act={() => enduranceRaceService.startRace(raceId, { actualStartTime: isoDateTime(time) })}
      failed={t('errors.startRaceFailed', 'Failed to start race')}
      onDone={() => void navigate(`/endurance-races/${raceId}/live`)}
    >
      <DateField
        label={t('raceControl.actualStartTime', 'Actual Start Time')}
        value={time}
        onChange={setTime}
        withTime
        required
      />
      <Alert severity="info">
        {t(
          'raceControl.startRaceNote',
          'Once started, you can track stints and pit stops in real-time on the Live page.',
        )}
      </Alert>
    </ActionDialog>
  )
}
