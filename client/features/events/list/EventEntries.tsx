import { Box, Chip, Link, Stack, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useNavigate } from 'react-router'
import { CardRow } from '@/client/ui/tables/CardRow'
import { formatCurrency } from '@/client/ui/formats/currencyFormat'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { Panel } from '@/client/ui/screen/Panel'
import { pressable } from '@/client/ui/look/pressable'
import { useIsPhone } from '@/client/ui/look/screenClass'
import { RecordName } from '@/client/ui/tables/recordName'
import { useGrowing } from '@/client/ui/tables/useGrowing'
import { useUnits } from '@/client/ui/formats/userSettingsService'
import type { Event, EventStatus } from '@/contract/events'
import { useEventDaysText } from '../useEventDaysText'

/** What a list says of an event, a rider's own or one on offer. */
export type Entry = Pick<Event, 'id' | 'startDate' | 'endDate' | 'organizer' | 'price'> & {
  trackName: string
  status?: EventStatus
  /** Whose it is. */
  riderName?: string
}

type Props<Item extends Entry> = {
  /** Left out in a dialog, which has its own. */
  title?: string
  entries: Item[]
  /** What stands there without any. */
  empty?: string
  linkTo: (entry: Item) => { to: string; state?: object }
  actionsOf?: (entry: Item) => ReactNode
  /** They lie behind us. */
  isOver?: boolean
  /** Rows have room for it where they stand alone; cards always tell it. */
  hasPrice?: boolean
}

/** Events under a heading: rows of a panel, on phones cards. */
export function EventEntries<Item extends Entry>({ title, entries, ...props }: Props<Item>) {
  const isPhone = useIsPhone()
  const { drawn, end } = useGrowing(entries)
  const EntryView = isPhone ? EventCard : EventRow
  const list =
    entries.length === 0 ? (
      <Typography color="textSecondary">{props.empty}</Typography>
    ) : (
      <Stack sx={{ position: 'relative', gap: { xs: 1.5, sm: 0 } }}>
        {drawn.map((entry) => (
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

type EntryProps = Pick<Props<Entry>, 'isOver' | 'hasPrice'> & {
  entry: Entry
  link: ReturnType<Props<Entry>['linkTo']>
  actions?: ReactNode
}

function EventRow({ entry, isOver, hasPrice, link, actions }: EntryProps) {
  const { trackName, organizer, riderName, price } = entry
  const { displayCurrency } = useUnits()
  const daysText = useEventDaysText()
  const status = useStatus(entry)
  const navigate = useNavigate()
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
  '& > .row-actions': { flexGrow: 0 }, // the status stands beside them, in one column
}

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

function useStatus({ status }: Entry) {
  const { t } = useTranslation('events')
  if (!status) return undefined
  const color = status === 'booked' ? ('success' as const) : ('info' as const)
  return { label: t(`status.${status}`), color }
}
