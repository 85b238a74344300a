import type { CornerNote } from '@/contract/tracks'

/** The texts of one corner. */
export type NoteTexts = Omit<CornerNote, 'cornerNumber'>
export type NoteField = keyof NoteTexts

/** Unsaved changes by corner number. */
export type NoteEdits = Partial<Record<number, NoteTexts>>

const cleared: NoteTexts = {
  cornerName: null,
  notes: null,
  brakeMarker: null,
  cornerEntry: null,
  apex: null,
  cornerExit: null,
}

/** Considers both types of notes, although only one is displayed. */
export const hasContent = (note: NoteTexts) =>
  Object.keys(cleared).some((field) => Boolean(note[field as NoteField])) // `Object.keys` types the keys as string

export const withText = (
  edits: NoteEdits,
  corner: number,
  field: NoteField,
  text: string,
): NoteEdits => ({ ...edits, [corner]: { ...edits[corner], [field]: text || null } })

export const withCleared = (edits: NoteEdits, corner: number): NoteEdits => ({
  ...edits,
  [corner]: cleared,
})

/** The changes that remain after `saved` was sent: text typed in the meantime is kept. */
export function withoutSaved(edits: NoteEdits, saved: NoteEdits): NoteEdits {
  const left = Object.entries(edits).map(([corner, texts = {}]) => {
    const stored = saved[Number(corner)] ?? {}
    const newer = Object.entries(texts).filter(
      ([field, text]) => !(field in stored) || stored[field as NoteField] !== text, // `Object.entries` types the keys as string
    )
    return [corner, Object.fromEntries(newer)] as const
  })
  return Object.fromEntries(left.filter(([, texts]) => Object.keys(texts).length > 0))
}

export const cornersUpTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

/**
 * One entry for each changed corner, with only the changed texts, so that changes from other
 * devices are kept.
 */
export const toNotes = (edits: NoteEdits, cornerCount: number): CornerNote[] =>
  cornersUpTo(cornerCount).map((cornerNumber) => ({ cornerNumber, ...edits[cornerNumber] }))
