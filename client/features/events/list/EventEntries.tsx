/*
 * Draws a list of events in the form that fits the screen: pressable rows on a wide one, cards on
 * a phone. EventEntries chooses the view, works out the link and actions for an entry through the
 * caller's callbacks, and passes them down, so the views know nothing of where the events come
 * from. Both views share useStatus for the label and colour of the status and take their text for
 * the days from the same hook.
 */
import { Box, Chip, Link, Stack, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate } from 'react-router'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { Panel } from '@/client/ui/screen/Panel'
import { pressable } from '@/client/ui/theme/pressable'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { RecordName } from '@/client/ui/tables/recordName'
import { useInfiniteScroll } from '@/client/ui/tables/useInfiniteScroll'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Event, EventStatus } from '@/contract/events'
import { useEventDaysText } from '../useEventDaysText'

/** The data that a list entry needs, from an own or an available event. */
export type Entry = Pick<Event, 'id' | 'startDate' | 'endDate' | 'organizer' | 'price'> & {
  /**
   * Plain text, because available events hold a track name while own events hold a track object
   * that is converted first.
   */
  trackName: string
  status?: EventStatus
  /** For mechanics, who see events of several riders. */
  riderName?: string
}

/**
 * Generic, so that the callbacks receive the caller's own entry type with its extra fields.
 */
type Props<Item extends Entry> = {
  /** Omitted in a dialog, which has its own title. */
  title?: string
  entries: Item[]
  /** Text for an empty list. */
  empty?: string
  linkTo: (entry: Item) => { to: string; state?: object }
  actionsOf?: (entry: Item) => ReactNode
  /** Whether the events are in the past. */
  isOver?: boolean
  /** Whether table rows show the price; cards always do. */
  hasPrice?: boolean
}

/** A list of events as table rows, on phones as cards. */
export function EventEntries<Item extends Entry>({ title, entries, ...props }: Props<Item>) {
  const isPhone = useIsPhone()
  // Just the rendered part is drawn, while the check for an empty list uses the full entries. The
  // end element has to come after the last drawn entry.
  const { rendered, end } = useInfiniteScroll(entries)
  // Both views accept the same props, so one element below serves either. Crossing the breakpoint
  // changes the component type, which makes React mount the entries anew.
  const EntryView = isPhone ? EventCard : EventRow
  const list =
    entries.length === 0 ? (
      <Typography color="textSecondary">{props.empty}</Typography>
    ) : (
      <Stack sx={{ position: 'relative', gap: { xs: 1.5, sm: 0 } }}>
        {rendered.map((entry) => (
          <EntryView
            key={entry.id}
            entry={entry}
            isOver={props.isOver}
            hasPrice={props.hasPrice}
            link={props.linkTo(entry)}
            actions={props.actionsOf?.(entry)}
          />
        ))}
        {end}
      </Stack>
    )
  // Without a title the bare list is returned. With one, a wide screen puts it in a panel, and a
  // phone sets a heading above the cards without a panel around them.
  if (!title) return list
  if (!isPhone) return <Panel title={title}>{list}</Panel>
  return (
    <Box component="section">
      <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
        {title}
      </Typography>
      {list}
    </Box>
  )
}

/**
 * The link and actions arrive ready for this one entry, so the views don't need the callbacks.
 */
type EntryProps = Pick<Props<Entry>, 'isOver' | 'hasPrice'> & {
  entry: Entry
  link: ReturnType<Props<Entry>['linkTo']>
  actions?: ReactNode
}

/**
 * The row reacts to a press as a whole and also holds a real link on the track name. Both must
 * lead to the same place: navigate takes the link as its options too, so that link.state is not
 * lost on a press.
 */
function EventRow({ entry, isOver, hasPrice, link, actions }: EntryProps) {
  // The price is compared with null further down, so a price of 0 is still shown.
  const { trackName, organizer, riderName, price } = entry
  const { displayCurrency } = useUnits()
  // The days and the rider's name are joined after empty parts are dropped, so a missing name
  // leaves no stray bullet.
  const daysText = useEventDaysText()
  const status = useStatus(entry)
  const navigate = useNavigate()
  // Identifies the block with the entry's text; RecordName gets this id for the actions that it
  // wraps.
  const nameId = useId()
  return (
    <Stack direction="row" {...pressable(() => void navigate(link.to, link))} sx={row}>
      <Box id={nameId} sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Link component={RouterLink} {...link} color="inherit">
          {trackName}
        </Link>
        <Typography variant="body2" color="textSecondary">
          {[daysText(entry), riderName].filter(Boolean).join(' • ')}
        </Typography>
        {organizer && (
          <Typography variant="body2" color="textSecondary" sx={{ fontStyle: 'italic' }}>
            {organizer}
          </Typography>
        )}
      </Box>
      {hasPrice && price !== null && (
        <Typography className="num" sx={{ whiteSpace: 'nowrap' }}>
          {formatCurrency(price, displayCurrency)}
        </Typography>
      )}
      {status && <Chip {...status} variant={isOver ? 'outlined' : 'filled'} />}
      <RecordName value={{ ids: nameId, isLink: true }}>{actions}</RecordName>
    </Stack>
  )
}

const row = {
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderBottom: 1,
  borderColor: 'divider',
  cursor: 'pointer',
  '&:last-of-type': { borderBottom: 0, pb: 0 },
  '& > .row-actions': { flexGrow: 0 }, // aligns the status in a column
}

/**
 * With neither an organizer nor a price the card gets false as its child. A fragment would be
 * truthy even with nothing in it.
 */
function EventCard({ entry, link, actions }: EntryProps) {
  const { t } = useTranslation('events')
  const { displayCurrency } = useUnits()
  const daysText = useEventDaysText()
  const status = useStatus(entry)
  const { trackName, organizer, price, riderName } = entry
  return (
    <MobileCard
      title={trackName}
      subtitle={[daysText(entry), riderName].filter(Boolean).join(' • ')}
      status={status}
      {...link}
      actions={actions}
    >
      {(organizer || price !== null) && (
        <>
          {organizer && <CardRow label={t('organizerLabel', 'Organizer')} value={organizer} />}
          {price !== null && (
            <CardRow
              label={t('priceLabel', 'Price')}
              value={formatCurrency(price, displayCurrency)}
            />
          )}
        </>
      )}
    </MobileCard>
  )
}

/**
 * Gives the label and colour of the status, or undefined for an entry without one, in which case
 * the row leaves out the chip.
 */
function useStatus({ status }: Entry) {
  const { t } = useTranslation('events')
  if (!status) return undefined
  // Without "as const" the colour would widen to string in the returned object, and Chip's color
  // prop would not accept it.
  const color = status === 'booked' ? ('success' as const) : ('info' as const)
  return { label: t(`status.${status}`), color }
}
