/*
 * Plots speed against distance on a canvas and lets the pointer set the shared cursor. The chart
 * itself does not subscribe to the cursor: only Reading does, so a move shifts an overlay and
 * leaves the canvas untouched. Pointer positions are converted to metres in follow, and toX
 * converts metres back to pixels, so both must use the same margins as drawTraces.
 */
import { Box } from '@mui/material'
import { memo, type PointerEvent, useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { type Cursor, useCursor } from './cursor'
import { drawTraces } from './drawTraces'
import { nearestPoint } from './lapPoints'
import { scalesOf, type Trace } from './speedScales'

type Props = { traces: Trace[]; cursor: Cursor; height?: number }

/**
 * Left margin of the plot in pixels.
 */
const left = 50

/** Speed along the lap, with one line for each lap. */
export const SpeedTraceChart = memo(function SpeedTraceChart({
  traces,
  cursor,
  height = 200,
}: Props) {
  const canvas = useRef<HTMLCanvasElement>(null)
  // Stays 0 until the observer has measured the element, and nothing is drawn before that.
  const [width, setWidth] = useState(0)
  const figures = useFormatters()
  const scales = useMemo(() => scalesOf(traces), [traces])
  // The right margin is wider when there is a heart scale.
  const right = scales.heart ? 50 : 20
  const plot = width - left - right

  // React calls the returned function when the element is removed. The callback has to be stable,
  // or every render would disconnect the observer and create another.
  const measure = useCallback((element: HTMLElement) => {
    const observer = new ResizeObserver(() => setWidth(element.clientWidth))
    observer.observe(element)
    return () => observer.disconnect()
  }, [])
  useEffect(() => {
    if (canvas.current && width > 0)
      drawTraces(canvas.current, { traces, scales, size: { width, height, left, right }, figures })
  }, [traces, scales, width, height, right, figures])

  function follow({ clientX, currentTarget }: PointerEvent<HTMLElement>) {
    // With a width of 600 and margins of 50 and 20, the plot is 530 wide. A pointer 315 px from
    // the edge is 265 px along it, which is 2000 m for a span of 4000 m.
    const along = clientX - currentTarget.getBoundingClientRect().left - left
    // Over the margins the cursor is cleared, which also hides the dots on the map.
    cursor.set(along < 0 || along > plot ? undefined : (along / plot) * scales.span)
  }

  return (
    <Box
      ref={measure}
      onPointerMove={follow}
      onPointerDown={follow}
      onPointerLeave={() => cursor.set(undefined)}
      sx={{ position: 'relative', height, touchAction: 'pan-y', cursor: 'crosshair' }}
    >
      <canvas ref={canvas} style={{ width, height }}>
        Speed of {traces.map(({ lapNumber }) => `lap ${lapNumber}`).join(' and ')} over the distance
      </canvas>
      <Reading
        traces={traces}
        cursor={cursor}
        toX={(metres) => left + (metres / scales.span) * plot}
      />
    </Box>
  )
})

type ReadingProps = { traces: Trace[]; cursor: Cursor; toX: (metres: number) => number }

/** Beyond this position in pixels, the values are shown to the left of the cursor. */
const turnsAt = 260

/** The cursor with its values. Moves without re-rendering the chart. */
function Reading({ traces, cursor, toX }: ReadingProps) {
  const place = useRef<HTMLDivElement>(null)
  // Throttled, and used for the texts only. The line takes its position straight from the cursor
  // in the effect below.
  const metres = useCursor(cursor)
  const { distance, speed } = useFormatters()
  // Has no dependency list on purpose: toX is a new function on each render of the chart, and the
  // element exists only while there is a position. Running after every render places a new element
  // at once and follows a changed width.
  useEffect(() => {
    function follow() {
      const now = cursor.get()
      if (!place.current || now === undefined) return
      // In the example above, 2000 m gives 50 + 265 = 315 px. That is beyond turnsAt, so the box
      // opens to the left.
      const x = toX(now)
      place.current.style.transition = cursor.transition()
      place.current.style.transform = `translateX(${x}px)`
      place.current.classList.toggle('turned', x > turnsAt)
    }
    follow()
    return cursor.subscribe(follow)
  })
  if (metres === undefined) return null
  return (
    <Box ref={place} sx={at}>
      <Box sx={box}>
        {distance(metres / 1000, 2)}
        {traces.map(({ lapNumber, color, points }, index) => (
          <Box key={index} sx={{ '&::before': { bgcolor: color } }}>
            Lap {lapNumber}: {speed(nearestPoint(points, metres)?.speed ?? 0)}
          </Box>
        ))}
      </Box>
    </Box>
  )
}

/**
 * The offset of -1 centres the 2px line on the position. The rule for turned replaces the left
 * offset of the box with a right one.
 */
const at = {
  position: 'absolute',
  top: 20,
  bottom: 30,
  left: -1,
  borderLeft: '2px dashed #1a2b63',
  pointerEvents: 'none',
  willChange: 'transform',
  '&.turned > *': { left: 'auto', right: 10 },
}
/**
 * Starts 16px above the line's top, and never wraps, so its width follows the longest text.
 */
const box = {
  position: 'absolute',
  top: -16,
  left: 10,
  px: 1,
  py: 0.5,
  border: '1px solid var(--line)',
  borderRadius: 1,
  bgcolor: 'rgba(255,255,255,.94)',
  fontSize: 12,
  fontVariantNumeric: 'tabular-nums',
  whiteSpace: 'nowrap',
  pointerEvents: 'none',
  '& > div::before': {
    content: '""',
    display: 'inline-block',
    width: 10,
    height: 3,
    mr: 0.75,
    verticalAlign: 'middle',
  },
}
