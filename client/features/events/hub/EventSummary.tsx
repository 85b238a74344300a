/*
 * Shows an event's statistics in a titled panel. The query for the event's id goes through Loaded,
 * which hands the result to the render function; the function from useEventFigures then turns it
 * into labelled values for a grid of four columns. An event with a session count of 0 gets a
 * sentence in place of a row of figures.
 */
import { Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { useEventStats } from '../eventService'
import { useEventFigures } from './useEventFigures'

export function EventSummary({ eventId }: { eventId: string }) {
  const { t } = useTranslation('events')
  const figuresOf = useEventFigures()
  return (
    <Panel title={t('eventHub.summary.title', 'Event Summary')}>
      <Loaded reads={useEventStats(eventId)} skeleton={<Skeleton variant="rounded" height={40} />}>
        {(stats) =>
          stats.sessionCount > 0 ? (
            <StatGrid columns={4}>
              {figuresOf(stats).map((figure) => (
                <StatItem key={figure.label} {...figure} />
              ))}
            </StatGrid>
          ) : (
            <Typography color="textSecondary">
              {t('eventHub.summary.noSessions', 'No sessions recorded for this event yet.')}
            </Typography>
          )
        }
      </Loaded>
    </Panel>
  )
}
