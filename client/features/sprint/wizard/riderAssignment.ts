/*
 * Converts a planned rider between the text fields of a form and the draft that is saved later,
 * and checks those fields. toRiderFields fills the form from an existing draft or with defaults,
 * riderSchema validates it, and toAssignment builds the draft along with the names to display. In
 * the form an empty string stands for "nothing chosen".
 */
import { z } from 'zod'
import type { SprintRiderDraft } from '@/contract/sprintRaces'
import type { TeamMember } from '@/contract/teams'
import { bikeName, tireName } from '../equipmentNames'
import { readSeconds, secondsText } from '../raceSeconds'
import type { Equipment } from './useEquipment'

/** A planned rider. The names are only for display. */
export type SprintRiderAssignment = {
  /**
   * sprintSaver recognizes riders by the identity of this object, so an edited rider needs a new
   * draft and an untouched one must keep its own.
   */
  draft: SprintRiderDraft
  riderName: string
  motorcycleName?: string
  setupName?: string
  frontTireName?: string
  rearTireName?: string
}

export type RiderFields = {
  riderId: string
  isMainRider: boolean
  riderNumber: string
  motorcycleId: string
  setupId: string
  frontTireId: string
  rearTireId: string
  qualifyingStrategy: string
  /**
   * Text as typed; secondsText writes it from the number in the draft and readSeconds reads it
   * back.
   */
  targetQualifyingTime: string
  raceStrategy: string
  targetRaceTime: string
}

/**
 * isFirst only sets the default for a new rider: a draft with isMainRider false keeps it, since
 * `??` replaces just null and undefined.
 */
export const toRiderFields = (
  draft: SprintRiderDraft | undefined,
  isFirst: boolean,
  locale: string,
): RiderFields => ({
  riderId: draft?.riderId ?? '',
  isMainRider: draft?.isMainRider ?? isFirst,
  riderNumber: draft?.riderNumber ?? '',
  motorcycleId: draft?.motorcycleId ?? '',
  setupId: draft?.setupId ?? '',
  frontTireId: draft?.frontTireId ?? '',
  rearTireId: draft?.rearTireId ?? '',
  qualifyingStrategy: draft?.qualifyingStrategy ?? '',
  targetQualifyingTime: secondsText(draft?.targetQualifyingTime, locale),
  raceStrategy: draft?.raceStrategy ?? '',
  targetRaceTime: secondsText(draft?.targetRaceTime, locale),
})

function nameIn<Item extends { id: string }>(
  items: Item[],
  id: string,
  nameOf: (item: Item) => string,
) {
  const found = items.find((item) => item.id === id)
  // An empty or unknown id finds nothing and gives undefined, without calling nameOf.
  return found && nameOf(found)
}

export function toAssignment(
  fields: RiderFields,
  { motorcycles, setups, tires }: Equipment,
  member: Pick<TeamMember, 'name' | 'email'> | undefined,
): SprintRiderAssignment {
  // The spread comes first so that the lines after it can replace empty ids and an empty number
  // with undefined, and the time texts with what readSeconds gives. Both strategies are taken over
  // unchanged, even when empty. The rider's name falls back to the email, then to empty text.
  return {
    draft: {
      ...fields,
      riderNumber: fields.riderNumber || undefined,
      motorcycleId: fields.motorcycleId || undefined,
      setupId: fields.setupId || undefined,
      frontTireId: fields.frontTireId || undefined,
      rearTireId: fields.rearTireId || undefined,
      targetQualifyingTime: readSeconds(fields.targetQualifyingTime),
      targetRaceTime: readSeconds(fields.targetRaceTime),
    },
    riderName: member?.name || member?.email || '',
    motorcycleName: nameIn(motorcycles, fields.motorcycleId, bikeName),
    setupName: nameIn(setups, fields.setupId, ({ name }) => name),
    frontTireName: nameIn(tires, fields.frontTireId, tireName),
    rearTireName: nameIn(tires, fields.rearTireId, tireName),
  }
}

export function riderSchema(messages: { rider: string; time: string }) {
  // Refuses only text for which readSeconds gives NaN; any other result passes, undefined
  // included.
  const time = z.string().refine((text) => !Number.isNaN(readSeconds(text)), messages.time)
  return z.object({
    riderId: z.string().min(1, messages.rider),
    isMainRider: z.boolean(),
    riderNumber: z.string(),
    motorcycleId: z.string(),
    setupId: z.string(),
    frontTireId: z.string(),
    rearTireId: z.string(),
    qualifyingStrategy: z.string(),
    targetQualifyingTime: time,
    raceStrategy: z.string(),
    targetRaceTime: time,
  })
}
