/*
 * Holds what the corner editor has open and connects it with the stored corners. A click or a
 * suggestion fills adding, and a selection sets a number; the dialogs then call saveNew,
 * saveSelected or deleteSelected. These go through useCornerChanges and close their dialog only on
 * success. The corners themselves aren't copied into state but come from the geometry query.
 */
import { useState } from 'react'
import type { CornerDirection, TrackCorner, TrackCornerDraft } from '@/contract/tracks'
import { useCornerGeometry, useCornerSuggestions } from '../../cornerGeometryService'
import type { GeoPoint } from '../../trackGeometry'
import { lowestFreeNumber } from './cornerNumbers'
import { useCornerChanges } from './useCornerChanges'

/** The data of a corner except for its position. */
export type CornerFacts = { direction: CornerDirection; cornerName?: string | null }

/** A new corner, where the user has clicked or a recording has detected one. */
type NewCorner = { apex: GeoPoint; suggestedNumber: number; isSuggestion: boolean }

export type CornerEditor = ReturnType<typeof useCornerEditor>

/** State of the corner editor: corners on the map and open dialogs. */
export function useCornerEditor(trackId = '') {
  const { reading, corners, suggestions } = useCorners(trackId)
  const { save, remove, ...changes } = useCornerChanges(trackId)
  const [adding, setAdding] = useState<NewCorner>()
  // Only the number is stored and the corner is looked up on each render. The dialog therefore
  // shows current data and disappears when the corner is gone from the list.
  const [selectedNumber, select] = useState<number>()
  const taken = corners.map(({ cornerNumber }) => cornerNumber)
  const cornerOf = (number?: number) => corners.find(({ cornerNumber }) => cornerNumber === number)
  const selected = cornerOf(selectedNumber)

  // a late reply must not close a dialog that was opened since
  const cancelAdding = () => setAdding((open) => (open === adding ? undefined : open))
  // Compares with the number selected when this function was created: if corner 3 is being saved
  // and the user meanwhile opens 5, the reply for 3 leaves 5 open.
  const deselect = () => select((open) => (open === selectedNumber ? undefined : open))

  const add = (apex: GeoPoint) =>
    setAdding({ apex, suggestedNumber: lowestFreeNumber(taken), isSuggestion: false })

  // Opens the add dialog at the detected apex under the detected number, not the lowest free one.
  // An unknown number is ignored.
  function confirm(number: number) {
    const found = suggestions.find(({ cornerNum }) => cornerNum === number)
    if (!found) return
    const apex = { lat: found.apexLat, lng: found.apexLng }
    setAdding({ apex, suggestedNumber: number, isSuggestion: true })
  }

  // Keeps direction and name and replaces the position. Unlike the dialog actions it passes a
  // rejection on to the caller, who can then react to a refused move.
  function move(number: number, apex: GeoPoint) {
    const corner = cornerOf(number)
    if (corner) return save(toDraft(corner, apex), 'Failed to update corner position')
  }

  const saveNew = (corner: CornerFacts & { cornerNumber: number }) =>
    adding && save(toDraft(corner, adding.apex), 'Failed to add corner').then(cancelAdding, stay)

  // The facts are spread last so that they override the stored direction and name, while number
  // and apex stay those of the selected corner.
  const saveSelected = (facts: CornerFacts) =>
    selected &&
    save(toDraft({ ...selected, ...facts }, apexOf(selected)), 'Failed to update corner').then(
      deselect,
      stay,
    )

  const deleteSelected = () => selected && remove(selected.cornerNumber).then(deselect, stay)

  return {
    ...changes,
    reading,
    corners,
    suggestions,
    taken,
    adding,
    selected,
    add,
    confirm,
    move,
    select,
    saveNew,
    saveSelected,
    deleteSelected,
    cancelAdding,
    deselect,
  }
}

/** Ignores the error, which was shown already, and keeps the input. */
const stay = () => {}

/**
 * Picks the draft's fields one by one, so that other properties of a stored corner, such as
 * isOfficial, aren't sent along.
 */
const toDraft = (
  { cornerNumber, direction, cornerName }: CornerFacts & { cornerNumber: number },
  { lat, lng }: GeoPoint,
): TrackCornerDraft => ({ cornerNumber, direction, cornerName, apexLat: lat, apexLng: lng })

const apexOf = ({ apexLat, apexLng }: TrackCorner) => ({ lat: apexLat, lng: apexLng })

function useCorners(trackId: string) {
  const reading = useCornerGeometry(trackId)
  const geometry = reading.data
  const corners = geometry?.corners ?? []
  // True only once the geometry has arrived and offers no usable corners. While it is loading this
  // stays false, so that an unanswered query isn't mistaken for a track without corners.
  const isBare = geometry !== undefined && (geometry.source === 'none' || corners.length === 0)
  const { data } = useCornerSuggestions(trackId, isBare)
  return { reading, corners, suggestions: data?.suggestions ?? [] }
}
