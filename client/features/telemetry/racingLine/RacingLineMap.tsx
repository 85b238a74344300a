/*
 * Draws a lap on a satellite map, over a compared lap if there is one, with a dot on each that
 * follows the shared cursor. The chosen mode gives a range of values, mode and range give each
 * point its colour, and the resulting lines go to a RacingLayer. The small components inside
 * BaseMap render nothing themselves: they get the map from useMap and work on it in effects, once
 * it exists. Lines are rebuilt when the data or the mode changes, whereas dots move without
 * rendering.
 */
import { Box, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import L from 'leaflet'
import { memo, useEffect, useMemo, useState } from 'react'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import type { GeoPoint } from '@/client/ui/map/geoPoint'
import { BaseMap, useMap } from '@/client/ui/map/BaseMap'
import { phone } from '@/client/ui/theme/breakpoints'
import type { TrajectoryPoint } from '@/contract/telemetry'
import type { Cursor } from './cursor'
import { nearestPoint } from './lapPoints'
import {
  colourModes,
  colourOf,
  colourRange,
  comparedColours,
  edge,
  type Range,
  type RacingLineColorMode,
} from './lineColours'
import { type RacingLine, RacingLayer } from './RacingLayer'

type Props = {
  /**
   * Needs at least one point, because the centre of empty bounds can't be computed.
   * RacingLinePanel renders the map only for two or more.
   */
  trajectory: TrajectoryPoint[]
  /** A lap of another recording, drawn below. */
  compared?: TrajectoryPoint[]
  cursor: Cursor
}

const navy = '#1a2b63'

/** The racing line on a map, coloured by speed or another value. */
export const RacingLineMap = memo(function RacingLineMap({ trajectory, compared, cursor }: Props) {
  const [mode, setMode] = useState<RacingLineColorMode>('speed')
  // The range comes from the current lap alone, so the same colour can mean another speed after a
  // different lap is selected.
  const range = useMemo(() => colourRange(trajectory, mode), [trajectory, mode])
  // keeps the map section when another lap is selected
  const [bounds] = useState(() => L.latLngBounds(trajectory.map(({ lat, lng }) => [lat, lng])))
  // Memoised because Lines removes its layer and draws a new one whenever this array is a new
  // object.
  const lines = useMemo(
    () =>
      racingLines(trajectory, compared, (point) =>
        colourOf(colourModes[mode].valueOf(point), mode, range),
      ),
    [trajectory, compared, mode, range],
  )
  return (
    <Box sx={frame}>
      <BaseMap center={bounds.getCenter()} zoom={15} satellite>
        <Fitted bounds={bounds} />
        <Lines lines={lines} />
        {compared && <CursorDot points={compared} cursor={cursor} colour={comparedColours.other} />}
        <CursorDot points={trajectory} cursor={cursor} colour={navy} />
      </BaseMap>
      <ColourChoice mode={mode} onChange={setMode} />
      <RacingLineLegend mode={mode} range={range} />
    </Box>
  )
})

/**
 * Each line has a dark outline. Compared laps mostly overlap, so the current one is narrower and
 * leaves the other visible on both sides.
 */
const racingLines = (
  trajectory: TrajectoryPoint[],
  compared: TrajectoryPoint[] | undefined,
  colour: (point: TrajectoryPoint) => string,
): RacingLine<TrajectoryPoint>[] => [
  ...(compared
    ? [
        { points: compared, colour: edge, width: 13 },
        { points: compared, colour: comparedColours.other, width: 10 },
      ]
    : []),
  { points: trajectory, colour: edge, width: compared ? 6 : 8 },
  { points: trajectory, colour, width: compared ? 3 : 4.5 },
]

/**
 * The bounds stay the same object for the life of the map component, so the view is fitted once,
 * and later panning or zooming by the user is kept.
 */
function Fitted({ bounds }: { bounds: L.LatLngBounds }) {
  const map = useMap()
  useEffect(() => void map?.fitBounds(bounds, { padding: [30, 30], animate: false }), [map, bounds])
  return null
}

function Lines({ lines }: { lines: RacingLine<TrajectoryPoint>[] }) {
  const map = useMap()
  useEffect(() => {
    if (!map) return
    const layer = new RacingLayer(lines).addTo(map)
    // The layer takes its lines only in the constructor, so new lines need a new layer, and the
    // old one has to go first.
    return () => void layer.remove()
  }, [map, lines])
  return null
}

type DotProps = { points: (TrajectoryPoint & GeoPoint)[]; cursor: Cursor; colour: string }

/** Moves its DOM element directly, so that React does not re-render on every step. */
function CursorDot({ points, cursor, colour }: DotProps) {
  const map = useMap()
  useEffect(() => {
    if (!map) return
    // Leaflet shifts the marker pane as a whole while panning, so the dot needs no handler for
    // 'move', only for zooming.
    const dot = L.DomUtil.create('div', 'cursor-dot', map.getPanes().markerPane)
    dot.style.backgroundColor = colour
    const hide = () => {
      dot.hidden = true
    }
    // Runs on each cursor change and after a zoom. Without a cursor position or a nearest point,
    // the dot is hidden rather than left at its old place.
    function follow() {
      const metres = cursor.get()
      const point = metres === undefined ? undefined : nearestPoint(points, metres)
      // The map is checked again because TypeScript does not carry the check above into a function
      // declaration.
      if (!map || !point) return hide()
      dot.hidden = false
      // Leaflet positions the dot with a CSS transform, the property that this transition
      // animates.
      dot.style.transition = cursor.transition()
      L.DomUtil.setPosition(dot, map.latLngToLayerPoint(point))
    }
    // The cursor reports only later changes, so the first position must be set here.
    follow()
    const leave = cursor.subscribe(follow)
    // Layer positions are valid for one zoom level only. The dot is hidden while the level changes
    // and placed anew afterwards.
    map.on('zoomstart', hide)
    map.on('zoomend viewreset', follow)
    // Runs on unmounting and before each new run of the effect. A new colour or lap creates a new
    // dot, so the old one and its listeners must go.
    return () => {
      leave()
      map.off('zoomstart', hide)
      map.off('zoomend viewreset', follow)
      dot.remove()
    }
  }, [map, points, cursor, colour])
  return null
}

type ChoiceProps = { mode: RacingLineColorMode; onChange: (mode: RacingLineColorMode) => void }

/**
 * One mode stays selected: pressing the active button reports null, which is ignored. The buttons
 * follow the order of the entries in colourModes.
 */
const ColourChoice = ({ mode, onChange }: ChoiceProps) => (
  <ToggleButtonGroup
    exclusive
    value={mode}
    aria-label="Line colour"
    onChange={(_event, next: RacingLineColorMode | null) => next && onChange(next)}
    sx={choice}
  >
    {Object.entries(colourModes).map(([name, { button }]) => (
      <ToggleButton key={name} value={name}>
        {button}
      </ToggleButton>
    ))}
  </ToggleButtonGroup>
)

function RacingLineLegend({ mode, range }: { mode: RacingLineColorMode; range: Range }) {
  const { title, colours, text } = colourModes[mode]
  const figures = useFormatters()
  // The figures below the gradient are both ends and their mean: a range of 60 to 180 is labelled
  // 60, 120 and 180.
  const [from, to] = range
  // A mode without a title has no legend. The return has to come after the hook above, which must
  // run on every render.
  if (!title) return null
  return (
    <Box sx={legend}>
      <Typography variant="caption" component="div" sx={{ fontWeight: 600 }}>
        {title}
      </Typography>
      <Box
        sx={{
          height: 8,
          my: 0.5,
          borderRadius: 1,
          background: `linear-gradient(90deg, ${colours.join()})`,
        }}
      />
      <Box className="num" sx={{ display: 'flex', justifyContent: 'space-between', gap: 2 }}>
        {[from, (from + to) / 2, to].map((value, index) => (
          <span key={index}>{text(value, figures)}</span>
        ))}
      </Box>
    </Box>
  )
}

/**
 * The dot's margin of -10px is half its size, which puts its middle on the point instead of its
 * corner. The doubled leaflet-container class outweighs Leaflet's own background.
 */
const frame = {
  position: 'relative',
  height: { xs: 360, md: 450 },
  overflow: 'hidden',
  border: '1px solid var(--edge)',
  borderRadius: 2,
  '& .leaflet-container.leaflet-container': { backgroundColor: '#eef1f8' },
  '& .cursor-dot': {
    position: 'absolute',
    width: 20,
    height: 20,
    m: '-10px',
    border: '2px solid #fff',
    borderRadius: '50%',
    willChange: 'transform',
  },
}
/**
 * On a phone it spans from 62px to the right edge, with buttons of equal width.
 */
const choice = {
  position: 'absolute',
  top: 8,
  right: 8,
  bgcolor: '#fff',
  '& .MuiToggleButton-root': { px: { xs: 1.25, sm: 2 } },
  [phone]: { left: 62, '& .MuiToggleButton-root': { flex: 1, px: 0.5 } },
}
/**
 * Ignores the pointer, so the map can be dragged through the legend.
 */
const legend = {
  position: 'absolute',
  left: 8,
  bottom: 8,
  width: 230,
  px: 1.25,
  py: 0.75,
  border: '1px solid var(--edge)',
  borderRadius: 2,
  bgcolor: '#fff',
  fontSize: 12,
  pointerEvents: 'none',
  [phone]: { bottom: 26 }, // above the attribution of the map
}
