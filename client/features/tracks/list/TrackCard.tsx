import RouteIcon from '@mui/icons-material/Route'
import { Box } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { CardRow } from '@/client/ui/CardRow'
import { MobileCard } from '@/client/ui/MobileCard'
import { StatGrid } from '@/client/ui/StatGrid'
import { StatItem } from '@/client/ui/StatItem'
import type { Track } from '@/contract/tracks'
import { useTrackLength } from './trackColumns'

type Props = { track: Track; actions: ReactNode }

export function TrackCard({ track, actions }: Props) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const lengthOf = useTrackLength()
  const { id, name, location, country, layout } = track

  return (
    <MobileCard
      title={name}
      subtitle={location && [location.trim(), country].filter(Boolean).join(', ')}
      onClick={() => void navigate(`/tracks/${id}`)}
      actions={actions}
    >
      <StatGrid columns={2}>
        <StatItem value={lengthOf(track)} label={t('list.header.length', 'Length')} />
        <StatItem value={country || '-'} label={t('list.header.country', 'Country')} />
      </StatGrid>
      {layout && (
        <Box sx={{ mt: 1 }}>
          <CardRow
            icon={<RouteIcon fontSize="small" />}
            label={t('list.layout', 'Layout')}
            value={layout}
          />
        </Box>
      )}
    </MobileCard>
  )
}
