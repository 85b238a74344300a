/*
 * Offers the recent recordings with the telemetry sources of each and returns the id of one
 * source. A click only marks an entry; the parent learns of it when the user confirms. The sources
 * are loaded per recording by its own component, so the list appears before they have arrived.
 */
import { Button, Chip, List, ListItemButton, ListItemText, ListSubheader } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { type Formatters, useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { TelemetrySourceSummary, TelemetrySummary } from '@/contract/telemetry'
import { ownDataPrefix, useTelemetrySessions, useTelemetrySources } from '../telemetryService'

type Props = {
  /** The current selection, or the source from the address. */
  sourceId: string | undefined
  onClose: () => void
  onSelect: (sourceId: string) => void
}

/**
 * The number of recordings requested from the service.
 */
const latest = 30

/** Selects the data for the overlay: the phone's own data of a recording, or that of a camera. */
export function TelemetrySourcePicker({ sourceId, onClose, onSelect }: Props) {
  // A local copy, so cancelling leaves the parent's selection as it was. It starts with the
  // current source, which can therefore be confirmed again at once.
  const [chosen, setChosen] = useState(sourceId)
  return (
    <ResponsiveDialog
      open
      maxWidth="md"
      title="Choose telemetry source"
      onClose={onClose}
      actions={
        <>
          <Button variant="outlined" onClick={onClose}>
            Cancel
          </Button>
          <Button variant="contained" disabled={!chosen} onClick={() => chosen && onSelect(chosen)}>
            Use this source
          </Button>
        </>
      }
    >
      <Loaded
        reads={useTelemetrySessions({ limit: latest })}
        empty="No telemetry sessions yet — upload a Dizuzo session first."
      >
        {(sessions) => (
          <List disablePadding>
            {sessions.map((session) => (
              <SessionSources
                key={session.id}
                session={session}
                chosen={chosen}
                onChoose={setChosen}
              />
            ))}
          </List>
        )}
      </Loaded>
    </ResponsiveDialog>
  )
}

type SourcesProps = {
  session: TelemetrySummary
  chosen: string | undefined
  onChoose: (sourceId: string) => void
}

/**
 * A component per recording, because the hook that loads its sources can't be called in a loop
 * whose length changes.
 */
function SessionSources({ session, chosen, onChoose }: SourcesProps) {
  const { i18n } = useTranslation()
  // While this loads, or if it fails, the list of sources counts as empty and the entry for the
  // phone's own data remains usable.
  const sources = useTelemetrySources(session.id)
  const figures = useFormatters()
  // Shared by both kinds of entry. The id serves as key, as mark of the selection and as the value
  // passed up. For the phone's data it is a prefix plus the recording's id, which tells the hook's
  // callers that no separate source is meant.
  const entry = (id: string, chip: ReactNode, text: string, more: string) => (
    <ListItemButton
      key={id}
      selected={id === chosen}
      onClick={() => onChoose(id)}
      sx={{ gap: 1.5, flexWrap: { xs: 'wrap', sm: 'nowrap' } }}
    >
      {chip}
      <ListItemText primary={text} secondary={more} />
    </ListItemButton>
  )
  // A recording without a track has no name here. Filtering before joining avoids a stray
  // separator in the heading.
  const facts = [session.track?.name, formatDateTime(session.date, i18n.language)]
  return (
    <li>
      <ListSubheader component="div" sx={{ lineHeight: 2.5 }}>
        {facts.filter(Boolean).join(' · ')}
      </ListSubheader>
      {entry(
        ownDataPrefix + session.id,
        <Chip color="success" label="Dizuzo phone" />,
        session.avgHeartRate
          ? 'GPS, lean and heart rate of the phone'
          : 'GPS and lean of the phone',
        'Direct from the Dizuzo upload',
      )}
      {(sources.data ?? []).map((source) =>
        entry(
          source.id,
          <Chip label={source.sourceType.replaceAll('_', ' ')} />,
          `${source.fileName} · ${figuresOf(source, figures)}`,
          `Uploaded ${formatDateTime(source.uploadedAt, i18n.language)}`,
        ),
      )}
    </li>
  )
}

/**
 * Builds the short line after the file name. Parts that are missing are left out together with
 * their separator.
 */
function figuresOf(
  { summaryStats, syncMethod }: TelemetrySourceSummary,
  { number, speed }: Formatters,
) {
  const { duration_ms: duration, maxSpeed_kmh: maxSpeed } = summaryStats
  // The duration is converted from milliseconds to minutes, so 90,000 becomes 1.5. A top speed of
  // 0 counts as missing and is dropped, like an absent sync method.
  return [
    `${number(duration / 60_000, 1)} min`,
    maxSpeed && `max ${speed(maxSpeed)}`,
    syncMethod && `sync: ${syncMethod.replace('_', ' ')}`,
  ]
    .filter(Boolean)
    .join(' · ')
}
