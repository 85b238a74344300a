/*
 * Checks a profile before it is saved. The training store also takes its column names from these
 * keys, so a new field here needs a column in the `trainingProfile` table too.
 */
import { z } from 'zod'
import {
  excludedExercises,
  raceTypes,
  sessionDurations,
  trainingEquipment,
} from '@/contract/raceReady'
import { message } from '../lib/checked'
import { sharedTexts } from '../lib/sharedTexts'
import { texts } from './texts'

export const trainingProfile = z.object({
  raceType: z.enum(raceTypes),
  equipment: z.array(z.enum(trainingEquipment)).max(20),
  trainingDaysPerWeek: z
    .int()
    .min(2, message(texts.twoTrainingDays))
    .max(6, message(texts.oneRestDay)),
  sessionDurationMinutes: z.literal(sessionDurations),
  excludedExercises: z.array(z.enum(excludedExercises)).max(20),
  permanentNotes: z.string().max(2000, message(sharedTexts.notesTooLong)).nullable(),
})
