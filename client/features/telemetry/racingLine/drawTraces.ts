/*
 * Draws the comparison chart of speed over distance on a canvas, with heart rate on a second axis
 * when it was measured. The caller supplies the traces and the scales derived from them; two small
 * converters, toX and the function built by on, turn metres and values into pixels, and every
 * later step uses them. Painting order matters, since later strokes cover earlier ones: grid and
 * labels come first, then the laps, then the heart rate.
 */
import { colours } from '@/client/ui/theme/colours'
import type { Formatters } from '@/client/ui/formats/useFormatters'
import type { TrajectoryPoint } from '@/contract/telemetry'
import { edge } from './lineColours'
import { distanceTicks, type scalesOf, ticks, type Trace } from './speedScales'

type Size = { width: number; height: number; left: number; right: number }
type Drawing = {
  traces: Trace[]
  scales: ReturnType<typeof scalesOf>
  size: Size
  figures: Formatters
}

/**
 * Space in CSS pixels above and below the plot. The BPM caption sits in the upper strip and the
 * distance labels in the lower one.
 */
const [top, bottom] = [20, 30]

/** Colour of the heart rate zone. */
export const heartColour = (beats: number) =>
  beats >= 170 ? '#dc2626' : beats >= 140 ? '#ea580c' : beats >= 100 ? '#ca8a04' : '#16a34a'

export function drawTraces(canvas: HTMLCanvasElement, { traces, scales, size, figures }: Drawing) {
  const context = canvas.getContext('2d')
  if (!context) return
  const { width, height, left, right } = size
  const density = window.devicePixelRatio || 1
  // Setting the size also clears the canvas and resets its context, so a redraw starts blank and
  // the scale below does not add up. At density 2 a width of 600 gives 1200 real pixels, still
  // addressed as 600.
  Object.assign(canvas, { width: width * density, height: height * density })
  context.scale(density, density)
  const [plotWidth, plotHeight] = [width - left - right, height - top - bottom]
  const toX = (metres: number) => left + (metres / scales.span) * plotWidth
  // The vertical axis of a canvas grows downwards, hence the subtraction: on an axis from 20 to
  // 240, the value 130 lands halfway up the plot.
  const on = (axis: { bottom: number; top: number }) => (value: number) =>
    top + plotHeight - ((value - axis.bottom) / (axis.top - axis.bottom)) * plotHeight
  const toY = on(scales.speed)

  context.font = '12px Roboto, sans-serif'
  context.fillStyle = colours.text2
  context.strokeStyle = colours.line
  // On an empty path the first lineTo merely sets the starting point, so no moveTo is needed.
  const stroke = (points: [number, number][]) => {
    context.beginPath()
    for (const [x, y] of points) context.lineTo(x, y)
    context.stroke()
  }
  context.textAlign = 'right'
  context.textBaseline = 'middle'
  const perKmh = figures.inSpeedUnit(1)
  // Ticks are round in the displayed unit, not in km/h. If 1 km/h shows as 0.62, a bottom of 20
  // becomes 12.4 and the first tick 20, drawn at about 32.3 km/h.
  const shown = {
    bottom: Math.ceil((scales.speed.bottom * perKmh) / 20) * 20,
    top: scales.speed.top * perKmh,
  }
  for (const speed of ticks(shown, 40)) {
    stroke([
      [left, toY(speed / perKmh)],
      [width - right, toY(speed / perKmh)],
    ])
    context.fillText(String(speed), left - 8, toY(speed / perKmh))
  }
  context.textAlign = 'center'
  for (const metres of distanceTicks(scales.span)) {
    stroke([
      [toX(metres), top],
      [toX(metres), top + plotHeight],
    ])
    context.fillText(figures.distance(metres / 1000), toX(metres), top + plotHeight + 12)
  }
  context.save()
  context.translate(9, top + plotHeight / 2)
  context.rotate(-Math.PI / 2)
  context.fillText(`Speed (${figures.speedUnit})`, 0, 0)
  context.restore()

  context.lineJoin = 'round'
  // the selected lap is drawn last; it is narrow, so that the other stays visible where both are
  // equal
  const lines = traces
    .map(({ points, color }, index) => ({
      color,
      width: index === 0 ? 2 : 4,
      places: points.map(({ distance, speed }): [number, number] => [toX(distance), toY(speed)]),
    }))
    .toReversed()
  // All outlines are painted before all lines, so that no outline covers the other lap. The extra
  // 1.5 leaves 0.75 visible on either side.
  const edges =
    lines.length > 1 ? lines.map((line) => ({ ...line, color: edge, width: line.width + 1.5 })) : []
  for (const { color, width: thick, places } of [...edges, ...lines]) {
    context.lineWidth = thick
    context.strokeStyle = color
    stroke(places)
  }
  if (!scales.heart) return
  const toBeats = on(scales.heart)
  context.textAlign = 'left'
  for (const beats of ticks(scales.heart, 20))
    context.fillText(String(beats), width - right + 6, toBeats(beats))
  context.fillText('BPM', width - right + 6, 8)
  context.lineWidth = 1.5
  // Set after the labels, which therefore stay opaque. It lasts until the next call resets the
  // context.
  context.globalAlpha = 0.6
  const isMeasured = (
    point: TrajectoryPoint,
  ): point is TrajectoryPoint & { heartRateBpm: number } => point.heartRateBpm !== null
  for (const { points } of traces) {
    // Points without a heart rate are dropped first, so the line bridges a gap with a straight
    // segment. Each segment has its own stroke because its colour comes from the zone of its first
    // point.
    const beating = points.filter(isMeasured)
    for (const [index, to] of beating.entries()) {
      const from = beating[index - 1]
      if (!from) continue
      context.strokeStyle = heartColour(from.heartRateBpm)
      stroke([from, to].map(({ distance, heartRateBpm }) => [toX(distance), toBeats(heartRateBpm)]))
    }
  }
}
