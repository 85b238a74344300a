import RouteIcon from '@mui/icons-material/Route'
import { Box } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { CardRow } from '@/client/ui/CardRow'
import { MobileCard } from '@/client/ui/MobileCard'
import { StatGrid } from '@/client/ui/StatGrid'
import { StatItem } from '@/client/ui/StatItem'
import type { Track } from '@/contract/tracks'
import { TrackActions } from './TrackActions'
import { useTrackLength } from './trackColumns'
import type { Deletion } from './useDeletion'

type Props = { track: Track; deletion: Deletion }

export function TrackCard({ track, deletion }: Props) {
  const { t } = useTranslation('tracks')
  const navigate = useNavigate()
  const lengthOf = useTrackLength()
  const { id, name, location, country, layout } = track

  return (
    <MobileCard
      title={name}
      subtitle={location && [location.trim(), country].filter(Boolean).join(', ')}
      onClick={() => void navigate(`/tracks/${id}`)}
      actions={
        <TrackActions
          track={track}
          deletion={deletion}
          names={{
            view: t('common:label.viewDetails', 'View Details'),
            edit: t('common:label.edit', 'Edit'),
            delete: t('common:button.delete', 'Delete'),
          }}
        />
      }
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
