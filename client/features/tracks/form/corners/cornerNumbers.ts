import { mostCorners } from '@/contract/tracks'

/** Returns 1 if all numbers are taken; the dialog then shows an error. */
export function lowestFreeNumber(taken: number[]) {
  const numbers = Array.from({ length: mostCorners }, (_, index) => index + 1)
  return numbers.find((number) => !taken.includes(number)) ?? 1
}

/** Validates a typed corner number. */
export function numberError(text: string, taken: number[]) {
  const number = readNumber(text)
  if (number < 1 || number > mostCorners) return 'Must be 1-99'
  return taken.includes(number) ? `Corner ${number} already exists` : undefined
}

/** Parses an integer; 0 if empty or invalid. */
export const readNumber = (text: string) => (/^\d+$/.test(text.trim()) ? Number(text) : 0)
