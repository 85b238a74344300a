import L from 'leaflet'
import { useEffect } from 'react'
import { useMap } from '@/client/ui/map/MapGround'
import type { GeoPoint } from '../trackGeometry'

type Props = { points: GeoPoint[]; color: string; weight: number; opacity?: number }

/** An open line, to be drawn across: it takes no presses. */
export function MapLine({ points, color, weight, opacity = 1 }: Props) {
  const map = useMap()
  useEffect(() => {
    if (!map) return
    const line = L.polyline(points, { color, weight, opacity, interactive: false }).addTo(map)
    return () => void line.remove()
  }, [map, points, color, weight, opacity])
  return null
}
