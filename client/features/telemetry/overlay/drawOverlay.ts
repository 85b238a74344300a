/*
 * Draws a video picture and the telemetry panels over it, for the live preview and the export
 * alike. For a given second it looks up the values once and then adds panels step by step: speed
 * and lap for all templates, then lean, forces and heart rate, then engine speed and throttle for
 * the largest. Positions are pixels of a fixed frame, so the target canvas must have that size.
 * The helpers set the styles they need on the shared context before drawing.
 */
import { convertDistance, speedUnits } from '@/client/ui/formats/unitFormatters'
import type { DistanceUnit } from '@/contract/settings'
import type { OverlayData } from '@/contract/telemetry'
import { type FrameValues, frameValues, lapTimeText } from './frameValues'

export type TemplateKey = 'minimal' | 'standard' | 'race'

export const templates: Record<TemplateKey, { label: string; description: string }> = {
  minimal: { label: 'Minimal', description: 'Speed, lap timer, lap number' },
  standard: { label: 'Standard', description: '+ lean angle, lateral G, longitudinal G, HR' },
  race: { label: 'Race', description: '+ sector delta, throttle %, RPM (if available)' },
}

/** Size of the exported video. */
export const frameSize = { width: 1920, height: 1080 }
const { width: W, height: H } = frameSize

/**
 * The preview draws on a canvas of the page, the export on one outside it.
 */
type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D
type Place = { x: number; y: number; w: number; h: number }

/**
 * The keys are named like the context's properties, so a style can be assigned to the context as
 * it is.
 */
const fonts = {
  label: { font: '600 12px Inter, system-ui, sans-serif', fillStyle: 'rgba(255, 255, 255, 0.65)' },
  large: { font: 'bold 36px "SF Mono", "Roboto Mono", monospace', fillStyle: '#fff' },
  medium: { font: 'bold 20px "SF Mono", "Roboto Mono", monospace', fillStyle: '#fff' },
}

/**
 * Leaves the dark fill colour set on the context, so whatever is drawn on the panel must choose
 * its own colour afterwards.
 */
function panel(context: Context, { x, y, w, h }: Place) {
  context.fillStyle = 'rgba(0, 0, 0, 0.55)'
  context.beginPath()
  context.roundRect(x, y, w, h, 8)
  context.fill()
}

/**
 * The point is the top left corner of the text, or its bottom right corner with isRight.
 * Right-aligned figures thus keep their edge while the number of digits changes.
 */
function write(
  context: Context,
  text: string,
  [x, y]: [number, number],
  { style, isRight = false }: { style: keyof typeof fonts; isRight?: boolean },
) {
  Object.assign(context, fonts[style])
  context.textAlign = isRight ? 'right' : 'left'
  context.textBaseline = isRight ? 'bottom' : 'top'
  context.fillText(text, x, y)
}

type Metric = { name: string; value: number | undefined; unit: string; digits?: number }

function metric(context: Context, place: Place, { name, value, unit, digits = 1 }: Metric) {
  const { x, y, w, h } = place
  panel(context, place)
  write(context, name, [x + 12, y + 8], { style: 'label' })
  // Compares with undefined, so a measured 0 is written as "0.0" and only a missing value becomes
  // a dash.
  const text = value === undefined ? '—' : value.toFixed(digits)
  write(context, text + unit, [x + w - 12, y + h - 10], { style: 'medium', isRight: true })
}

function drawSpeed(context: Context, kmh: number | undefined, unit: DistanceUnit) {
  const place = { x: 32, y: H - 110, w: 200, h: 80 }
  // The panel ends at x = 232. The number ends 50 px before that, at 182, which leaves room for
  // the unit, ending at 220.
  const [right, bottom] = [place.x + place.w, place.y + place.h - 14]
  panel(context, place)
  write(context, 'SPEED', [place.x + 16, place.y + 10], { style: 'label' })
  // Converting the kilometres covered in an hour as a distance gives the speed in the chosen unit.
  const speed = kmh === undefined ? '—' : convertDistance(kmh, 'km', unit).toFixed(0)
  write(context, speed, [right - 50, bottom], { style: 'large', isRight: true })
  write(context, speedUnits[unit], [right - 12, bottom], { style: 'label', isRight: true })
}

function drawLap(context: Context, { lapNumber, lapTime }: FrameValues) {
  // Mirrors the speed panel: it ends at x = 1888, also 32 px from the edge.
  const place = { x: W - 232, y: H - 110, w: 200, h: 80 }
  panel(context, place)
  write(context, `LAP ${lapNumber ?? '—'}`, [place.x + 16, place.y + 10], { style: 'label' })
  write(context, lapTimeText(lapTime), [place.x + place.w - 16, place.y + place.h - 14], {
    style: 'large',
    isRight: true,
  })
}

/** A bar that fills from the bottom. */
function drawThrottle(context: Context, percent: number) {
  const place = { x: 32, y: H / 2 - 80, w: 28, h: 160 }
  // The height of the bar, limited to 0–100% so it stays inside the panel with a 2 px margin: 50%
  // gives 78 of 156 px, and 120% gives 156. Canvas y grows downwards, so the top of the bar is the
  // bottom minus this height.
  const open = (Math.min(100, Math.max(0, percent)) / 100) * (place.h - 4)
  panel(context, place)
  context.fillStyle = '#4caf50'
  context.fillRect(place.x + 2, place.y + place.h - 2 - open, place.w - 4, open)
  write(context, 'THR', [place.x + place.w, place.y - 4], { style: 'label', isRight: true })
}

export type Overlay = { data: OverlayData; template: TemplateKey; distanceUnit: DistanceUnit }

/** Draws one frame of the video with its overlay. */
export function renderOverlayFrame(
  context: Context,
  picture: CanvasImageSource,
  { data, template, distanceUnit, seconds }: Overlay & { seconds: number },
) {
  // Must come first: the picture covers the whole canvas, so it wipes the previous frame and would
  // hide panels drawn earlier. It is stretched to the frame if its proportions differ.
  context.drawImage(picture, 0, 0, W, H)
  const values = frameValues(data, seconds)
  drawSpeed(context, values.speed, distanceUnit)
  drawLap(context, values)
  if (template === 'minimal') return
  // These three are drawn even without a value, as a dash, so the row doesn't jump.
  const row = [
    { name: 'LEAN', value: values.lean, unit: '°' },
    { name: 'gLat', value: values.gLat, unit: 'g' },
    { name: 'gLon', value: values.gLon, unit: 'g' },
  ]
  // Three panels of 140 px with gaps of 30 px take 480 px, so they start at x = 720, 890 and 1060
  // and are centred in the frame.
  for (const [index, figure] of row.entries())
    metric(context, { x: (W - 480) / 2 + index * 170, y: 24, w: 140, h: 60 }, figure)
  // Unlike the row above, this panel is left out without a value, since a recording may have no
  // heart rate at all.
  if (values.hr !== undefined)
    metric(
      context,
      { x: W / 2 - 70, y: H - 80, w: 140, h: 50 },
      { name: 'HR', value: values.hr, unit: ' bpm' },
    )
  if (template !== 'race') return
  if (values.rpm !== undefined)
    metric(
      context,
      { x: W - 172, y: 24, w: 140, h: 60 },
      { name: 'RPM', value: values.rpm, unit: '', digits: 0 },
    )
  if (values.throttle !== undefined) drawThrottle(context, values.throttle)
}
