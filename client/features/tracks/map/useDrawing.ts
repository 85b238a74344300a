import { useState } from 'react'
import type { GeoLine, GeoPoint, TrackMapEditMode } from '../trackGeometry'

export type DrawingProps = {
  /** Resets the drawing when it changes; pass an empty list to clear it. */
  trackOutline?: GeoPoint[]
  onStartFinishChange?: (line: GeoLine) => void
  onSectorAdd?: (line: GeoLine) => void
  /** Receives the complete new outline. */
  onOutlineChange?: (outline: GeoPoint[]) => void
  onCornerAdd?: (apex: GeoPoint) => void
}

/** Turns clicks on the map into lines and points, depending on the mode. */
export function useDrawing(mode: TrackMapEditMode, { trackOutline, ...props }: DrawingProps) {
  const [given, setGiven] = useState(trackOutline)
  const [outline, setOutline] = useState(trackOutline ?? [])
  const [firstPoint, setFirstPoint] = useState<GeoPoint>()

  if (trackOutline !== given) {
    setGiven(trackOutline)
    if (trackOutline) setOutline(trackOutline)
  }
  if (mode === 'none' && firstPoint) setFirstPoint(undefined)

  function changeOutline(points: GeoPoint[]) {
    setOutline(points)
    props.onOutlineChange?.(points)
  }

  function press(point: GeoPoint) {
    if (mode === 'outline') return changeOutline([...outline, point])
    if (mode === 'corner') return props.onCornerAdd?.(point)
    if (!firstPoint) return setFirstPoint(point)
    const take = mode === 'startFinish' ? props.onStartFinishChange : props.onSectorAdd
    setFirstPoint(undefined)
    take?.({ point1: firstPoint, point2: point })
  }

  return { outline, firstPoint, press, clearOutline: () => changeOutline([]) }
}
