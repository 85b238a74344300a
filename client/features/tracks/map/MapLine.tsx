import L from 'leaflet'
import { useEffect } from 'react'
import { useMap } from '@/client/ui/map/BaseMap'
import type { GeoPoint } from '../trackGeometry'

type Props = { points: GeoPoint[]; color: string; weight: number; opacity?: number }

/** A polyline that ignores clicks, so that one can draw across it. */
export function MapLine({ points, color, weight, opacity = 1 }: Props) {
  const map = useMap()
  useEffect(() => {
    if (!map) return
    const line = L.polyline(points, { color, weight, opacity, interactive: false }).addTo(map)
    return () => void line.remove()
  }, [map, points, color, weight, opacity])
  return null
}
