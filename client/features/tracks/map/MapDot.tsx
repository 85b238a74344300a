import L from 'leaflet'
import { useEffect, useEffectEvent } from 'react'
import { useMap } from '@/client/ui/map/BaseMap'
import type { GeoPoint } from '../trackGeometry'

type Props = {
  at: GeoPoint
  /** Diameter in pixels. */
  size: number
  color: string
  /** CSS border, like "2px solid #fff". */
  border?: string
  opacity?: number
  label?: string
  /** Colour of the label. */
  ink?: string
  /** Accessible name. */
  name: string
  onPress?: () => void
  /** Makes the marker draggable. If the promise rejects, it moves back. */
  onDrop?: (point: GeoPoint) => Promise<unknown> | undefined
}

/** A round marker. Its clicks are not passed on to the map. */
export function MapDot({ at: { lat, lng }, label = '', name, onPress, onDrop, ...look }: Props) {
  const { size, color, ink = '#000', border = '2px solid #fff', opacity = 1 } = look
  const map = useMap()
  const isPressable = Boolean(onPress)
  const isDraggable = Boolean(onDrop)
  const press = useEffectEvent(() => onPress?.())
  const drop = useEffectEvent((point: L.LatLng) => {
    const place = point.wrap()
    return onDrop?.({ lat: place.lat, lng: place.lng })
  })

  useEffect(() => {
    if (!map) return
    const icon = L.divIcon({
      className: '',
      iconSize: [size, size],
      html: circle({ label, color, ink, border }),
    })
    const marker = L.marker([lat, lng], {
      icon,
      opacity,
      draggable: isDraggable,
      autoPan: true, // a marker can be dragged beyond the visible area
      keyboard: isPressable,
      title: name,
      alt: name,
    })
    marker.on('click', () => press())
    marker.on('keypress', ({ originalEvent }) => {
      if (!['Enter', ' '].includes(originalEvent.key)) return
      originalEvent.preventDefault() // the space key would scroll the page
      press()
    })
    const putBack = () => marker.setLatLng([lat, lng])
    marker.on('dragend', () => void drop(marker.getLatLng())?.catch(putBack))
    marker.addTo(map)
    if (isPressable) marker.getElement()?.setAttribute('aria-label', name)
    return () => void marker.remove()
  }, [map, lat, lng, size, color, ink, border, opacity, label, name, isPressable, isDraggable])
  return null
}

function circle({
  label,
  color,
  ink,
  border,
}: Record<'label' | 'color' | 'ink' | 'border', string>) {
  const element = document.createElement('div')
  element.textContent = label
  Object.assign(element.style, {
    display: 'grid',
    placeItems: 'center',
    width: '100%',
    height: '100%',
    boxSizing: 'border-box',
    borderRadius: '50%',
    background: color,
    border,
    color: ink,
    fontWeight: '700',
    boxShadow: '0 1px 4px rgba(0,0,0,.5)',
  })
  return element
}
