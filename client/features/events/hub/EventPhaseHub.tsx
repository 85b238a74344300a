/*
 * Shows the panels for one phase of an event, with tabs to look back at earlier phases.
 * `EventPhaseHub` holds the chosen tab and limits it to the phase the event has reached;
 * `PhasePanels` picks the panels for the tab shown, and `Columns` lays them out.
 */
import ChecklistRtl from '@mui/icons-material/ChecklistRtl'
import RateReview from '@mui/icons-material/RateReviewOutlined'
import SportsScore from '@mui/icons-material/SportsScore'
import { Box, Stack, Tab, Tabs } from '@mui/material'
import { Children, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { leave } from '@/client/ui/forms/unsavedChanges'
import { Panel } from '@/client/ui/screen/Panel'
import type { Event, EventPhase } from '@/contract/events'
import { EventAiCoachPanel } from '../coach/EventAiCoachPanel'
import { EventEquipmentPlanner } from '../equipment/EventEquipmentPlanner'
import { EventNotesPanel } from '../notes/EventNotesPanel'
import { EventChecklistPanel } from '../packing/EventChecklistPanel'
import { EventSessionsPanel } from '../sessions/EventSessionsPanel'
import { AddSessionButton } from './AddSessionButton'
import { EventSummary } from './EventSummary'

/**
 * In the hub, `phase` is the one the event is in; in `PhasePanels` it is the tab being shown,
 * which may be an earlier one.
 */
type Props = { event: Event; phase: EventPhase }

/** Tabs for before, during and after the event. Tabs of later phases are disabled. */
export function EventPhaseHub({ event, phase }: Props) {
  const { t } = useTranslation('events')
  // The phase is only the initial value: if it moves on while the hub is mounted, the tab stays
  // where it was.
  const [chosen, setShown] = useState(phase)
  const title = t('eventHub.title', 'Event Hub')
  // The order carries meaning: positions are compared to decide which phases are still to come.
  const tabs: [EventPhase, string, typeof SportsScore][] = [
    ['preparation', t('eventHub.phases.preparation', 'Preparation'), ChecklistRtl],
    ['active', t('eventHub.phases.active', 'Active'), SportsScore],
    ['completed', t('eventHub.phases.debrief', 'Debrief'), RateReview],
  ]
  const placeOf = (wanted: EventPhase) => tabs.findIndex(([name]) => name === wanted)
  const current = placeOf(phase)
  // For example, with "completed" chosen (2) and the event moved back to "active" (1), the active
  // tab is shown. The choice is limited during rendering, so no render shows a tab that is
  // disabled.
  const shown = placeOf(chosen) > current ? phase : chosen // the dates of the event were changed since the tab was selected
  // A tab change is handed to `leave` as a callback instead of being applied directly, because the
  // panels may hold unsaved input. The key on `PhasePanels` mounts them anew for each tab, so no
  // local state carries over from one phase to another.
  return (
    <Stack component="section" className="event-phase-hub" sx={{ gap: 1.5 }}>
      <Panel title={title} sx={{ pb: 0 }}>
        <Tabs
          value={shown}
          onChange={(_event, next: EventPhase) => leave(() => setShown(next))}
          variant="fullWidth"
          aria-label={title}
          sx={tabRow}
        >
          {tabs.map(([name, label, Icon], index) => (
            <Tab
              key={name}
              value={name}
              label={label}
              icon={<Icon fontSize="small" />}
              disabled={index > current}
            />
          ))}
        </Tabs>
      </Panel>
      <PhasePanels key={shown} event={event} phase={shown} />
    </Stack>
  )
}

/** Extends to the edges of the panel. */
const tabRow = {
  mx: { xs: -2, sm: -2.5 },
  borderTop: 1,
  borderColor: 'divider',
  // long German words need a smaller font
  '& .MuiTab-root': { minHeight: 60, px: 0, fontSize: { xs: '0.8125rem', sm: '0.875rem' } },
  '& .Mui-selected': { bgcolor: 'var(--navy-50)' },
}

/** On wide screens the checklist, usually the longest panel, has a column of its own. */
function PhasePanels({ event, phase }: Props) {
  const eventId = event.id
  if (phase === 'preparation')
    return (
      <Columns
        checklist={<EventChecklistPanel eventId={eventId} phase={phase} />}
        equipment={<EventEquipmentPlanner event={event} />}
      >
        <EventAiCoachPanel event={event} phase={phase} />
        <EventNotesPanel eventId={eventId} phase={phase} />
      </Columns>
    )
  // From here on the phase is active or completed. Both share one layout and differ in the top
  // element, the checklist category and the equipment mode.
  const isActive = phase === 'active'
  return (
    <>
      {isActive ? (
        <Box sx={{ display: 'grid', justifyContent: { sm: 'start' } }}>
          <AddSessionButton eventId={eventId} variant="outlined" />
        </Box>
      ) : (
        <EventSummary eventId={eventId} />
      )}
      <Columns
        checklist={
          <EventChecklistPanel
            eventId={eventId}
            phase={phase}
            category={isActive ? 'at_track' : 'post_event'}
          />
        }
        equipment={<EventEquipmentPlanner event={event} mode={isActive ? 'active' : 'review'} />}
      >
        <EventAiCoachPanel event={event} phase={phase} />
      </Columns>
      <Box sx={columns}>
        <EventSessionsPanel event={event} />
        <EventNotesPanel eventId={eventId} phase={phase} />
      </Box>
    </>
  )
}

/**
 * `children` are the panels placed below the equipment; each direct child takes a row of its own.
 */
type ColumnProps = { equipment: ReactNode; checklist: ReactNode; children: ReactNode }

function Columns({ equipment, checklist, children }: ColumnProps) {
  // One row for the equipment plus one for each child. Preparation has two children, so three
  // rows: two of automatic height and a last one of `1fr`, with the checklist spanning all three.
  // `Children.count` also counts null and false, and takes a fragment as one, so a conditional or
  // grouped child would change the number of rows.
  const rows = 1 + Children.count(children)
  // Narrow screens have one column and follow the order of the elements: equipment, checklist,
  // then the rest. The explicit column and rows of the checklist apply only from `lg` up.
  return (
    <Box sx={[columns, { gridTemplateRows: { lg: `repeat(${rows - 1}, auto) 1fr` } }]}>
      {equipment}
      <Box sx={{ gridColumn: { lg: 2 }, gridRow: { lg: `1 / span ${rows}` } }}>{checklist}</Box>
      {children}
    </Box>
  )
}

/** The last row takes up the extra height of the checklist. */
const columns = {
  display: 'grid',
  alignItems: 'start',
  gap: { xs: 1.5, sm: 2 },
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', lg: 'repeat(2, minmax(0, 1fr))' },
}
