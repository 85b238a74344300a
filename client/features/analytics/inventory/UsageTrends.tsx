/*
 * Compares the stock of spare parts with their use and with the events booked for the next 30
 * days. `UsageTrends` fixes the time window, reads predictions and events together and passes on
 * only the number of events. `Trends` splits the predictions into parts to restock and parts with
 * enough stock, and `Group` shows the first few of each as `TrendRow` links. The event count
 * travels down to the rows, where 0 means that no need for events is shown.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import Warning from '@mui/icons-material/Warning'
import { Alert, Box, Button, Chip, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { useEvents } from '@/client/features/events/eventService'
import { useSparePartPredictions } from '@/client/features/spareParts/sparePartsService'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { PanelRow } from '@/client/ui/screen/PanelRow'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import type { EventFilter } from '@/contract/events'
import type { RestockPrediction } from '@/contract/spareParts'
import { byNeed, rateText } from './usageRates'

/**
 * Thirty days of 24 hours in milliseconds, not a calendar month: from 31 January in a common year
 * it reaches 2 March.
 */
const monthMs = 30 * 86_400_000

/**
 * Filter for booked events of the next month. Computed once: a new date on every render would
 * change the query key each time.
 */
function nextMonth(): EventFilter {
  // Read once so that both ends of the window rest on the same instant and lie exactly 30 days
  // apart.
  const now = Date.now()
  return {
    status: 'booked',
    startDate: new Date(now).toISOString(),
    endDate: new Date(now + monthMs).toISOString(),
  }
}

/** Spare parts that the coming events will need. */
export function UsageTrends() {
  const { t } = useTranslation('spare-parts')
  // The function itself is passed, not its result, so React calls it only for the first render.
  // The window therefore stays put while the component is mounted, even past midnight.
  const [month] = useState(nextMonth)
  // The events only add detail to the predictions. If their list is missing, the count below falls
  // back to 0 and the parts are still shown.
  const events = useEvents(month)
  return (
    <Panel title={t('usageTrends.title', 'Usage Trends & Predictions')}>
      <Typography color="textSecondary" sx={{ mt: -1, mb: 2 }}>
        {t(
          'usageTrends.description',
          'Track your spare parts consumption and plan for upcoming events',
        )}
      </Typography>
      <Loaded
        reads={combineQueries(useSparePartPredictions(), optionalQuery(events))}
        failure={t('usageTrends.error', 'Failed to load usage trends')}
      >
        {([predictions, planned]) => (
          <Trends predictions={predictions} eventCount={planned?.length ?? 0} />
        )}
      </Loaded>
      <Box sx={{ mt: 2, textAlign: 'center' }}>
        <Button component={Link} to="/spare-parts" variant="outlined">
          {t('viewAllParts', 'View All Spare Parts')}
        </Button>
      </Box>
    </Panel>
  )
}

/**
 * Only the number of events is passed on, since no row needs to know which events they are.
 */
type TrendsProps = { predictions: RestockPrediction[]; eventCount: number }

/**
 * Shows the event line in every case, then either the hint about missing data or one or two
 * groups. A group without parts is left out, heading included.
 */
function Trends({ predictions, eventCount }: TrendsProps) {
  const { t } = useTranslation('spare-parts')
  // The second group gets an event count of 0 whatever the real number is, which hides the line
  // about needed units for parts that have enough stock.
  const { toRestock, sufficient } = byNeed(predictions)
  // Judged by the two groups rather than by `predictions`, so the hint appears exactly when
  // neither group is drawn.
  const isUnused = toRestock.length + sufficient.length === 0
  return (
    <>
      <Typography sx={{ mb: 2 }}>
        <strong>{t('usageTrends.upcomingEvents', 'Upcoming Events (30 days)')}:</strong>{' '}
        {eventCount > 0
          ? t('usageTrends.eventsPlanned', '{{count}} event(s) planned', { count: eventCount })
          : t('usageTrends.noEvents', 'No events planned in the next 30 days')}
      </Typography>
      {isUnused && (
        <Alert severity="info">
          {t(
            'usageTrends.noUsageData',
            'No usage data available yet. Start logging spare part usage through maintenance records to see trends.',
          )}
          <Typography variant="caption" component="div">
            {t(
              'usageTrends.minimumRequirement',
              'Predictions require at least 5 recorded sessions and 1 spare part usage record per motorcycle.',
            )}
          </Typography>
        </Alert>
      )}
      <Box sx={columns}>
        {toRestock.length > 0 && (
          <Group
            title={t('usageTrends.considerRestocking', 'Consider Restocking')}
            colour="warning"
            parts={toRestock}
            eventCount={eventCount}
          />
        )}
        {sufficient.length > 0 && (
          <Group
            title={t('usageTrends.sufficientStock', 'Sufficient Stock')}
            colour="success"
            parts={sufficient}
            eventCount={0}
          />
        )}
      </Box>
    </>
  )
}

/**
 * Limit for each group, not for both together. With 7 parts a group shows 5 rows and "+2 more
 * parts", while the chip in its heading still says 7.
 */
const shownParts = 5

/**
 * The colour does more than tint: it also selects the icon and the colour of the stock text in
 * each row.
 */
type GroupProps = {
  title: string
  colour: 'warning' | 'success'
  parts: RestockPrediction[]
  /** If above 0, each part also shows how many units these events will need. */
  eventCount: number
}

/**
 * Takes the first parts in the order given, so whoever sorts the list decides which ones are
 * visible.
 */
function Group({ title, colour, parts, eventCount }: GroupProps) {
  const { t } = useTranslation('spare-parts')
  // The capital letter matters: JSX treats a lower-case name as an HTML tag, not as a variable
  // holding a component.
  const Sign = colour === 'warning' ? Warning : CheckCircle
  return (
    <Box sx={{ minWidth: 0 }}>
      <Typography variant="h6" component="h3" sx={heading}>
        <Sign color={colour} />
        {title}
        <Chip size="small" color={colour} label={parts.length} />
      </Typography>
      {parts.slice(0, shownParts).map((part) => (
        <TrendRow key={part.sparePartId} {...{ part, colour, eventCount }} />
      ))}
      {parts.length > shownParts && (
        <Typography color="textSecondary" variant="caption" component="div" sx={{ mt: 1.5 }}>
          +{parts.length - shownParts} {t('usageTrends.moreParts', 'more parts')}
        </Typography>
      )}
    </Box>
  )
}

/**
 * Derived from `GroupProps`, so the row accepts exactly the colours that a group does.
 */
type RowProps = Pick<GroupProps, 'colour' | 'eventCount'> & { part: RestockPrediction }

/**
 * Links to the part's own page, with its category and rate on the left and its stock on the right.
 */
function TrendRow({ part, colour, eventCount }: RowProps) {
  const { t } = useTranslation('spare-parts')
  const { sparePartId, partName, category, currentStock, usageMetrics } = part
  // Both numbers come ready from the prediction. `eventCount` is not multiplied in; it only fills
  // the text and decides whether the need is shown.
  const { rate, neededForPlanned } = usageMetrics.trackDays
  // `useFormatters` is a hook, so this line must run on every render and may not move behind a
  // condition. The need further down is rounded up because parts are whole: 2.1 becomes 3.
  const perDay = `${rateText(rate, useFormatters())} ${t('usageTrends.perTrackDay', 'per track day')}`
  return (
    <PanelRow
      to={`/spare-parts/${sparePartId}`}
      name={partName}
      facts={`${t(`category.${category}`, category)} · ${perDay}`}
      isStacked
    >
      <Box className="num" sx={{ flexShrink: 0, textAlign: 'right' }}>
        <Typography sx={{ fontWeight: 500, color: `${colour}.main` }}>
          {t('usageTrends.inStock', '{{count}} in stock', { count: currentStock })}
        </Typography>
        {eventCount > 0 && (
          <Typography variant="caption" color="textSecondary">
            {t('usageTrends.neededForEvents', 'Needed for {{count}} events', { count: eventCount })}
            {': ~'}
            {Math.ceil(neededForPlanned)}
          </Typography>
        )}
      </Box>
    </PanelRow>
  )
}

/**
 * Keeps the icon, the title and the count in one line, centred on each other.
 */
const heading = { display: 'flex', alignItems: 'center', gap: 1, mb: 0.5 }
/**
 * One column on narrow screens, two from `md` up. A group that stands alone keeps to the left half
 * there, and the minimum of 0 lets long part names shrink with their column.
 */
const columns = {
  display: 'grid',
  gap: 3,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
}
