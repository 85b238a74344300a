import BarChart from '@mui/icons-material/BarChart'
import InfoOutlined from '@mui/icons-material/InfoOutlined'
import Timer from '@mui/icons-material/TimerOutlined'
import { Alert, Tab, Tabs } from '@mui/material'
import { lazy, Suspense, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useParams } from 'react-router'
import { useTrackSessions } from '@/client/features/sessions/sessionService'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { useIsPhone } from '@/client/ui/screenClass'
import type { Track } from '@/contract/tracks'
import { useTrack } from '../trackService'
import { TrackHeader } from './TrackHeader'
import { TrackInfoTab } from './TrackInfoTab'
import { TrackSessionsTab } from './TrackSessionsTab'

/** Charts are heavy; most visits are for the notes. */
const TrackAnalyticsTab = lazy(() => import('./TrackAnalyticsTab'))

export default function TrackDetail() {
  const { t } = useTranslation('tracks')
  const { id } = useParams()
  const { data: track, isLoading, error, refetch } = useTrack(id)

  if (track) return <Detail key={track.id} track={track} />
  if (isLoading) return <LoadingState />
  if (error) {
    const text = t('list.error.load', 'Failed to load tracks: {{error}}', { error: error.message })
    return <ErrorAlert error={text} onRetry={refetch} />
  }
  return (
    <>
      <PageHeader title={t('detail.title', 'Track Details')} />
      <Alert severity="warning">{t('notFound', 'Track not found.')}</Alert>
    </>
  )
}

function Detail({ track }: { track: Track }) {
  const { t } = useTranslation('tracks')
  const isPhone = useIsPhone()
  const { state } = useLocation()
  const [tab, setTab] = useState<number>(state?.tab ?? 0) // whoever leads here may name one
  const sessions = useTrackSessions(track.id)
  const list = sessions.data ?? []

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
      <ErrorAlert error={sessions.error} onRetry={sessions.refetch} sx={{ mb: 2 }} />
      {tab === 0 && <TrackInfoTab track={track} sessions={list} />}
      {tab === 1 && (
        <TrackSessionsTab trackId={track.id} sessions={list} isLoading={sessions.isPending} />
      )}
      {tab === 2 && (
        <Suspense fallback={<LoadingState fullHeight={false} />}>
          <TrackAnalyticsTab track={track} sessions={list} isLoading={sessions.isPending} />
        </Suspense>
      )}
    </>
  )
}
