/*
 * Draws the state of the asphalt in an hour as a coloured icon with a translated title. surfaceOf
 * picks the state, which serves as the key for both the sign and the text.
 */
import AcUnit from '@mui/icons-material/AcUnit'
import Grain from '@mui/icons-material/Grain'
import WaterDrop from '@mui/icons-material/WaterDrop'
import WbSunny from '@mui/icons-material/WbSunny'
import { useTranslation } from 'react-i18next'
import type { HourlyTrackCondition } from '@/contract/weather'
import { surfaceOf } from './trackHours'

/** Bright colours, readable in sunlight on the dark disc. */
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
  // Each state surfaceOf can return needs an entry in signs, or there is no pair to take apart.
  const [Icon, color] = signs[surface]
  return (
    <span className="surface">
      <Icon titleAccess={t(`trackCondition.${surface}`)} style={{ color }} />
    </span>
  )
}
