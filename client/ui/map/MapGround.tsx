import { Box } from '@mui/material'
import L from 'leaflet'
import 'leaflet/dist/leaflet.css'
import './map.css'
import {
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useEffectEvent,
  useState,
} from 'react'
import { env } from '@/client/api/env'
import { phone } from '../look/screenClass'
import { aimByKeys } from './aimByKeys'
import type { GeoPoint } from './geoPoint'

const MapContext = createContext<L.Map | undefined>(undefined)

/** The map that a line or a dot lies on; there is none before the first drawing. */
export const useMap = () => use(MapContext)

type Props = {
  /** A later one moves the view. A latitude or longitude of 0 is none. */
  center: GeoPoint
  /** At opening; after that it is the reader's. */
  zoom: number
  satellite: boolean
  /** A press on the ground draws: pressing twice must not zoom then. */
  onPress?: (point: GeoPoint) => void
  children: ReactNode
}

export function MapGround({ center, zoom, satellite, onPress, children }: Props) {
  const [map, setMap] = useState<L.Map>()
  const [opening] = useState({ center, zoom })
  const open = useCallback(
    (element: HTMLElement) => {
      const created = L.map(element, {
        ...opening,
        maxZoom: 19,
        zoomSnap: 0.25, // in whole steps, a track that is fitted in would leave half of the map empty
      })
      created.attributionControl.setPrefix(false)
      setMap(created)
      // it opens without a size in a dialog, a tab or a folded part
      const observer = new ResizeObserver(() => created.invalidateSize())
      observer.observe(element)
      return () => {
        observer.disconnect()
        created.remove()
        setMap(undefined)
      }
    },
    [opening],
  )
  useTiles(map, satellite)
  useView(map, center)
  usePress(map, onPress)

  return (
    <Box ref={open} component="section" aria-label="Track map" sx={ground}>
      <MapContext value={map}>{children}</MapContext>
    </Box>
  )
}

const ground = {
  position: 'absolute',
  inset: 0,
  zIndex: 0,
  '&.leaflet-container': { font: 'inherit', fontSize: 12, backgroundColor: '#3d4a5c' },
  '& .leaflet-control-attribution': { fontSize: 10, maxWidth: '60vw' },
  '&.leaflet-container .leaflet-bar a': {
    [phone]: { width: 44, height: 44, lineHeight: '44px' },
  },
} as const

/** What stands in for a picture that cannot be had: squares, so that moving is seen. */
const plainTile = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><path d="M0 256V0h256M0 128h256M128 0v256" fill="none" stroke="#fff" stroke-opacity=".12"/></svg>',
)}`

function useTiles(map: L.Map | undefined, satellite: boolean) {
  useEffect(() => {
    const { satelliteTiles, streetTiles } = env()
    const { url, attribution } = (satellite ? satelliteTiles : streetTiles) ?? {}
    const tiles = L.tileLayer(url || plainTile, {
      attribution,
      maxZoom: 19,
      errorTileUrl: plainTile,
    })
    if (map) tiles.addTo(map)
    return () => void tiles.remove()
  }, [map, satellite])
}

function useView(map: L.Map | undefined, { lat, lng }: GeoPoint) {
  useEffect(() => {
    if (lat && lng) map?.setView([lat, lng])
  }, [map, lat, lng])
}

function usePress(map: L.Map | undefined, onPress: Props['onPress']) {
  const isDrawing = Boolean(onPress)
  const press = useEffectEvent((place: L.LatLng) => {
    const { lat, lng } = place.wrap() // east of the date line begins the next world
    onPress?.({ lat, lng })
  })
  useEffect(() => {
    if (!map || !isDrawing) return
    const click = ({ latlng }: L.LeafletMouseEvent) => press(latlng)
    const stopAiming = aimByKeys(map, () => press(map.getCenter()))
    map.on('click', click)
    map.doubleClickZoom.disable()
    return () => {
      stopAiming()
      map.off('click', click)
      map.doubleClickZoom.enable()
    }
  }, [map, isDrawing])
}
