/*
 * Shows a track on a map with its outline, traces, timing lines and corners, and lets the user
 * draw when it is editable. Clicks go from BaseMap to useDrawing, which keeps the outline and a
 * half-finished line and reports results through the callbacks in the props. Finished timing lines
 * and corners are not kept here: they appear once the caller passes them back as props.
 */
import { Box, Button } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { BaseMap } from '@/client/ui/map/BaseMap'
import type { GeoLine, GeoPoint, SectorLine, TrackMapEditMode } from '../trackGeometry'
import { CornerDots, type CornerProps } from './CornerDots'
import { MapLegend } from './MapLegend'
import { MapLine } from './MapLine'
import { mapColours } from './mapColours'
import { LineEnd, TimingLine } from './TimingLine'
import { type DrawingProps, useDrawing } from './useDrawing'

/**
 * The label serves as React key and as legend text, so it must be unique among the traces.
 */
export type TrackMapTrace = { points: GeoPoint[]; color: string; label: string }

export type TrackMapProps = DrawingProps &
  CornerProps & {
    /** Initial centre. When it changes, the map moves there. */
    center?: GeoPoint
    zoom?: number
    satellite?: boolean
    /** Pixels or a CSS length; at least 400 pixels. */
    height?: number | string
    startFinishLine?: GeoLine
    sectorLines?: SectorLine[]
    traces?: TrackMapTrace[]
    /**
     * Without this, editMode has no effect.
     */
    editable?: boolean
    /** What a click on the map draws. */
    editMode?: TrackMapEditMode
  }

/**
 * Used when the caller gives no centre. As a constant outside the component it stays the same
 * object between renders.
 */
const poznan = { lat: 52.42, lng: 16.81 }

export function TrackMap({
  center = poznan,
  zoom = 15,
  satellite = true,
  ...props
}: TrackMapProps) {
  const { t } = useTranslation('tracks')
  // CornerDots receives the props without these defaults and sets its own for cornerMarkers.
  const { startFinishLine, sectorLines = [], traces = [], cornerMarkers = [], height = 400 } = props
  // Both props are needed to draw: a map that is editable but has no editMode also ends up with
  // 'none'.
  const mode = props.editable ? (props.editMode ?? 'none') : 'none'
  // The outline shown comes from here and not from the props, so new points appear at once. In
  // mode 'none' the map gets no press handler, because press would take the click as the first
  // point of a line.
  const { outline, firstPoint, press, clearOutline } = useDrawing(mode, props)

  return (
    <Box sx={{ ...frame, height }}>
      <BaseMap {...{ center, zoom, satellite }} onPress={mode === 'none' ? undefined : press}>
        {outline.length > 1 && (
          <MapLine points={outline} color={mapColours.outline} weight={3} opacity={0.8} />
        )}
        {traces.map(({ points, color, label }) => (
          <MapLine key={label} points={points} color={color} weight={2} opacity={0.8} />
        ))}
        {sectorLines.map(({ sectorNumber: number, line }) => (
          <TimingLine key={number} line={line} kind="sector" name={`Sector ${number}`} />
        ))}
        {startFinishLine && (
          <TimingLine line={startFinishLine} kind="startFinish" name="Start/Finish" />
        )}
        {firstPoint && (mode === 'startFinish' || mode === 'sector') && (
          <LineEnd at={firstPoint} kind={mode} name="First point" />
        )}
        <CornerDots {...props} isEditing={mode === 'corner'} />
      </BaseMap>
      {mode !== 'none' && <Box sx={hint}>{t(`drawing.hint.${mode}`, hints[mode])}</Box>}
      <MapLegend
        hasStartFinish={Boolean(startFinishLine)}
        sectors={sectorLines.length}
        outlinePoints={outline.length}
        corners={cornerMarkers.length}
        traces={traces}
      />
      {mode === 'outline' && outline.length > 0 && (
        <Button variant="contained" size="small" onClick={clearOutline} sx={clear}>
          {t('drawing.clearOutline', 'Clear Outline')}
        </Button>
      )}
    </Box>
  )
}

/**
 * Default texts by mode. There is no entry for 'none', so the hint is rendered in the other modes
 * only.
 */
const hints = {
  startFinish: 'Click two points to draw Start/Finish line',
  sector: 'Click two points to draw Sector line',
  outline: 'Click to add outline points',
  corner: 'Click on map to add corner apex (drag markers to move, click marker to edit)',
}

/**
 * The minimum wins over a smaller height: 300 still gives a map 400 pixels high. The relative
 * position anchors the hint, the legend and the button.
 */
const frame = { position: 'relative', minHeight: 400, overflow: 'hidden', borderRadius: 2 }
/**
 * Centred by moving the left edge to the middle and then back by half its own width. It ignores
 * the pointer, so one can draw beneath it.
 */
const hint = {
  position: 'absolute',
  top: 10,
  left: '50%',
  translate: '-50%',
  width: 'max-content',
  maxWidth: 'calc(100% - 132px)', // leaves room for the zoom buttons
  px: 1.5,
  py: 0.75,
  borderRadius: 2,
  color: '#fff',
  bgcolor: 'rgba(8,16,38,.78)',
  fontSize: 13,
  textAlign: 'center',
  pointerEvents: 'none',
}
/**
 * Sits in the corner opposite the legend.
 */
const clear = { position: 'absolute', right: 8, bottom: 28 }
