import { Alert, Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { momentOf } from '@/client/ui/calendarDay'
import { DateField } from '@/client/ui/dates/DateField'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { useFailureText } from '@/client/ui/failure'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { enduranceRaceService } from '../enduranceRaceService'

type Props = { raceId: string; open: boolean; onClose: () => void }

export function StartRaceDialog({ raceId, open, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  const textOf = useFailureText()
  const [time, setTime] = useState('')
  const { mutate, isPending, error } = useMutation({
    mutationFn: (actualStartTime: string) =>
      enduranceRaceService.startRace(raceId, { actualStartTime }),
    onSuccess: () => void navigate(`/endurance-races/${raceId}/live`),
  })
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => !isPending && onClose()}
      title={t('raceControl.startRaceTitle', 'Start Race')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={isPending}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            loading={isPending}
            disabled={Number.isNaN(Date.parse(time))}
            onClick={() => mutate(momentOf(time))}
          >
            {t('raceControl.startRace', 'Start Race')}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        <Typography>
          {t(
            'raceControl.startRaceDescription',
            'Enter the actual race start time. This will begin live tracking.',
          )}
        </Typography>
        <DateField
          label={t('raceControl.actualStartTime', 'Actual Start Time')}
          value={time}
          onChange={setTime}
          withTime
          required
        />
        <ErrorAlert
          error={error && textOf(error, t('errors.startRaceFailed', 'Failed to start race'))}
        />
        <Alert severity="info">
          {t(
            'raceControl.startRaceNote',
            'Once started, you can track stints and pit stops in real-time on the Live page.',
          )}
        </Alert>
      </Stack>
    </ResponsiveDialog>
  )
}
