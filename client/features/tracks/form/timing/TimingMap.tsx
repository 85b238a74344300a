/*
 * Connects the map on which a track is drawn with the places where the drawing is stored.
 * Start/finish line, outline and the track's sectors go up through onChange into the form's
 * geometry and are saved with the track, while the rider's own sectors go straight to
 * usePersonalSectors. Corner events go to the corner editor, whose dialogs are rendered below the
 * map. The selected mode decides what a drawing on the map means, and the selected view decides
 * which sector lines are shown and extended.
 */
import { Alert, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSearchParams } from 'react-router'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { type GeoLine, type GeoPoint, midpointOf, type TrackMapEditMode } from '../../trackGeometry'
import { TrackMapComponent } from '../../TrackMapComponent'
import { CornerDialogs } from '../corners/CornerDialogs'
import { useCornerEditor } from '../corners/useCornerEditor'
import type { TimingGeometry } from '../trackFields'
import { usePreviewUser } from '../usePreviewUser'
import { DrawingModes } from './DrawingModes'
import { GeometryControls } from './GeometryControls'
import { nextSectorNumber } from './sectorNumbers'
import { SectorViews } from './SectorViews'
import { usePersonalSectors } from './usePersonalSectors'

type Props = {
  /**
   * Without it the own sectors can't be shown, and their query sends no request.
   */
  trackId?: string
  /** Position from the coordinate fields. */
  position?: GeoPoint
  geometry: TimingGeometry
  /**
   * Takes just the members that changed; sectors and outline are passed as whole new arrays.
   */
  onChange: (changes: Partial<TimingGeometry>) => void
}

export function TimingMap({ trackId, position, geometry, onChange }: Props) {
  const { t } = useTranslation('tracks')
  const { startFinish, outline, sectors } = geometry
  const [address] = useSearchParams()
  const isForCorners = address.get('editMode') === 'corner' // opened from a recording, to mark the corners
  // The address sets the first mode only; after that the selection in DrawingModes counts.
  const [mode, setMode] = useState<TrackMapEditMode>(isForCorners ? 'corner' : 'startFinish')
  const [isOwnView, setOwnView] = useState(false)
  // The hook stands first because it must run on each render, also without a track id.
  const hasPreview = usePreviewUser() && Boolean(trackId)
  // The link from a recording offers the corners to users without the preview too.
  const hasCorners = hasPreview || isForCorners
  const personal = usePersonalSectors(trackId)
  const corners = useCornerEditor(trackId)
  // The own view shows the track's sectors until the rider has a line, so shown.length can be 3
  // while personal.lines is empty.
  const shown = isOwnView && personal.lines.length > 0 ? personal.lines : sectors

  // blocked until the corners and sectors have loaded, because a new one could overwrite an
  // existing number
  const unread = [corners.reading, personal.reading].find(({ isError }) => isError)

  // With three sectors on the track, the new line becomes number 4 and waits in the form until the
  // track is saved. In the own view it is saved at once.
  function addSector(line: GeoLine) {
    // Takes the count of the visible lines, so that a first own line continues after the track's
    // sectors instead of starting at 1.
    if (isOwnView) return personal.add(line, shown.length)
    const sectorNumber = nextSectorNumber(sectors.length)
    // Without a free number the line is dropped.
    if (sectorNumber) onChange({ sectors: [...sectors, { sectorNumber, line }] })
  }

  return (
    <Stack sx={{ gap: 2 }}>
      <DrawingModes
        hasStartFinish={Boolean(startFinish)}
        sectors={shown.length}
        isOwnView={isOwnView}
        outlinePoints={outline.length}
        corners={hasCorners && corners.reading.isSuccess ? corners.corners.length : undefined}
        selected={mode}
        onSelect={setMode}
      />
      <ErrorAlert error={unread?.error} onRetry={unread?.refetch} />
      <TrackMapComponent
        center={startFinish ? midpointOf(startFinish) : position}
        zoom={17}
        editable
        editMode={mode}
        startFinishLine={startFinish}
        sectorLines={shown}
        trackOutline={outline}
        onStartFinishChange={(line) => onChange({ startFinish: line })}
        onSectorAdd={addSector}
        onOutlineChange={(points) => onChange({ outline: points })}
        cornerMarkers={corners.corners}
        cornerSuggestions={corners.suggestions}
        onCornerAdd={corners.add}
        onCornerClick={corners.select}
        onCornerDragEnd={corners.move}
        onSuggestionClick={corners.confirm}
      />
      {hasPreview && (
        <SectorViews personal={personal} isOwnView={isOwnView} onChange={setOwnView} />
      )}
      <GeometryControls geometry={geometry} onChange={onChange} isOwnView={isOwnView} />
      {startFinish && (
        <Alert severity="success">
          {t(
            'drawing.isSet',
            'Start/finish line is set. This track will sync to your mobile app for lap timing.',
          )}
        </Alert>
      )}
      {shown.length > 0 && (
        <Alert severity="info">
          {t('drawing.sectorsDefined', '{{count}} sector line(s) defined for split timing.', {
            count: shown.length,
          })}
        </Alert>
      )}
      <CornerDialogs editor={corners} />
    </Stack>
  )
}
