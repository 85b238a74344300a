import type { CornerNote } from '@/contract/tracks'

/** All that can be written about one corner. */
export type NoteTexts = Omit<CornerNote, 'cornerNumber'>
export type NoteField = keyof NoteTexts

/** What was typed and is not stored yet, by the number of the corner. */
export type NoteEdits = Partial<Record<number, NoteTexts>>

const cleared: NoteTexts = {
  cornerName: null,
  notes: null,
  brakeMarker: null,
  cornerEntry: null,
  apex: null,
  cornerExit: null,
}

/** The other kind of notes counts too, though its fields are out of sight. */
export const hasContent = (note: NoteTexts) =>
  Object.keys(cleared).some((field) => Boolean(note[field as NoteField])) // these are its own names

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

/** What is left to store after `saved` was; whoever went on typing meanwhile loses nothing. */
export function withoutSaved(edits: NoteEdits, saved: NoteEdits): NoteEdits {
  const left = Object.entries(edits).map(([corner, texts = {}]) => {
    const stored = saved[Number(corner)] ?? {}
    const newer = Object.entries(texts).filter(
      ([field, text]) => !(field in stored) || stored[field as NoteField] !== text, // a field of `texts`
    )
    return [corner, Object.fromEntries(newer)] as const
  })
  return Object.fromEntries(left.filter(([, texts]) => Object.keys(texts).length > 0))
}

export const cornersUpTo = (count: number) => Array.from({ length: count }, (_, index) => index + 1)

/** An entry a corner. What it leaves out stays as it is stored, also if another device changed it. */
export const toNotes = (edits: NoteEdits, cornerCount: number): CornerNote[] =>
  cornersUpTo(cornerCount).map((cornerNumber) => ({ cornerNumber, ...edits[cornerNumber] }))
