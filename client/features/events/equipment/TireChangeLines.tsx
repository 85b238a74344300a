import { Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { TireChange } from './tireChange'

/** One line for each wheel, like "Front Tire: F12 - Torvik Apex GP → F14 - Torvik Apex GP". */
export function TireChangeLines({ changes }: { changes: TireChange[] }) {
  const { t } = useTranslation('events')
  const names = {
    Front: t('eventHub.equipment.frontTire', 'Front Tire'),
    Rear: t('eventHub.equipment.rearTire', 'Rear Tire'),
  }
  return changes.map(({ wheel, from = '—', to }) => (
    <Typography key={wheel} sx={{ overflowWrap: 'anywhere' }}>
      <strong>{names[wheel]}</strong>
      {`: ${from} → ${to}`}
    </Typography>
  ))
}
