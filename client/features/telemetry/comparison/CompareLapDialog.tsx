/*
 * Lets the user pick a recording from the same track and then one of its laps. Choosing a
 * recording sets otherId, which loads that session and shows the lap field; its best lap is
 * preselected until the user picks another. Nothing leaves the dialog until Compare passes both
 * numbers to onSelect, and closing is left to the parent.
 */
import { Button, List, ListItemButton, ListItemText, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { type Formatters, useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { SelectField } from '@/client/ui/forms/SelectField'
import { lapsThatCount, type TelemetrySession, type TelemetrySummary } from '@/contract/telemetry'
import { useTelemetrySession, useTelemetrySessions } from '../telemetryService'
import type { LapChoice } from './useComparedLap'

type Props = {
  /** The current recording, which is not offered. */
  sessionId: string
  track: { id: string; name: string }
  onClose: () => void
  onSelect: (choice: LapChoice) => void
}

/** Selects a lap of another recording on the same track. */
export function CompareLapDialog({ sessionId, track, onClose, onSelect }: Props) {
  const [otherId, setOtherId] = useState<string>()
  // Undefined means that the user has not picked a lap, so the best one applies.
  const [typed, setTyped] = useState<string>()
  const other = useTelemetrySession(otherId)
  const figures = useFormatters()
  // Becomes 0 while the session is loading or if it has no best lap, and 0 keeps Compare disabled.
  // A picked "3" wins over a best lap of 5.
  const lapNumber = Number(typed ?? other.data?.bestLapNumber ?? 0)
  return (
    <ResponsiveDialog
      open
      onClose={onClose}
      title="Compare Lap"
      maxWidth="sm"
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button
            variant="contained"
            disabled={!otherId || !other.data || !lapNumber}
            onClick={() => otherId && onSelect({ sessionId: otherId, lapNumber })}
          >
            Compare
          </Button>
        </>
      }
    >
      <Typography sx={{ mb: 2 }}>
        Select a session at <strong>{track.name}</strong> and a lap to compare with.
      </Typography>
      <Loaded reads={useTelemetrySessions({ trackId: track.id })}>
        {(sessions) => (
          <Sessions
            sessions={sessions.filter(({ id, totalLaps }) => id !== sessionId && totalLaps > 0)}
            chosen={otherId}
            onChoose={(id) => {
              setOtherId(id)
              // A lap picked in the previous recording may not exist in this one, so the choice
              // falls back to the best lap.
              setTyped(undefined)
            }}
          />
        )}
      </Loaded>
      {otherId && (
        <Loaded reads={other}>
          {(session) => (
            <SelectField
              label="Lap"
              value={String(lapNumber)}
              options={lapOptions(session, figures)}
              onChange={({ target }) => setTyped(target.value)}
            />
          )}
        </Loaded>
      )}
    </ResponsiveDialog>
  )
}

/**
 * Values are strings for the select field; the dialog turns the chosen one back into a number.
 * Only laps that lapsThatCount lets through are offered.
 */
const lapOptions = ({ laps, bestLapNumber }: TelemetrySession, { lapTime }: Formatters) =>
  lapsThatCount(laps).map(({ lapNumber, lapTimeMs }) => ({
    value: String(lapNumber),
    label: `Lap ${lapNumber} — ${lapTime(lapTimeMs)}${lapNumber === bestLapNumber ? ' (Best)' : ''}`,
  }))

type SessionsProps = {
  sessions: TelemetrySummary[]
  chosen: string | undefined
  onChoose: (id: string) => void
}

/**
 * Lists the recordings it is given; the dialog has already removed the current one and those
 * without laps.
 */
function Sessions({ sessions, chosen, onChoose }: SessionsProps) {
  const { lapTime } = useFormatters()
  const { i18n } = useTranslation()
  // Also reached when the track has recordings but that filter left none.
  if (sessions.length === 0)
    return (
      <Typography color="textSecondary">
        No other sessions at this track to compare with.
      </Typography>
    )
  // Rendered as a div because the ListItemButtons are divs themselves, which may not be direct
  // children of a ul.
  return (
    <List component="div" sx={{ maxHeight: 250, overflow: 'auto', mb: 2 }}>
      {sessions.map(({ id, date, totalLaps, bestLapTimeMs, motorcycle }) => (
        <ListItemButton key={id} selected={id === chosen} onClick={() => onChoose(id)}>
          <ListItemText
            primary={formatDateTime(date, i18n.language)}
            secondary={[
              `${totalLaps} laps · Best: ${bestLapTimeMs ? lapTime(bestLapTimeMs) : '-'}`,
              ...(motorcycle ? [motorcycleName(motorcycle)] : []),
            ].join(' · ')}
          />
        </ListItemButton>
      ))}
    </List>
  )
}
