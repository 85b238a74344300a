import type { ImportedSession } from '../import/timingFile'

const wordsOf = (name: string): string[] => name.toLowerCase().match(/[\p{L}\p{M}]+/gu) ?? []

/** Recognises "Lang, Mira" as Mira Lang. */
function isSamePerson(one: string, other: string) {
  const [some, more] = [wordsOf(one), wordsOf(other)].toSorted((a, b) => a.length - b.length)
  return some!.length > 0 && some!.every((word) => more!.includes(word))
}

export const numbersOf = (sessions: ImportedSession[]) =>
  sessions.map(({ sessionNumber }) => sessionNumber)

export const hasSeveralRiders = (sessions: ImportedSession[]) =>
  new Set(sessions.map(({ rider }) => rider)).size > 1

/**
 * The numbers of the user's sessions in a file. If the file has several riders, these are found by
 * name.
 */
export const ownSessions = (sessions: ImportedSession[], name: string) =>
  hasSeveralRiders(sessions)
    ? numbersOf(sessions.filter(({ rider = '' }) => isSamePerson(rider, name)))
    : numbersOf(sessions)
