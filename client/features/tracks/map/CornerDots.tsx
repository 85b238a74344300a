/*
 * Draws the corners of a track as MapDot markers and, while editing, the suggested corners that
 * have no marker yet. Presses and drops on a dot are passed to the caller's callbacks together
 * with the corner number. Nothing is stored here, so a moved corner keeps its place only through
 * the MapDot until new markers arrive as props.
 */
import type { CornerSuggestion } from '@/contract/telemetry'
import type { TrackCorner } from '@/contract/tracks'
import type { GeoPoint } from '../trackGeometry'
import { mapColours } from './mapColours'
import { MapDot } from './MapDot'

/**
 * Markers can be built without knowing who owns the corner.
 */
export type CornerMarker = Omit<TrackCorner, 'userId'>

export type CornerProps = {
  cornerMarkers?: CornerMarker[]
  cornerSuggestions?: CornerSuggestion[]
  /**
   * Called in and out of editing, unlike the drag callback.
   */
  onCornerClick?: (cornerNumber: number) => void
  /** Saves the new position. If the promise rejects, the corner moves back. */
  onCornerDragEnd?: (cornerNumber: number, apex: GeoPoint) => Promise<unknown> | undefined
  onSuggestionClick?: (cornerNum: number) => void
}

type Props = CornerProps & {
  /** Allows dragging corners, and shows suggested ones. */
  isEditing: boolean
}

export function CornerDots({ cornerMarkers = [], cornerSuggestions = [], ...props }: Props) {
  const { isEditing, onCornerClick, onCornerDragEnd, onSuggestionClick } = props
  // A saved corner wins over a suggestion with the same number. With corners 1 and 2 saved and 2
  // and 3 suggested, just the suggestion for 3 is drawn.
  const isTaken = (number: number) =>
    cornerMarkers.some(({ cornerNumber }) => cornerNumber === number)
  const suggestions = isEditing
    ? cornerSuggestions.filter(({ cornerNum }) => !isTaken(cornerNum))
    : []

  // Suggestions have a prefix in their key to keep them apart from the corners. A corner gets
  // onDrop while editing and undefined otherwise, and MapDot takes the presence of that callback
  // as permission to drag.
  return (
    <>
      {suggestions.map(({ cornerNum, apexLat, apexLng }) => (
        <MapDot
          key={`suggestion ${cornerNum}`}
          at={{ lat: apexLat, lng: apexLng }}
          size={32}
          color={mapColours.suggestion}
          border="2px dashed #e65100"
          opacity={0.85}
          label={`${cornerNum}?`}
          name={`Suggested corner ${cornerNum}`}
          onPress={() => onSuggestionClick?.(cornerNum)}
        />
      ))}
      {cornerMarkers.map(
        ({ cornerNumber, direction, cornerName, apexLat, apexLng, isOfficial }) => (
          <MapDot
            key={cornerNumber}
            at={{ lat: apexLat, lng: apexLng }}
            size={32}
            color={isOfficial ? mapColours.officialCorner : mapColours.corner}
            ink={isOfficial ? '#fff' : '#000'}
            label={`${cornerNumber}${direction}`}
            name={cornerName || `Corner ${cornerNumber}`}
            onPress={() => onCornerClick?.(cornerNumber)}
            onDrop={isEditing ? (apex) => onCornerDragEnd?.(cornerNumber, apex) : undefined}
          />
        ),
      )}
    </>
  )
}
