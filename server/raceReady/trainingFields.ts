import { z } from 'zod'
import {
  excludedExercises,
  raceTypes,
  sessionDurations,
  trainingEquipment,
} from '@/contract/raceReady'

export const trainingProfile = z.object({
  raceType: z.enum(raceTypes),
  equipment: z.array(z.enum(trainingEquipment)).max(20),
  trainingDaysPerWeek: z
    .int()
    .min(2, 'Train on 2 days at least')
    .max(6, 'Rest on one day at least'),
  sessionDurationMinutes: z.literal(sessionDurations),
  excludedExercises: z.array(z.enum(excludedExercises)).max(20),
  permanentNotes: z.string().max(2000, 'The notes are too long').nullable(),
})
