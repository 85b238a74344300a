import { Alert } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { momentOf, momentText } from '@/client/ui/formats/calendarDay'
import { DateField } from '@/client/ui/dates/DateField'
import { enduranceRaceService } from '../enduranceRaceService'
import { ActionDialog } from '@/client/ui/dialogs/ActionDialog'

type Props = {
  raceId: string
  /** Set for a race in progress, to correct its start time. */
  startedAt?: string | null
  open: boolean
  onClose: () => void
}

export function StartRaceDialog({ raceId, startedAt, ...dialog }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  const [time, setTime] = useState(momentText(startedAt))
  const field = (
    <DateField
      label={t('raceControl.actualStartTime', 'Actual Start Time')}
      value={time}
      onChange={setTime}
      withTime
      required
    />
  )
  const isReady = !Number.isNaN(Date.parse(time))
  if (startedAt)
    return (
      <ActionDialog
        {...dialog}
        title={t('raceControl.actualStartTime', 'Actual Start Time')}
        intro={t(
          'raceControl.correctStartDescription',
          'The time of the race counts from here. A rider who left with the start still does.',
        )}
        action={t('common:save', 'Save')}
        isReady={isReady && time !== momentText(startedAt)}
        act={() =>
          enduranceRaceService.startRace(raceId, {
            actualStartTime: momentOf(time),
            was: { actualStartTime: startedAt },
          })
        }
        failed={t('errors.correctStartFailed', 'Failed to change the start')}
        onDone={dialog.onClose}
      >
        {field}
      </ActionDialog>
    )
  return (
    <ActionDialog
      {...dialog}
      title={t('raceControl.startRaceTitle', 'Start Race')}
      intro={t(
        'raceControl.startRaceDescription',
        'Enter the actual race start time. This will begin live tracking.',
      )}
      action={t('raceControl.startRace', 'Start Race')}
      isReady={isReady}
      act={() => enduranceRaceService.startRace(raceId, { actualStartTime: momentOf(time) })}
      failed={t('errors.startRaceFailed', 'Failed to start race')}
      onDone={() => void navigate(`/endurance-races/${raceId}/live`)}
    >
      {field}
      <Alert severity="info">
        {t(
          'raceControl.startRaceNote',
          'Once started, you can track stints and pit stops in real-time on the Live page.',
        )}
      </Alert>
    </ActionDialog>
  )
}
