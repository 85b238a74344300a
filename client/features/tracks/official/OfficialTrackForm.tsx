/*
 * Holds the editable state of an official track and connects the field sections with the map.
 * Sections send partial changes and the map sends drawn lines; both end in one fields object, from
 * which all of them render again. The drawing mode is shared in the same way: a button sets it,
 * the map obeys it. Saving hands the current fields to useSaveOfficialTrack, which validates them
 * and knows what has changed.
 */
import { Box, Stack } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useRef, useState } from 'react'
import { useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { DrawnTrack } from '@/contract/tracks'
import { type GeoLine, positionOf, type TrackMapEditMode } from '../trackGeometry'
import { TrackMapComponent } from '../TrackMapComponent'
import { CircuitSearch } from './CircuitSearch'
import { DrawnGeometry } from './DrawnGeometry'
import { GeoJsonImport } from './GeoJsonImport'
import { OfficialDetails } from './OfficialDetails'
import { type OfficialFields, toFields, withImported } from './officialFields'
import { useSaveOfficialTrack } from './useSaveOfficialTrack'

export function OfficialTrackForm({ track }: { track: DrawnTrack }) {
  const navigate = useNavigate()
  const { enqueueSnackbar } = useSnackbar()
  const tell = (text: string) => enqueueSnackbar(text, briefly)
  // Converted once, on mount. A later track prop does not replace what has been typed.
  const [fields, setFields] = useState(() => toFields(track))
  const [mode, setMode] = useState<TrackMapEditMode>('none')
  const map = useRef<HTMLDivElement>(null)
  const { save, isSaving, isChanged } = useSaveOfficialTrack(track)
  useUnsavedChanges(() => isChanged(fields), isSaving)
  // Merges into the latest state, not the rendered one, so several changes in one event add up. A
  // key present with the value undefined clears its field.
  const change = (changes: Partial<OfficialFields>) => setFields((old) => ({ ...old, ...changes }))

  // On a narrow screen the button may be far below the map, so starting to draw scrolls the map
  // into view. Stopping leaves the page where it is.
  function draw(next: TrackMapEditMode) {
    setMode(next)
    if (next !== 'none') map.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' })
  }
  // Goes through withImported, so that the first line also gives a track without coordinates its
  // centre. Drawing then ends, since a track has one such line.
  function takeStartFinish(line: GeoLine) {
    setFields((old) => withImported(old, { startFinish: line }))
    setMode('none')
    tell('Start/Finish line set')
  }
  // The mode stays on, so that several sectors can be drawn in a row. With two sectors present the
  // new one gets number 3, which is free because deletion renumbers the rest.
  function addSector(line: GeoLine) {
    const sectorNumber = fields.sectors.length + 1
    change({ sectors: [...fields.sectors, { sectorNumber, line }] })
    tell(`Sector ${sectorNumber} added`)
  }

  return (
    <>
      <PageHeader
        title={`Edit Track: ${track.name}`}
        onBack={() => void navigate('/admin')}
        actionButton={{
          text: isSaving ? 'Saving...' : 'Save Changes',
          disabled: isSaving,
          // Passes the fields as typed; save itself refuses them if a number is out of range.
          onClick: () => save(fields),
        }}
      />
      <Box sx={columns}>
        <Stack>
          <OfficialDetails fields={fields} onChange={change} />
          <CircuitSearch name={fields.name} onApply={change} />
          <DrawnGeometry fields={fields} onChange={change} mode={mode} onDraw={draw} />
          <GeoJsonImport onImport={(part) => setFields((old) => withImported(old, part))} />
        </Stack>
        <Box ref={map} sx={mapPlace}>
          <TrackMapComponent
            center={positionOf(fields.lat, fields.lng)}
            zoom={16}
            height="100%"
            editable
            editMode={mode}
            startFinishLine={fields.startFinish}
            sectorLines={fields.sectors}
            trackOutline={fields.outline}
            onStartFinishChange={takeStartFinish}
            onSectorAdd={addSector}
            onOutlineChange={(outline) => change({ outline })}
          />
        </Box>
      </Box>
    </>
  )
}

/**
 * A minimum of 0 lets a column become narrower than its content instead of widening the page.
 */
const columns = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '400px minmax(0, 1fr)' },
  gap: 2,
  alignItems: 'start',
}
/** Sticky beside the fields; on phones the map comes first. */
const mapPlace = {
  position: { md: 'sticky' },
  top: 88,
  order: { xs: -1, md: 0 },
  height: { xs: 500, md: 'max(500px, calc(100vh - 200px))' },
  scrollMarginTop: 64,
}
/** Options of a short notice at the bottom, where it does not cover the map. */
const briefly = {
  variant: 'success',
  autoHideDuration: 2500,
  anchorOrigin: { vertical: 'bottom', horizontal: 'center' },
} as const
