/*
 * Loads a track by the id in the address and shows it in three tabs, with a button to delete it
 * for those who may edit it. TrackDetail deals with loading, failure and a missing track; Detail
 * mounts once there is a track. The sessions are read once in Detail and shared by the tabs, so
 * changing tabs doesn't need another source.
 */
import BarChart from '@mui/icons-material/BarChart'
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Timer from '@mui/icons-material/TimerOutlined'
import { Alert, Tab, Tabs } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { useNavigate, useParams } from 'react-router'
import { useTrackSessions } from '@/client/features/sessions/sessionService'
import { DeleteRecordButton } from '@/client/ui/screen/DeleteRecordButton'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { Screen } from '@/client/ui/screen/Screen'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { useTab } from '@/client/ui/screen/useTab'
import type { Track } from '@/contract/tracks'
import { useTrack } from '../trackService'
import { useTrackDeletion } from '../useTrackDeletion'
import { mayEditTrack, TrackHeader } from './TrackHeader'
import { TrackInfoTab } from './TrackInfoTab'
import { TrackSessionsTab } from './TrackSessionsTab'

/** Lazy-loaded, because the chart library is large, and most visits are for the notes. */
const TrackAnalyticsTab = lazyComponent(() => import('./TrackAnalyticsTab'))

export default function TrackDetail() {
  const { t } = useTranslation('tracks')
  const { id } = useParams()
  const track = useTrack(id)
  // Data comes first, whatever else the read reports. The key remounts Detail when the id changes,
  // so component state of one track, such as a chosen filter, isn't carried over to the next.
  if (track.data) return <Detail key={track.data.id} track={track.data} />
  // Reached only without data, so Screen is here for its loading, failure and not-found views, and
  // the child has nothing to render.
  return (
    <Screen
      title={t('detail.title', 'Track Details')}
      reads={track}
      failure={t('list.loadFailed', 'Failed to load tracks')}
      notFound={t('notFound', 'Track not found.')}
    >
      {() => null}
    </Screen>
  )
}

function Detail({ track }: { track: Track }) {
  const { t } = useTranslation('tracks')
  const isPhone = useIsPhone()
  // The number is the position of a Tab below: 0 is info, 1 sessions, 2 analytics. Tabs without a
  // value get their index, so moving one means changing the comparisons too.
  const [tab, setTab] = useTab<number>(0)
  // The info tab receives the read itself and can render before the sessions arrive. The other two
  // are wrapped in Loaded and get the finished list.
  const sessions = useTrackSessions(track.id)
  const navigate = useNavigate()
  // Made here and used in two places: the button asks with the track, and the question is rendered
  // at the end, outside the tabs. The callback leads to the list, as the page of a deleted track
  // has nothing left to show.
  const deletion = useTrackDeletion(() => void navigate('/tracks'))

  return (
    <>
      <TrackHeader track={track} />
      {track.isArchived && (
        <Alert severity="info" sx={{ mb: 2 }}>
          {t('archivedInfo', 'This track is archived.')}
        </Alert>
      )}
      <Tabs
        value={tab}
        onChange={(_event, next: number) => setTab(next)}
        variant={isPhone ? 'fullWidth' : 'standard'}
        aria-label={t('detail.title', 'Track Details')}
        sx={{ mb: 2 }}
      >
        <Tab icon={<InfoOutlined />} iconPosition="start" label={t('detail.tabs.info', 'Info')} />
        <Tab icon={<Timer />} iconPosition="start" label={t('detail.tabs.sessions', 'Sessions')} />
        <Tab
          icon={<BarChart />}
          iconPosition="start"
          label={t('detail.tabs.analytics', 'Analytics')}
        />
      </Tabs>
      {tab === 0 ? (
        <TrackInfoTab track={track} reads={sessions} />
      ) : (
        <Loaded reads={sessions} skeleton={<LoadingState fullHeight={false} />}>
          {(list) =>
            tab === 1 ? (
              <TrackSessionsTab trackId={track.id} sessions={list} />
            ) : (
              <TrackAnalyticsTab track={track} sessions={list} />
            )
          }
        </Loaded>
      )}
      {mayEditTrack(track) && (
        <DeleteRecordButton onClick={() => deletion.ask(track)}>
          {t('common:delete', 'Delete')}
        </DeleteRecordButton>
      )}
      {deletion.question}
    </>
  )
}
