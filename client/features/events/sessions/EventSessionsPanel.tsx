/*
 * Merges two sources into one list for an event: the sessions entered for it and the telemetry
 * recordings from its days. `useEventEntries` runs both queries, filters the recordings by track
 * and converts both kinds to a common shape. The panel then sorts the entries by time, and
 * `SessionRows` adds a filter by day. Each row is a link that hands over the current path.
 */
import SatelliteAlt from '@mui/icons-material/SatelliteAltOutlined'
import Timer from '@mui/icons-material/TimerOutlined'
import { Avatar, Box, Chip, Link, Skeleton, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink, useLocation } from 'react-router'
import { SessionBadge } from '@/client/features/sessions/SessionBadge'
import { useEventSessions } from '@/client/features/sessions/sessionService'
import { useSessionTypeName } from '@/client/features/sessions/useSessionTypeName'
import { useTelemetrySessionsByDateRange } from '@/client/features/telemetry/telemetryService'
import { dayText, formatDay } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { optionalQuery, combineQueries } from '@/client/ui/loading/queryState'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Event } from '@/contract/events'
import { type EventSession, fromRecording, fromSession, sessionsByDay } from './eventSessions'

/** All sessions and telemetry recordings of the event, in chronological order. */
export function EventSessionsPanel({ event }: { event: Event }) {
  const { t } = useTranslation('events')
  const reads = useEventEntries(event)
  // Undefined while loading; then, as with 0, the title has no number.
  const count = reads.data?.length
  const title = t('eventHub.sessions.title', 'Event Sessions')
  // `toReversed` makes a copy, so the in-place `sort` leaves the loaded data alone. As the sort is
  // stable, entries with equal dates end up in the reverse of the order in which they were loaded.
  return (
    <Panel title={count ? `${title} (${count})` : title}>
      <Loaded
        reads={reads}
        failure={t('eventHub.sessions.error', 'Failed to load sessions.')}
        skeleton={<Skeleton variant="rounded" height={122} />}
      >
        {(sessions) =>
          sessions.length > 0 ? (
            <SessionRows
              sessions={sessions
                .toReversed()
                .sort((a, b) => Date.parse(a.date) - Date.parse(b.date))}
            />
          ) : (
            <Typography color="textSecondary" sx={{ py: 2, textAlign: 'center' }}>
              <Timer sx={{ display: 'block', mx: 'auto', mb: 1, fontSize: 40 }} />
              {t('eventHub.sessions.empty', 'No sessions recorded yet.')}
            </Typography>
          )
        }
      </Loaded>
    </Panel>
  )
}

/** Combines sessions entered for the event with recordings at its track on its days. */
function useEventEntries({ id, trackId, startDate, endDate }: Event) {
  // `||` also turns an empty text into null, which stands for an event without a usable start.
  const from = dayText(startDate) || null
  // An event without an end counts as a single day: the range then runs from the start day to the
  // same day.
  const to = dayText(endDate) || from
  const typed = useEventSessions(id)
  // Called even when both ends are null, because hooks must run on every render.
  const onTheseDays = useTelemetrySessionsByDateRange(from, to)
  // The recordings depend on the range, so the second argument says whether there is one.
  const reads = combineQueries(typed, optionalQuery(onTheseDays, from !== null))
  const [sessions, recorded] = reads.data ?? []
  // A recording made at another track is dropped, one without a track is kept, as its days match
  // and nothing rules it out. For an event without a track, only recordings without one remain.
  const recordings =
    recorded?.filter((recording) => recording.trackId === trackId || !recording.trackId) ?? []
  // `data` must come after the spread to replace the raw pair of results. It stays undefined until
  // the sessions are there, so loading is not mistaken for an empty list.
  return {
    ...reads,
    data: sessions && [...sessions.map(fromSession), ...recordings.map(fromRecording)],
  }
}

function SessionRows({ sessions }: { sessions: EventSession[] }) {
  const [chosen, setChosen] = useState<string>()
  const days = sessionsByDay(sessions)
  // If the chosen day no longer occurs in the sessions, all of them are shown instead of none. The
  // choice itself is kept and applies again should that day return.
  const shown = days.some(({ day }) => day === chosen) ? chosen : undefined
  // A single day needs no chips, as a filter would change nothing.
  return (
    <>
      {days.length > 1 && <DayChips days={days} chosen={shown} onChoose={setChosen} />}
      {sessions
        .filter(({ day }) => !shown || day === shown)
        .map((session) => (
          <SessionRow key={session.id} session={session} />
        ))}
    </>
  )
}

/**
 * An undefined day stands for all days, both in `chosen` and in `onChoose`.
 */
type ChipProps = {
  days: ReturnType<typeof sessionsByDay>
  chosen: string | undefined
  onChoose: (day: string | undefined) => void
}

function DayChips({ days, chosen, onChoose }: ChipProps) {
  const { t, i18n } = useTranslation('events')
  const weekday = { weekday: 'short', month: 'short', day: 'numeric' } as const
  // Its undefined day equals `chosen` when there is no filter, so this chip is highlighted then,
  // and a click on it clears the filter.
  const all = { day: undefined, label: t('eventHub.sessions.allDays', 'All') }
  // The count is part of the label, for example "(3)" after the formatted day, and the label also
  // serves as the chip's key.
  const each = days.map(({ day, count }) => ({
    day,
    label: `${formatDay(day, i18n.language, weekday)} (${count})`,
  }))
  // Clicking the highlighted day again keeps it; the filter is lifted with the first chip.
  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', gap: 1, mb: 1 }}>
      {[all, ...each].map(({ day, label }) => (
        <Chip
          key={label}
          label={label}
          color={day === chosen ? 'primary' : 'default'}
          variant={day === chosen ? 'filled' : 'outlined'}
          aria-pressed={day === chosen}
          onClick={() => onChoose(day)}
        />
      ))}
    </Stack>
  )
}

/**
 * An entry without a type is treated as a recording and gets the satellite icon and its own name
 * instead of the session badge.
 */
function SessionRow({ session }: { session: EventSession }) {
  const { t, i18n } = useTranslation('events')
  const typeName = useSessionTypeName()
  // Travels in the router state of the link, so the opened page can tell where the user came from.
  const { pathname: returnTo } = useLocation()
  const { to, date, type, bestLapTime, numberOfLaps } = session
  const clock = { month: 'short', day: 'numeric', hour: '2-digit', minute: '2-digit' } as const
  // A best lap of null and one of 0 both read "No lap times", because the test is for a truthy
  // value.
  return (
    <Link
      component={RouterLink}
      to={to}
      state={{ returnTo }}
      underline="none"
      color="inherit"
      sx={row}
    >
      {type ? (
        <SessionBadge type={type} />
      ) : (
        <Avatar aria-hidden sx={{ width: 36, height: 36, bgcolor: 'primary.main' }}>
          <SatelliteAlt fontSize="small" />
        </Avatar>
      )}
      <Box sx={{ flexGrow: 1 }}>
        <Typography sx={{ fontWeight: 500 }}>
          {type ? typeName(type) : t('eventHub.sessions.typeTelemetry', 'Dizuzo')}
        </Typography>
        {bestLapTime ? (
          <Typography color="textSecondary">
            {t('eventHub.sessions.bestLapPrefix', 'Best: ')}
            <Box
              component="strong"
              className="num"
              sx={{ color: 'text.primary', fontSize: '1rem' }}
            >
              {formatLapTime(bestLapTime, i18n.language)}
            </Box>
          </Typography>
        ) : (
          <Typography color="textSecondary">
            {t('eventHub.sessions.noBestLap', 'No lap times')}
          </Typography>
        )}
      </Box>
      <Box className="num" sx={{ textAlign: 'right', color: 'text.secondary' }}>
        <Typography variant="caption" component="div">
          {formatDay(date, i18n.language, clock)}
        </Typography>
        {t('eventHub.sessions.lapsCount', '{{count}} laps', { count: numberOfLaps })}
      </Box>
    </Link>
  )
}

/**
 * The border at the top of each row separates it from what is above; the last link drops its
 * bottom padding so that the panel does not end in extra space.
 */
const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderTop: 1,
  borderColor: 'divider',
  '&:last-of-type': { pb: 0 },
}
