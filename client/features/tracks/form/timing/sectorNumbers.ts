import { mostSectors } from '@/contract/tracks'

/** A track's sectors are numbered without gaps; there is none after the ninth. */
export const nextSectorNumber = (shown: number) => (shown < mostSectors ? shown + 1 : undefined)

/** For a line of the rider's own: a number that is taken would replace the line that has it. */
export function nextOwnNumber(shown: number, taken: number[]) {
  const next = nextSectorNumber(shown)
  if (!next || !taken.includes(next)) return next
  return Array.from({ length: mostSectors }, (_, index) => index + 1).find(
    (number) => !taken.includes(number),
  )
}
