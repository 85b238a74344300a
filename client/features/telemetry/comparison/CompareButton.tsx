/*
 * Shows one of two buttons, depending on whether a lap is being compared: one ends the comparison,
 * the other opens the dialog. A choice in the dialog goes to compared, which the caller owns; only
 * the open state lives here.
 */
import { Button } from '@mui/material'
import { useEffect, useState } from 'react'
import { lazyDialog } from '@/client/ui/dialogs/lazyDialog'
import type { TelemetrySession } from '@/contract/telemetry'
import type { ComparedLap } from './useComparedLap'

const CompareLap = lazyDialog(async () => (await import('./CompareLapDialog')).CompareLapDialog)

type Props = { session: TelemetrySession; compared: ComparedLap }

/** Adds a lap of another recording for comparison, or removes it. */
export function CompareButton({ session, compared }: Props) {
  const [isOpen, setOpen] = useState(false)
  const { track } = session
  // Loads the dialog's code ahead of the click. `void` keeps the effect from returning a value,
  // which React would take for a cleanup function.
  useEffect(() => void CompareLap.preload(), [])
  // Must stay below the hooks, which have to run on every render.
  if (!track) return null
  return (
    <>
      {compared.lap ? (
        <Button variant="contained" onClick={compared.end} sx={{ ml: 'auto' }}>
          Exit Compare
        </Button>
      ) : (
        <Button variant="outlined" onClick={() => setOpen(true)} sx={{ ml: 'auto' }}>
          Compare Lap
        </Button>
      )}
      {isOpen && (
        <CompareLap
          sessionId={session.id}
          track={track}
          onClose={() => setOpen(false)}
          onSelect={(choice) => {
            compared.choose(choice)
            setOpen(false)
          }}
        />
      )}
    </>
  )
}
