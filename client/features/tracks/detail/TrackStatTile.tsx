/*
 * Wraps StatTile and turns an optional trend into an arrow and a colour for the note below the
 * value.
 */
import TrendingDown from '@mui/icons-material/TrendingDown'
import TrendingUp from '@mui/icons-material/TrendingUp'
import type { ReactNode } from 'react'
import { StatTile } from '@/client/ui/figures/StatTile'

const trends = {
  up: { Icon: TrendingUp, color: 'success.main' },
  down: { Icon: TrendingDown, color: 'error.main' },
}

type Props = {
  label: string
  value: ReactNode
  subtitle?: string
  /** Colours the subtitle as better or worse. */
  trend?: keyof typeof trends
}

export function TrackStatTile({ label, value, subtitle, trend }: Props) {
  // Without a trend there is no icon and the note has the muted text colour.
  const { Icon, color } = trend ? trends[trend] : { Icon: undefined, color: 'text.secondary' }
  // Without a subtitle there is no note, so a trend given alone shows no arrow.
  const note = subtitle && (
    <>
      {Icon && <Icon sx={{ fontSize: 16, mr: 0.5, verticalAlign: 'text-bottom' }} />}
      {subtitle}
    </>
  )
  return <StatTile label={label} value={value} note={note} noteColor={color} />
}
