import L from 'leaflet'
import type { GeoPoint } from '@/client/ui/map/geoPoint'

/** A line on the map. With a colour for each point, a segment has the colour of its first point. */
export type RacingLine<Point extends GeoPoint = GeoPoint> = {
  points: Point[]
  colour: string | ((point: Point) => string)
  /** In pixels. */
  width: number
}

/** Shorter segments, in pixels, are merged. */
const leastStep = 2

/**
 * A Leaflet layer that draws thousands of short lines on one canvas. As separate Leaflet objects
 * they would freeze a phone.
 */
export class RacingLayer<Point extends GeoPoint> extends L.Layer {
  private readonly canvas = L.DomUtil.create('canvas')
  private readonly lines: RacingLine<Point>[]

  constructor(lines: RacingLine<Point>[]) {
    super()
    this.lines = lines
  }

  override onAdd(map: L.Map) {
    map.getPanes().overlayPane.append(this.canvas)
    this.canvas.style.pointerEvents = 'none'
    map.on('move zoomend viewreset resize', this.draw)
    map.on('zoomstart', this.hide)
    this.draw()
    return this
  }

  override onRemove(map: L.Map) {
    map.off('move zoomend viewreset resize', this.draw)
    map.off('zoomstart', this.hide)
    this.canvas.remove()
    return this
  }

  /** Hides the line during the zoom animation, and redraws it afterwards. */
  private readonly hide = () => {
    this.canvas.style.visibility = 'hidden'
  }

  private readonly draw = () => {
    const map = this._map
    const context = this.canvas.getContext('2d')
    if (!map || !context) return
    const { x: width, y: height } = map.getSize()
    const scale = window.devicePixelRatio || 1
    Object.assign(this.canvas, { width: width * scale, height: height * scale })
    Object.assign(this.canvas.style, {
      width: `${width}px`,
      height: `${height}px`,
      visibility: '',
    })
    L.DomUtil.setPosition(this.canvas, map.containerPointToLayerPoint([0, 0]))
    context.scale(scale, scale)
    context.lineCap = 'round'
    context.lineJoin = 'round'
    for (const line of this.lines) drawLine(context, map, line)
  }
}

function drawLine<Point extends GeoPoint>(
  context: CanvasRenderingContext2D,
  map: L.Map,
  { points, colour, width }: RacingLine<Point>,
) {
  // Leaflet's own conversion rounds to whole pixels, which would make the line tremble
  const corner = map.getPixelOrigin().subtract(map.layerPointToContainerPoint([0, 0]))
  const placeOf = ({ lat, lng }: GeoPoint) => map.project([lat, lng]).subtract(corner)
  context.lineWidth = width
  const [first] = points
  if (!first) return
  let last = { point: first, ...placeOf(first) }
  const isPlain = typeof colour === 'string'
  if (isPlain) context.strokeStyle = colour
  context.beginPath()
  context.moveTo(last.x, last.y)
  for (const [index, point] of points.entries()) {
    const { x, y } = placeOf(point)
    const isEnd = index === points.length - 1
    if (!isEnd && Math.hypot(x - last.x, y - last.y) < leastStep) continue
    context.lineTo(x, y)
    if (!isPlain) {
      context.strokeStyle = colour(last.point)
      context.stroke()
      context.beginPath()
      context.moveTo(x, y)
    }
    last = { point, x, y }
  }
  if (isPlain) context.stroke()
}
