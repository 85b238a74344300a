/*
 * Looks up a background colour and a translated letter by session type and draws them as an
 * avatar. It is hidden from screen readers, so it tells them nothing about the type.
 */
import { Avatar } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SessionType } from '@/contract/sessions'

/**
 * Needs an entry for each session type, as do the letters below.
 */
const colours = { practice: 'info.main', qualifying: 'warning.main', race: 'error.main' }

/** The session type as a single letter, for narrow lists. */
export function SessionBadge({ type }: { type: SessionType }) {
  const { t } = useTranslation('events')
  const letters = {
    practice: t('eventHub.sessions.avatarPractice', 'P'),
    qualifying: t('eventHub.sessions.avatarQualifying', 'Q'),
    race: t('eventHub.sessions.avatarRace', 'R'),
  }
  return (
    <Avatar aria-hidden sx={{ width: 36, height: 36, bgcolor: colours[type], ...letter }}>
      {letters[type]}
    </Avatar>
  )
}

const letter = { fontSize: '0.9375rem', fontWeight: 700 }
