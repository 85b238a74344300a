/*
 * Loads the checklist of an event once and feeds the header count, the progress bar, the add tools
 * and the rows from that single result. A category narrows the rows and picks the title, but the
 * progress figures and the test for an empty list use all items. Once the phase is `completed`,
 * the add tools and the delete actions are gone and ticking is what remains.
 */
import { Box, Skeleton, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import type { ChecklistCategory, EventChecklistItem, EventPhase } from '@/contract/events'
import { ProgressBar, progressOf } from '../checklist/Progress'
import { AddTools } from './AddTools'
import { ChecklistRow } from './ChecklistRow'
import { useEventChecklist } from './eventChecklistService'

type Props = {
  eventId: string
  /** After the event, items can only be ticked. */
  phase: EventPhase
  /** Shows only this category. */
  category?: ChecklistCategory
}

/** The checklist of one event. */
export function EventChecklistPanel({ eventId, phase, category }: Props) {
  const { t } = useTranslation('events')
  // The keys are the checklist categories, because the title is looked up by `category`; a panel
  // without one gets the general title.
  const titles = {
    before_event: t('eventHub.checklist.beforeEventTitle', 'Pre-Event Checklist'),
    at_track: t('eventHub.checklist.atTrackTitle', 'Pit-Stop Checklist'),
    post_event: t('eventHub.checklist.postEventTitle', 'Post-Event Checklist'),
  }
  const reads = useEventChecklist(eventId)
  // Items without a category pass the filter in every panel. With `at_track`, for example, an item
  // of that category and one without any are shown, while a `post_event` item is hidden. A panel
  // without a category shows everything, and what is added there is filed under `before_event`.
  // The skeleton is lower for a completed event, which has no add tools.
  return (
    <Panel
      title={category ? titles[category] : t('eventHub.checklist.title', 'Event Checklist')}
      action={reads.data && <Count items={reads.data} />}
    >
      <Loaded
        reads={reads}
        skeleton={<Skeleton variant="rounded" height={phase === 'completed' ? 29 : 230} />}
      >
        {(items) => (
          <>
            <Box sx={{ mb: 1.5 }}>
              <ProgressBar items={items} label={t('eventHub.checklist.progress', 'Progress')} />
            </Box>
            {phase !== 'completed' && (
              <AddTools eventId={eventId} category={category ?? 'before_event'} items={items} />
            )}
            {items
              .filter((item) => !category || !item.category || item.category === category)
              .map((item) => (
                <ChecklistRow
                  key={item.id}
                  eventId={eventId}
                  item={item}
                  canDelete={phase !== 'completed'}
                />
              ))}
            {items.length === 0 && (
              <Typography color="textSecondary" sx={{ pt: 1 }}>
                {t('eventHub.checklist.empty', 'No checklist items yet')}
              </Typography>
            )}
          </>
        )}
      </Loaded>
    </Panel>
  )
}

/** Counts all items, not only those of the category. */
function Count({ items }: { items: EventChecklistItem[] }) {
  const { t } = useTranslation('events')
  const { checked, total } = progressOf(items)
  // An empty checklist gets no count instead of "0/0".
  if (total === 0) return null
  return (
    <Typography color="textSecondary" className="num">
      {t('eventHub.checklist.progress', 'Progress')}{' '}
      <Typography component="strong" color="textPrimary" sx={{ fontWeight: 600 }}>
        {`${checked}/${total}`}
      </Typography>
    </Typography>
  )
}
