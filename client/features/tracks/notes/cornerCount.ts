import { mostCorners } from '@/contract/tracks'

/** The whole number that a text begins with, brought into the range; 0 for an empty field. */
export function readCornerCount(text: string) {
  const count = Number.parseInt(text, 10)
  return Number.isNaN(count) ? 0 : Math.min(Math.max(count, 1), mostCorners)
}
