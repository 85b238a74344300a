/*
 * Draws a start/finish or sector line as a MapLine with a dot at both ends. The kind selects
 * width, opacity and dot size here and the colour in mapColours, so its names must exist in both.
 */
import { useMemo } from 'react'
import type { GeoLine, GeoPoint } from '../trackGeometry'
import { mapColours } from './mapColours'
import { MapDot } from './MapDot'
import { MapLine } from './MapLine'

const looks = {
  startFinish: { weight: 4, opacity: 1, dot: 16 },
  sector: { weight: 3, opacity: 0.9, dot: 12 },
}
type Kind = keyof typeof looks

/**
 * Exported so that TrackMap can show the first point of a line before the second is set.
 */
export const LineEnd = ({ at, kind, name }: { at: GeoPoint; kind: Kind; name: string }) => (
  <MapDot at={at} size={looks[kind].dot} color={mapColours[kind]} name={name} />
)

/** A start/finish or sector line with markers at its ends. */
export function TimingLine({ line, kind, name }: { line: GeoLine; kind: Kind; name: string }) {
  const { weight, opacity } = looks[kind]
  // MapLine redraws when its points array is a new object, so the array is kept for as long as the
  // line stays the same.
  const ends = useMemo(() => [line.point1, line.point2], [line])
  return (
    <>
      <MapLine points={ends} color={mapColours[kind]} weight={weight} opacity={opacity} />
      <LineEnd at={line.point1} kind={kind} name={name} />
      <LineEnd at={line.point2} kind={kind} name={name} />
    </>
  )
}
