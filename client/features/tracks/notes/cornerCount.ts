import { mostCorners } from '@/contract/tracks'

/**
 * Parses the integer at the start of a text and limits it to the valid range; 0 for an empty field.
 */
export function readCornerCount(text: string) {
  const count = Number.parseInt(text, 10)
  return Number.isNaN(count) ? 0 : Math.min(Math.max(count, 1), mostCorners)
}
