/*
 * Offers sessions as rows with checkboxes, sorted by date or track, and renders a long list in
 * portions. The sort order is local, but the selection belongs to the parent: a tick builds a new
 * array of ids and passes it to onPick. SessionPicker sorts the sessions, and Choices below
 * renders them.
 */
import { Box, Checkbox, Stack, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { phone } from '@/client/ui/theme/breakpoints'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { useInfiniteScroll } from '@/client/ui/tables/useInfiniteScroll'
import type { Session } from '@/contract/sessions'
import { type SessionOrder, sortSessions } from './compareSessions'

/**
 * Once this many are picked, the other checkboxes are disabled. Picked ones stay enabled, so a
 * choice can be undone.
 */
const most = 3

type Props = { sessions: Session[]; picked: string[]; onPick: (ids: string[]) => void }

/** Selects up to three sessions from a long list. */
export function SessionPicker({ sessions, picked, onPick }: Props) {
  const { t } = useTranslation('analytics')
  // Clicking the active button of an exclusive group reports null. That is ignored below, so one
  // order is always set.
  const [order, setOrder] = useState<SessionOrder>('date')
  // The order serves as the key of Choices, so changing it mounts a new list that starts again
  // from its top and first portion.
  return (
    <>
      <Stack direction="row" sx={head}>
        <Typography variant="h6" component="h2">
          {t('comparison.selectSessions', 'Select sessions to compare (max 3)')}
        </Typography>
        <ToggleButtonGroup
          exclusive
          size="small"
          value={order}
          onChange={(_event, next: SessionOrder | null) => next && setOrder(next)}
        >
          <ToggleButton value="date">{t('comparison.sortByDate', 'Date')}</ToggleButton>
          <ToggleButton value="track">{t('comparison.sortByTrack', 'Track')}</ToggleButton>
        </ToggleButtonGroup>
      </Stack>
      <Choices key={order} sessions={sortSessions(sessions, order)} {...{ picked, onPick }} />
    </>
  )
}

const head = {
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1.5,
  mb: 1,
}

function Choices({ sessions, picked, onPick }: Props) {
  const { t, i18n } = useTranslation('analytics')
  // The rows rendered so far, and an element that has to follow the last row inside the scrolling
  // box.
  const { rendered, end } = useInfiniteScroll(sessions)
  // With a and b picked, toggling a gives [b] and toggling c gives [a, b, c]. The array from the
  // parent is not changed.
  const toggle = (id: string) =>
    onPick(picked.includes(id) ? picked.filter((other) => other !== id) : [...picked, id])
  // Each row is a label, so a click anywhere on it reaches its checkbox. A session without a best
  // lap shows no time. On phones the list may grow to the screen height less 280px, but its limit
  // never falls below 322px: 520px on a screen of 800px, 322px on one of 600px.
  return (
    <Box sx={list}>
      <Box sx={{ position: 'relative' }}>
        {rendered.map(({ id, date, track, numberOfLaps, bestLapTime }) => (
          <Box key={id} component="label" sx={row}>
            <Checkbox
              checked={picked.includes(id)}
              disabled={picked.length >= most && !picked.includes(id)}
              onChange={() => toggle(id)}
            />
            <Box sx={{ flexGrow: 1, minWidth: 0 }}>
              {formatDateTime(date, i18n.language)} - {track.name} - {numberOfLaps}{' '}
              {t('comparison.laps', 'laps')}
            </Box>
            {bestLapTime && (
              <Box className="num" sx={{ fontWeight: 500 }}>
                {formatLapTime(bestLapTime, i18n.language)}
              </Box>
            )}
          </Box>
        ))}
        {end}
      </Box>
    </Box>
  )
}

/** Limited height on phones, so that the page below can still be scrolled. */
const list = {
  maxHeight: 322,
  overflow: 'auto',
  mx: -1,
  [phone]: { maxHeight: 'max(322px, 100dvh - 280px)' },
}
/**
 * The last rule greys out the whole row when the checkbox inside it is disabled.
 */
const row = {
  display: 'flex',
  alignItems: 'center',
  gap: 1,
  pr: 1,
  borderBottom: 1,
  borderColor: 'divider',
  cursor: 'pointer',
  [phone]: { minHeight: 56, fontSize: '0.8125rem', lineHeight: '18px' },
  '&:has(:disabled)': { cursor: 'default', color: 'text.disabled' },
}
