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
import { phone } from '../theme/breakpoints'
import { addKeyboardCrosshair } from './addKeyboardCrosshair'
import type { GeoPoint } from './geoPoint'

const MapContext = createContext<L.Map | undefined>(undefined)

/** The Leaflet map around a line or marker; undefined until it has mounted. */
export const useMap = () => use(MapContext)

type Props = {
  /** A new value moves the map. A latitude or longitude of 0 counts as missing. */
  center: GeoPoint
  /** The initial zoom level. Later values are ignored, since users zoom themselves. */
  zoom: number
  satellite: boolean
  /** Called for clicks on the map, to draw there. Disables zooming by double click. */
  onPress?: (point: GeoPoint) => void
  children: ReactNode
}

/** A Leaflet map with street or satellite tiles. */
export function BaseMap({ center, zoom, satellite, onPress, children }: Props) {
  const [map, setMap] = useState<L.Map>()
  const [initial] = useState({ center, zoom })
  const open = useCallback(
    (element: HTMLElement) => {
      const created = L.map(element, {
        ...initial,
        maxZoom: 19,
        zoomSnap: 0.25, // with whole levels, a track that is fitted into the map may fill only half of it
      })
      created.attributionControl.setPrefix(false)
      setMap(created)
      // in a dialog, tab or collapsed section, the map is created without a size
      const observer = new ResizeObserver(() => created.invalidateSize())
      observer.observe(element)
      return () => {
        observer.disconnect()
        created.remove()
        setMap(undefined)
      }
    },
    [initial],
  )
  useTiles(map, satellite)
  useView(map, center)
  usePress(map, onPress)

  return (
    <Box ref={open} component="section" aria-label="Track map" sx={style}>
      <MapContext value={map}>{children}</MapContext>
    </Box>
  )
}

const style = {
  position: 'absolute',
  inset: 0,
  zIndex: 0,
  '&.leaflet-container': { font: 'inherit', fontSize: 12, backgroundColor: '#3d4a5c' },
  '& .leaflet-control-attribution': { fontSize: 10, maxWidth: '60vw' },
  '&.leaflet-container .leaflet-bar a': {
    [phone]: { width: 44, height: 44, lineHeight: '44px' },
  },
} as const

/** Replaces tiles that could not be loaded: with its grid, users see the map move. */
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
  const press = useEffectEvent((position: L.LatLng) => {
    const { lat, lng } = position.wrap() // back to ±180° after the user has moved around the world
    onPress?.({ lat, lng })
  })
  useEffect(() => {
    if (!map || !isDrawing) return
    const click = ({ latlng }: L.LeafletMouseEvent) => press(latlng)
    const removeCrosshair = addKeyboardCrosshair(map, () => press(map.getCenter()))
    map.on('click', click)
    map.doubleClickZoom.disable()
    return () => {
      removeCrosshair()
      map.off('click', click)
      map.doubleClickZoom.enable()
    }
  }, [map, isDrawing])
}
