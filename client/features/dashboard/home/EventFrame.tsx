/*
 * Frames an event with a line at its left edge and a caption that says whether it is active or
 * upcoming, around the content passed as children. A press anywhere on the frame opens the event's
 * page. One check of the event sets the colours, the dot and the words, so they cannot contradict
 * each other.
 */
import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { pressable } from '@/client/ui/theme/pressable'
import type { NextEvent } from '@/contract/stats'
import { isOn } from './hubEvents'

type Props = { event: NextEvent; children: ReactNode }

/** A card of an event that is a link as a whole, with a badge for events that are in progress. */
export function EventFrame({ event, children }: Props) {
  const { t } = useTranslation('dashboard')
  const navigate = useNavigate()
  const isActive = isOn(event)
  const color = isActive ? 'error.main' : 'text.secondary'
  return (
    <Box
      {...pressable(() => void navigate(`/events/${event.id}`))}
      sx={{
        ...frame,
        '&::before': { ...accent, bgcolor: isActive ? 'error.main' : 'var(--edge)' },
      }}
    >
      <Typography variant="caption" component="div" sx={{ ...state, color }}>
        {isActive && <Box component="span" sx={dot} />}
        {isActive
          ? t('eventHub.activeEvent', 'Active Event')
          : t('eventHub.upcomingEvent', 'Upcoming Event')}
      </Typography>
      {children}
    </Box>
  )
}

/**
 * `relative` makes the frame the reference for the absolutely positioned line; the left padding
 * keeps the content clear of it.
 */
const frame = { position: 'relative', pl: { xs: 1.75, sm: 2 }, cursor: 'pointer' }
const accent = {
  content: '""',
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: 0,
  width: 3,
  borderRadius: 1,
}
const state = { display: 'flex', alignItems: 'center', gap: 0.75, fontWeight: 500 }
/**
 * The dot pulses only if the user has not asked for reduced motion; otherwise it stays still.
 */
const dot = {
  width: 8,
  height: 8,
  borderRadius: '50%',
  bgcolor: 'error.main',
  '@keyframes pulse': { '50%': { opacity: 0.25 } },
  '@media (prefers-reduced-motion: no-preference)': { animation: 'pulse 1.6s infinite' },
}
