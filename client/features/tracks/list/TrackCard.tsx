import RouteIcon from '@mui/icons-material/Route'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { CardRow } from '@/client/ui/CardRow'
import { MobileCard } from '@/client/ui/MobileCard'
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
      subtitle={[location.trim(), country, lengthOf(track)].filter(Boolean).join(' · ')}
      onClick={() => void navigate(`/tracks/${id}`)}
      actions={actions}
    >
      {layout && (
        <CardRow
          icon={<RouteIcon fontSize="small" />}
          label={t('list.layout', 'Layout')}
          value={layout}
        />
      )}
    </MobileCard>
  )
}
