/*
 * Draws the course of a race as a scrolling list: the start, then one row per stint or pit stop,
 * with details that depend on type and status. The items arrive finished and are shown in the
 * given order; the race adds the start, its length and the riders' names. A click passes the item
 * to `onOpen`, and the correction itself happens outside. The list sets its own scroll position
 * through a ref on the last completed stint.
 */
import Build from '@mui/icons-material/Build'
import CheckCircle from '@mui/icons-material/CheckCircle'
import Flag from '@mui/icons-material/Flag'
import PlayCircle from '@mui/icons-material/PlayCircle'
import Schedule from '@mui/icons-material/Schedule'
import { Box, ButtonBase, Chip, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { formatClock } from '@/client/ui/formats/calendarDay'
import { numberText } from '@/client/ui/formats/unitFormatters'
import type { ActualPitStop, ActualStint, EnduranceRace } from '@/contract/enduranceRaces'
import { hoursText } from '../analysis/raceFigures'
import { signed } from '../signed'
import type { TimelineItem } from './timeline'

type Props = {
  race: EnduranceRace
  /**
   * Expected in race order, because the last completed stint is searched from the end. Type and
   * number together form the row key, so no two items may share both.
   */
  items: TimelineItem[]
  /** Opens an entry for correction. Undefined for users without edit rights. */
  onOpen?: (item: TimelineItem | 'start') => void
}

/** Past, current and planned stints. Scrolls to the current one when it opens. */
export function LiveRaceTimeline({ race, items, onOpen }: Props) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // This row is scrolled to the top, which leaves the current stint in view below it. Before any
  // stint is completed it is undefined, no row matches and the list stays at its start.
  const lastDriven = items.findLast(
    ({ type, status }) => type === 'stint' && status === 'completed',
  )
  // Also skips the row for the start, so that one appears only together with other items.
  if (items.length === 0) return t('live.noTimelineItems', 'No timeline items yet')
  // `tabIndex` lets keyboard users focus and scroll the list. The start has no item of its own and
  // is reported as 'start'. Upcoming entries get no handler, since nothing is recorded that could
  // be corrected. Pit stops have one icon for every status, so the type is checked first.
  return (
    <Box component="ol" sx={list} tabIndex={0} aria-label={t('live.timeline', 'Timeline')}>
      {race.actualStartTime && (
        <Row icon={icons.start} onOpen={onOpen && (() => onOpen('start'))}>
          <Line title={t('raceControl.actualStartTime', 'Actual Start Time')}>
            <span className="num">
              {`${formatClock(race.actualStartTime, i18n.language)} · ${hoursText(race.raceDurationMinutes)}`}
            </span>
          </Line>
        </Row>
      )}
      {items.map((item) => (
        <Row
          key={`${item.type} ${item.number}`}
          icon={icons[item.type === 'pitstop' ? 'pitstop' : item.status]}
          isFirstInSight={item === lastDriven}
          onOpen={onOpen && item.status !== 'upcoming' ? () => onOpen(item) : undefined}
        >
          <Entry item={item} race={race} />
        </Row>
      ))}
    </Box>
  )
}

type RowProps = {
  icon: ReactNode
  isFirstInSight?: boolean
  /**
   * If absent, the row is a plain box without hover effect or button role.
   */
  onOpen?: () => void
  children: ReactNode
}

/**
 * The clickable row is a `div` because its content includes block elements, which a real button
 * may not contain; `ButtonBase` adds the button role and keyboard handling. `toTop` is passed as
 * the same function each time, so React calls it when a row takes over the role, not on each
 * render. An inline function would pull the list back while the user scrolls.
 */
const Row = ({ icon, isFirstInSight, onOpen, children }: RowProps) => (
  <Box component="li" ref={isFirstInSight ? toTop : undefined} sx={entry}>
    {onOpen ? (
      <ButtonBase component="div" onClick={onOpen} sx={[content, pressable]}>
        {icon}
        <Box sx={words}>{children}</Box>
      </ButtonBase>
    ) : (
      <Box sx={content}>
        {icon}
        <Box sx={words}>{children}</Box>
      </Box>
    )}
  </Box>
)

const Line = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box sx={{ display: 'flex', justifyContent: 'space-between', gap: 1 }}>
    <Typography sx={{ fontWeight: 600 }}>{title}</Typography>
    {children}
  </Box>
)

/** Scrolls only the list, unlike `scrollIntoView`, which also scrolls the page. */
function toTop(element: HTMLElement | null) {
  // React also calls the ref with null on removal. `offsetTop` counts from the nearest positioned
  // ancestor, so this works only while the list has `position: relative` and the row is its direct
  // child.
  if (element?.parentElement) element.parentElement.scrollTop = element.offsetTop
}

/**
 * Holds a key for each status plus 'start' and 'pitstop', so a new status needs an entry here and
 * in `colours`.
 */
const icons = {
  start: <Flag fontSize="small" color="success" />,
  completed: <CheckCircle fontSize="small" color="success" />,
  in_progress: <PlayCircle fontSize="small" color="primary" />,
  upcoming: <Schedule fontSize="small" sx={{ color: 'text.secondary' }} />,
  pitstop: <Build fontSize="small" color="success" />,
}
const colours = { completed: 'success', in_progress: 'primary', upcoming: 'default' } as const

/**
 * `type` and `status` are checked before `data` is read, because they determine its shape: a
 * planned stint carries its rider, a driven one only the rider's id. A pit stop that is not
 * completed shows just its title and status.
 */
function Entry({ item, race }: { item: TimelineItem; race: EnduranceRace }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { number } = item
  const unknown = t('common:unknown', 'Unknown')
  // A null id matches no rider and ends up as unknown, like the id of a rider who is not in the
  // race.
  const nameOf = (id: string | null) =>
    race.riders.find(({ riderId }) => riderId === id)?.rider.name ?? unknown
  return (
    <>
      <Line
        title={
          item.type === 'stint'
            ? t('live.stintNumber', 'Stint {{number}}', { number })
            : t('live.pitStopNumber', 'Pit Stop #{{number}}', { number })
        }
      >
        <Chip label={t(`live.status.${item.status}`)} color={colours[item.status]} />
      </Line>
      {item.type === 'pitstop' ? (
        item.status === 'completed' && <PitStopFacts stop={item.data} />
      ) : item.status === 'completed' ? (
        <>
          <Typography sx={{ fontWeight: 500 }}>{nameOf(item.data.riderId)}</Typography>
          <StintFacts stint={item.data} />
        </>
      ) : item.status === 'upcoming' ? (
        <Facts>
          <strong>{item.data.rider.name || unknown}</strong>
          {`${numberText(item.data.plannedDurationMinutes, i18n.language, { least: 0, most: 1 })}min planned`}
        </Facts>
      ) : (
        <Typography sx={{ color: 'primary.main', fontWeight: 500 }}>
          {nameOf(item.data.riderId)}
        </Typography>
      )}
    </>
  )
}

/**
 * Drops false, null and empty facts before drawing, so callers can write conditions inline and no
 * separator is left without a fact. The index suffices as key because the spans hold no state.
 */
const Facts = ({ children }: { children: ReactNode[] }) => (
  <Typography className="num" color="textSecondary" sx={facts}>
    {children.filter(Boolean).map((fact, index) => (
      <span key={index}>{fact}</span>
    ))}
  </Typography>
)

function StintFacts({ stint }: { stint: ActualStint }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  const { actualStartTime, actualDurationMinutes, actualLaps, timeDeviationMinutes } = stint
  // Less than half a minute either way counts as on time: 0.4 does, 0.5 is shown as a deviation.
  // Null becomes 0 here but is not displayed at all below.
  const isOnTime = Math.abs(timeDeviationMinutes ?? 0) < 0.5
  // A missing duration shows as a question mark, while a duration of 0 is still formatted as a
  // number.
  const length =
    actualDurationMinutes === null
      ? '?'
      : numberText(actualDurationMinutes, i18n.language, { least: 1, most: 1 })
  // For laps, both null and 0 show as a question mark. Beyond the on-time range, a positive
  // deviation is green and a negative one red.
  return (
    <Facts>
      {actualStartTime && formatClock(actualStartTime, i18n.language)}
      {`${length} min`}
      {`${actualLaps || '?'} laps`}
      {timeDeviationMinutes !== null && (
        <Box
          component="span"
          sx={{
            color: isOnTime || timeDeviationMinutes > 0 ? 'success.main' : 'error.main',
            fontWeight: 500,
          }}
        >
          {isOnTime
            ? t('live.onTime', 'On time')
            : `${signed(timeDeviationMinutes, 1, i18n.language)} min`}
        </Box>
      )}
    </Facts>
  )
}

function PitStopFacts({ stop }: { stop: ActualPitStop }) {
  const { t, i18n } = useTranslation('enduranceRaces')
  // A duration of 0 is left out rather than shown as 0s; 92.6 is rounded to 93s. Work that was not
  // done gives false, which `Facts` drops.
  return (
    <Facts>
      {stop.startTime && formatClock(stop.startTime, i18n.language)}
      {stop.duration > 0 && `${Math.round(stop.duration)}s`}
      {stop.wasRefueling && t('live.refueling', 'Refueling')}
      {stop.rearTireChanged && t('live.rearTire', 'Rear Tire')}
      {stop.frontTireChanged && t('live.frontTire', 'Front Tire')}
    </Facts>
  )
}

/**
 * `position: relative` is the reference for the scroll position set in `toTop`. On wide screens
 * the list takes the remaining height, and `minHeight: 0` lets it scroll instead of growing with
 * its rows; on narrow ones the height is capped.
 */
const list = {
  position: 'relative',
  maxHeight: { xs: 420, lg: 'none' },
  flex: { lg: '1 1 0' },
  minHeight: { lg: 0 },
  overflowY: 'auto',
  m: 0,
  mx: -1,
  p: 0,
  px: 1,
  listStyle: 'none',
}
const entry = { borderTop: 1, borderColor: 'divider', '&:first-of-type': { borderTop: 0 } }
const content = { display: 'flex', alignItems: 'flex-start', gap: 1.5, width: '100%', py: 1.25 }
const pressable = { textAlign: 'left', font: 'inherit', '&:hover': { bgcolor: 'action.hover' } }
/**
 * Without the zero minimum, long text could not shrink and would push the row wider than the list.
 */
const words = { flexGrow: 1, minWidth: 0 }
/**
 * The dot is drawn after each fact but the last, as in "14:05 · 45.5 min · 30 laps", so it depends
 * only on the facts that remain.
 */
const facts = {
  '& > span:not(:last-child)::after': { content: '"·"', mx: 0.5 },
  '& strong': { fontWeight: 500, color: 'text.primary' },
}
