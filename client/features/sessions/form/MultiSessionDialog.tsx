/*
 * Lists the sessions detected in a timing file and lets the user create or discard them. Detection
 * and saving happen outside: `detected` brings the sessions and the numbers of the wanted ones,
 * `several` the actions and the state of saving. A tick goes out through `choose`, and the dialog
 * shows the new choice once it comes back in `wanted`. The session number ties it together, as
 * key, as choice and in the id that labels the checkbox.
 */
import { Alert, Box, Button, Checkbox, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import { LeftOutRows } from '../import/LeftOutRows'
import type { ImportedSession } from '../import/timingFile'
import { hasSeveralRiders } from './ridersInFile'
import type { SeveralSessions } from './useSeveralSessions'
import type { Detected } from './useTimingFile'

type Props = { several: SeveralSessions; detected: Detected; leftOut?: string[] }

/** Lists the sessions found in a timing file, before they are created. */
export function MultiSessionDialog({ several, detected, leftOut }: Props) {
  const { t } = useTranslation('sessions')
  // While saving, closing the dialog is ignored and the checkboxes are locked, so the choice
  // cannot change under a running request.
  const { isSaving, error, choose, cancel, create } = several
  const { sessions, wanted } = detected
  // Counts the wanted sessions, not the detected ones. It appears on the button and in the
  // heading, and at 0 nothing can be created.
  const count = wanted.length
  // Checkboxes appear only for several riders. Otherwise the list is shown without a choice.
  const isMixed = hasSeveralRiders(sessions)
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
          <Button
            variant="contained"
            disabled={count === 0}
            loading={isSaving}
            onClick={() => void create()}
          >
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
        <WhySeveral sessions={sessions} />
      </Typography>
      <Typography variant="h6" component="h3">
        {t('form.csv.sessionsToCreate', 'Sessions to create: {{count}}', { count })}
      </Typography>
      <Box component="ol" sx={list}>
        {sessions.map((session) => (
          <Box key={session.sessionNumber} component="li" sx={{ display: 'flex', gap: 1 }}>
            {isMixed && (
              <Checkbox
                checked={wanted.includes(session.sessionNumber)}
                disabled={isSaving}
                onChange={(_event, isWanted) => choose(session.sessionNumber, isWanted)}
                slotProps={{ input: { 'aria-labelledby': `ride-${session.sessionNumber}` } }}
              />
            )}
            <DetectedSession {...session} />
          </Box>
        ))}
      </Box>
      <LeftOutRows rows={leftOut} />
      <Alert severity="info" sx={{ mt: 2 }}>
        {t(
          'form.csv.editNote',
          'Note: All sessions will use the same track, setup, and tire settings from this form. You can edit individual sessions later to adjust these details.',
        )}
      </Alert>
    </ResponsiveDialog>
  )
}

/** Explains why the file contains several sessions. */
function WhySeveral({ sessions }: Pick<Detected, 'sessions'>) {
  const { t } = useTranslation('sessions')
  // Several riders come first, because such a file can contain breaks as well, and the user then
  // has to know about the ticks.
  if (hasSeveralRiders(sessions))
    return t(
      'form.csv.severalRiders',
      'The file holds the laps of several riders. Tick those that are yours.',
    )
  // One session with a break before it is enough. A missing duration and 0 both count as no break.
  if (sessions.some(({ separatorDuration }) => separatorDuration))
    return t(
      'form.csv.multiSessionInfo',
      'Your CSV file contains breaks longer than 60 minutes, indicating multiple track sessions. We will create separate session records for each on-track period.',
    )
  // Left for files with neither several riders nor breaks.
  return t(
    'form.csv.severalRides',
    'The file holds several track sessions. Each becomes a session record of its own.',
  )
}

/**
 * The id of the name has to match the `aria-labelledby` of the checkbox in the dialog, or the
 * checkbox loses its label.
 */
function DetectedSession(session: ImportedSession) {
  const { t, i18n } = useTranslation('sessions')
  const { sessionNumber, laps, bestLapTime, separatorDuration, rider } = session
  const time = (lapMs: number) => formatLapTime(lapMs, i18n.language)
  // Pairs of label and value, joined into one line below. The break is added only where there is
  // one, so a session without it shows two facts.
  const facts = [
    [t('form.csv.laps', 'Laps'), laps.length],
    [t('form.csv.bestLap', 'Best Lap'), time(bestLapTime)],
    ...(separatorDuration
      ? [[t('form.csv.breakBefore', 'Break before'), time(separatorDuration)]]
      : []),
  ]
  // Joined with the rider below; without a rider, the name stands alone and no separator is left
  // over.
  const name = t('form.csv.sessionNumber', 'Session {{number}}', { number: sessionNumber })
  return (
    <div>
      <Typography id={`ride-${sessionNumber}`} sx={{ fontWeight: 500 }}>
        {[name, rider].filter(Boolean).join(' · ')}
      </Typography>
      <Typography color="textSecondary">
        {facts.map(([fact, value]) => `${fact}: ${value}`).join(' · ')}
      </Typography>
    </div>
  )
}

/**
 * Removes the look of a numbered list, since the names already carry the session numbers.
 */
const list = {
  m: 0,
  p: 0,
  listStyle: 'none',
  '& > li': { py: 1.25, borderBottom: 1, borderColor: 'divider' },
}
