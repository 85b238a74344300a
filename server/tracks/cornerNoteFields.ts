/*
 * Describes the corner notes of a track and the settings for them, using one shared range for
 * corner numbers and corner counts.
 */
import { z } from 'zod'
import { longestNotes } from '@/contract/lengths'
import { cornerNoteTypes, mostCorners } from '@/contract/tracks'
import { message } from '../lib/checked'
import { texts } from './texts'

/**
 * Given to all three checks, so a fraction, 0 and a number above the limit bring the same message.
 */
const range = message(texts.cornerCountRange)
const corner = z.int(range).min(1, range).max(mostCorners, range)
const text = z.string().max(longestNotes).nullish()

export const cornerNote = z.object({
  cornerNumber: corner,
  cornerName: text,
  notes: text,
  brakeMarker: text,
  cornerEntry: text,
  apex: text,
  cornerExit: text,
})

export const cornerNotesConfig = z.object({
  numberOfCorners: corner,
  cornerNoteType: z.enum(cornerNoteTypes),
})
