/*
 * Shows the track of an event in two variants within one panel. A mechanic gets location and
 * country, each only if known. The rider gets personal figures, which OwnRows loads separately,
 * and the links built by Ways. If the event has no track, the name is replaced by a text and the
 * links are left out.
 */
import { Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { CardRow } from '@/client/ui/tables/CardRow'
import { countryName } from '@/client/ui/formats/countryName'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Event, EventTrack } from '@/contract/events'
import { useEventTrackStats } from '../eventService'

type Props = { event: Event; isForMechanic: boolean }

/** Location of the track; for the rider also personal statistics and links. */
export function TrackPanel({ event, isForMechanic }: Props) {
  const { t, i18n } = useTranslation('events')
  const { track } = event
  return (
    <Panel title={t('detailPage.trackInfo', 'Track Information')}>
      <CardRow
        label={t('detailPage.labelTrack', 'Track:')}
        value={track?.name ?? t('common:value.notAvailable', 'Not available')}
      />
      {isForMechanic && track?.location && (
        <CardRow label={t('tracks:list.header.location', 'Location')} value={track.location} />
      )}
      {isForMechanic && track?.country && (
        <CardRow
          label={t('tracks:list.header.country', 'Country')}
          value={countryName(track.country, i18n.language)}
        />
      )}
      {!isForMechanic && <OwnRows eventId={event.id} />}
      {!isForMechanic && track && <Ways track={track} />}
    </Panel>
  )
}

/**
 * With no skeleton, the name and the links are there at once and these two rows join them after
 * loading. A missing best lap is shown as dashes.
 */
function OwnRows({ eventId }: { eventId: string }) {
  const { t, i18n } = useTranslation('tracks')
  return (
    <Loaded reads={useEventTrackStats(eventId)} skeleton={null}>
      {({ personalBestAtTrack: best, totalSessionsAtTrack }) => (
        <>
          <CardRow
            label={t('bestLapTime', 'Best Lap Time')}
            value={best ? formatLapTime(best, i18n.language) : '---'}
          />
          <CardRow label={t('totalSessions', 'Total Sessions')} value={totalSessionsAtTrack} />
        </>
      )}
    </Loaded>
  )
}

function Ways({ track }: { track: EventTrack }) {
  const { t } = useTranslation('tracks')
  // Every link carries the current path, so that the target can know where the rider came from.
  const { pathname: returnTo } = useLocation()
  const home = `/tracks/${track.id}`
  // Three of the links lead to the same address, and only the state tells them apart: `tab` names
  // the tab to open, and the last link leaves it out. The addresses therefore can't serve as keys,
  // which is why the texts do.
  const ways = [
    { to: `${home}/notes`, text: t('cornerNotes.title', 'Corner Notes') },
    { to: home, state: { tab: 2 }, text: t('detail.tabs.analytics', 'Analytics') },
    { to: home, state: { tab: 1 }, text: t('detail.tabs.sessions', 'Sessions') },
    { to: home, text: t('events:detailPage.trackDetails', 'Track Details') },
  ]
  // Spreading an undefined `state` adds nothing, so a link without a tab still gets its
  // `returnTo`.
  return (
    <Box sx={pairs}>
      {ways.map(({ text, to, state }) => (
        <Button
          key={text}
          component={Link}
          variant="outlined"
          to={to}
          state={{ ...state, returnTo }}
        >
          {text}
        </Button>
      ))}
    </Box>
  )
}

const pairs = { display: 'grid', gap: 1, mt: 1, gridTemplateColumns: 'repeat(2, minmax(0, 1fr))' }
