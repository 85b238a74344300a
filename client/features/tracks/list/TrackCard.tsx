/*
 * Shows a track as a card that links to its page, with the layout as an extra row if there is one.
 * The buttons come ready-made from the caller.
 */
import RouteIcon from '@mui/icons-material/Route'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { CardRow } from '@/client/ui/tables/CardRow'
import { countryName } from '@/client/ui/formats/countryName'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import type { Track } from '@/contract/tracks'
import { useTrackLength } from './trackColumns'

type Props = { track: Track; actions: ReactNode }

export function TrackCard({ track, actions }: Props) {
  const { t, i18n } = useTranslation('tracks')
  const lengthOf = useTrackLength()
  const { id, name, location, country, layout } = track
  // Blank entries are filtered out before joining, so a missing one leaves no stray dot. Trimming
  // makes a location of mere spaces count as blank.
  const facts = [location.trim(), countryName(country, i18n.language), lengthOf(track)]

  return (
    <MobileCard
      title={name}
      subtitle={facts.filter(Boolean).join(' · ')}
      to={`/tracks/${id}`}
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
