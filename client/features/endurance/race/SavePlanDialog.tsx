import { Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { useFailureText } from '@/client/ui/failure'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { TextField } from '@/client/ui/TextField'
import { enduranceRaceService } from '../enduranceRaceService'

type Props = { raceId: string; open: boolean; onClose: () => void }

/** What was typed stays when it is put off. */
export function SavePlanDialog({ raceId, open, onClose }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const textOf = useFailureText()
  const [name, setName] = useState('')
  const { mutate, isPending, error } = useMutation({
    mutationFn: () => enduranceRaceService.savePlan(raceId, name.trim()),
    onSuccess() {
      onClose()
      setName('')
    },
  })
  return (
    <ResponsiveDialog
      open={open}
      onClose={() => !isPending && onClose()}
      title={t('planComparison.savePlanTitle', 'Save Strategy Plan')}
      actions={
        <>
          <Button variant="outlined" onClick={onClose} disabled={isPending}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            disabled={!name.trim()}
            loading={isPending}
            onClick={() => mutate()}
          >
            {t('planComparison.save', 'Save')}
          </Button>
        </>
      }
    >
      <Stack sx={{ gap: 2 }}>
        <Typography>
          {t(
            'planComparison.savePlanDescription',
            'Save the current strategy as a plan for comparison',
          )}
        </Typography>
        <TextField
          label={t('planComparison.planName', 'Plan Name')}
          placeholder={t('planComparison.planNamePlaceholder', 'e.g., Plan A - Conservative')}
          value={name}
          onChange={({ target }) => setName(target.value)}
          // eslint-disable-next-line jsx-a11y/no-autofocus -- the dialog was opened to type it
          autoFocus
        />
        <ErrorAlert
          error={error && textOf(error, t('errors.savePlanFailed', 'Failed to save strategy plan'))}
        />
      </Stack>
    </ResponsiveDialog>
  )
}
