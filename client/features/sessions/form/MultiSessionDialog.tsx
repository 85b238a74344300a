import { Alert, Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import { formatLapTime } from '@/client/ui/unitFormatters'
import type { ImportedSession } from '../import/timingFile'
import type { SeveralSessions } from './useSeveralSessions'

type Props = { several: SeveralSessions; sessions: ImportedSession[] }

/** Shows the rides that were found in one timing file, before they become sessions. */
export function MultiSessionDialog({ several, sessions }: Props) {
  const { t } = useTranslation('sessions')
  const { isSaving, error, cancel, create } = several
  const count = sessions.length
  return (
    <ResponsiveDialog
      open
      onClose={() => !isSaving && cancel()}
      title={t('form.csv.multiSessionTitle', 'Multiple Track Sessions Detected')}
      actions={
        <>
          <Button onClick={cancel} disabled={isSaving}>
            {t('common:button.cancel', 'Cancel')}
          </Button>
          <Button variant="contained" loading={isSaving} onClick={() => void create()}>
            {t('form.csv.createSessions', 'Create {{count}} Sessions', { count })}
          </Button>
        </>
      }
    >
      {error && (
        <Alert severity="error" sx={{ mb: 2 }}>
          {error}
        </Alert>
      )}
      <Typography sx={{ mb: 2 }}>
        {t(
          'form.csv.multiSessionInfo',
          'Your CSV file contains breaks longer than 60 minutes, indicating multiple track sessions. We will create separate session records for each on-track period.',
        )}
      </Typography>
      <Typography variant="h6" component="h3">
        {t('form.csv.sessionsToCreate', 'Sessions to create: {{count}}', { count })}
      </Typography>
      <Box component="ol" sx={list}>
        {sessions.map((session) => (
          <DetectedSession key={session.sessionNumber} {...session} />
        ))}
      </Box>
      <Alert severity="info" sx={{ mt: 2 }}>
        {t(
          'form.csv.editNote',
          'Note: All sessions will use the same track, setup, and tire settings from this form. You can edit individual sessions later to adjust these details.',
        )}
      </Alert>
    </ResponsiveDialog>
  )
}

function DetectedSession({ sessionNumber, laps, bestLapTime, separatorDuration }: ImportedSession) {
  const { t, i18n } = useTranslation('sessions')
  const time = (lapMs: number) => formatLapTime(lapMs, i18n.language)
  const facts = [
    [t('form.csv.laps', 'Laps'), laps.length],
    [t('form.csv.bestLap', 'Best Lap'), time(bestLapTime)],
    ...(separatorDuration
      ? [[t('form.csv.breakBefore', 'Break before'), time(separatorDuration)]]
      : []),
  ]
  return (
    <li>
      <Typography sx={{ fontWeight: 500 }}>
        {t('form.csv.sessionNumber', 'Session {{number}}', { number: sessionNumber })}
      </Typography>
      <Typography color="textSecondary">
        {facts.map(([name, value]) => `${name}: ${value}`).join(' · ')}
      </Typography>
    </li>
  )
}

const list = {
  m: 0,
  p: 0,
  listStyle: 'none',
  '& > li': { py: 1.25, borderBottom: 1, borderColor: 'divider' },
}
