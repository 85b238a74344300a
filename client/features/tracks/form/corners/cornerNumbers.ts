import { mostCorners } from '@/contract/tracks'

/** 1 when all are taken: the dialog then says so. */
export function lowestFreeNumber(taken: number[]) {
  const numbers = Array.from({ length: mostCorners }, (_, index) => index + 1)
  return numbers.find((number) => !taken.includes(number)) ?? 1
}

/** What is wrong with a number that was typed, if anything. */
export function numberError(text: string, taken: number[]) {
  const number = readNumber(text)
  if (number < 1 || number > mostCorners) return 'Must be 1-99'
  return taken.includes(number) ? `Corner ${number} already exists` : undefined
}

/** Nothing and what is no whole number count as 0. */
export const readNumber = (text: string) => (/^\d+$/.test(text.trim()) ? Number(text) : 0)
