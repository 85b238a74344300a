/*
 * Shows a rider's name in a race, or "Unknown" if it is empty, and marks the main rider with a
 * chip.
 */
import { Chip, Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SprintRaceRider } from '@/contract/sprintRaces'

export function RiderName({ row }: { row: SprintRaceRider }) {
  const { t } = useTranslation('common')
  return (
    <Stack component="span" direction="row" sx={{ alignItems: 'center', gap: 1 }}>
      {row.rider.name || t('unknown', 'Unknown')}
      {row.isMainRider && <Chip color="primary" label={t('main', 'Main')} />}
    </Stack>
  )
}
