import AcUnit from '@mui/icons-material/AcUnit'
import Grain from '@mui/icons-material/Grain'
import WaterDrop from '@mui/icons-material/WaterDrop'
import WbSunny from '@mui/icons-material/WbSunny'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { HourlyTrackCondition } from '@/contract/weather'
import { surfaceOf } from './trackHours'

/** Bright enough for the dark disc under them, which the sun does not wash out. */
const signs = {
  iceRisk: [AcUnit, '#ff4d63'],
  flooded: [WaterDrop, '#1976d2'],
  very_wet: [WaterDrop, '#1976d2'],
  wet: [WaterDrop, '#42a5f5'],
  damp: [Grain, '#757575'],
  dry: [WbSunny, '#ffc107'],
} as const

export function SurfaceIcon({ hour }: { hour: HourlyTrackCondition }) {
  const { t } = useTranslation('weather')
  const surface = surfaceOf(hour)
  const [Icon, color] = signs[surface]
  return (
    <Box sx={disc}>
      <Icon titleAccess={t(`trackCondition.${surface}`)} sx={{ fontSize: 22, color }} />
    </Box>
  )
}

const disc = {
  display: 'grid',
  placeItems: 'center',
  width: 36,
  height: 36,
  my: 0.75,
  borderRadius: '50%',
  backgroundColor: 'var(--navy-950)',
}
