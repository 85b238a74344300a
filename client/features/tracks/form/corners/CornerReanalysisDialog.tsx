/*
 * Shows how far the server has got with recalculating the given recordings. The outer component
 * decides whether anything is mounted, Running draws the dialog, and useProgress polls through
 * followReanalysis and feeds the counts back as state. Closing is blocked until the polling is
 * over, which happens when each recording has an answer or when the time limit has passed.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import {
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  LinearProgress,
  Stack,
  Typography,
} from '@mui/material'
import { useEffect, useState } from 'react'
import { askForCornerFacts, followReanalysis } from './reanalysis'

type Props = { open: boolean; sessionIds: string[]; onClose: () => void }

/** Progress of the recalculation of recordings after a corner was changed. */
export function CornerReanalysisDialog({ open, sessionIds, onClose }: Props) {
  // Returning null unmounts Running, which aborts its polling. It also keeps an empty list away
  // from the percentage below, where the total is the divisor.
  if (!open) return null
  // The key restarts progress at zero when a later change affects other recordings.
  return <Running key={sessionIds.join()} sessionIds={sessionIds} onClose={onClose} />
}

const sessions = (count: number) => `${count} session${count === 1 ? '' : 's'}`

function Running({ sessionIds, onClose }: Omit<Props, 'open'>) {
  const { done, failed, isOver } = useProgress(sessionIds)
  const total = sessionIds.length
  // Failures count as finished: 2 done and 1 failed out of 3 is complete. After a timeout isOver
  // is true while this stays false, and the dialog shows the "longer than usual" text.
  const isComplete = done + failed >= total

  return (
    <Dialog
      open
      fullWidth
      maxWidth="xs"
      onClose={isOver ? onClose : undefined}
      aria-labelledby="reanalysis-title"
    >
      <DialogTitle id="reanalysis-title">
        {isComplete ? 'Re-analysis complete' : `Re-analyzing ${sessions(total)}`}
      </DialogTitle>
      <DialogContent>
        <Stack sx={{ gap: 2 }}>
          <Typography>
            {isComplete
              ? `Updated corner facts for ${sessions(done)} on this track${failed > 0 ? ` (${failed} failed)` : ''}.`
              : 'Corner geometry changed — refreshing telemetry analytics for past sessions on this track. This usually takes ~30 seconds.'}
          </Typography>
          <div>
            <LinearProgress
              variant="determinate"
              value={((done + failed) / total) * 100}
              aria-label="Sessions analyzed"
            />
            <Typography variant="caption" className="num">
              {done + failed} / {total} complete
            </Typography>
          </div>
          {isComplete && (
            <Stack direction="row" sx={{ alignItems: 'center', gap: 1, color: 'success.main' }}>
              <CheckCircle /> Done — close to continue
            </Stack>
          )}
          {isOver && !isComplete && (
            <Typography>
              This takes longer than usual. The work goes on without this window.
            </Typography>
          )}
        </Stack>
      </DialogContent>
      <DialogActions>
        <Button variant="contained" disabled={!isOver} onClick={onClose}>
          {isOver ? 'Close' : 'Running...'}
        </Button>
      </DialogActions>
    </Dialog>
  )
}

function useProgress(sessionIds: string[]) {
  const [progress, setProgress] = useState({ done: 0, failed: 0, isOver: false })
  // The effect depends on the identity of the array, not its contents, so callers must pass the
  // same array between renders. A new one on each render would abort the polling and start it
  // again.
  useEffect(() => {
    const leaving = new AbortController()
    const way = { ask: askForCornerFacts, onProgress: setProgress, signal: leaving.signal }
    void followReanalysis(sessionIds, way)
    // Stops further requests and keeps late answers from reaching the state after unmounting.
    return () => leaving.abort()
  }, [sessionIds])
  return progress
}
