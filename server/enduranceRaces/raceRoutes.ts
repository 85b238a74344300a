import { z } from 'zod'
import type { EnduranceRacesApi } from '@/contract/enduranceRaces'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { demand } from '../teams/membership'
import type { RaceParts } from './races'

export const moment = (complaint: string) =>
  z.iso
    .datetime({ offset: true, error: complaint })
    .refine((text) => /^(19|20|21)/.test(text), 'This date is too far away')
    .transform((text) => new Date(text).toISOString())

const duration = 'A race lasts from 1 minute to 48 hours'
const draft = z.object({
  raceName: z
    .string('Race name is required')
    .trim()
    .min(1, 'Race name is required')
    .max(200, 'The name is too long'),
  trackId: z.string('Track is required').min(1, 'Track is required'),
  raceDate: moment('Race date is required'),
  raceDurationMinutes: z.number(duration).int(duration).min(1, duration).max(2880, duration),
  trackLengthKm: z
    .number('Track length is required')
    .positive('Track length is required')
    .max(200, 'This track is too long'),
  calendarEventId: z.string().nullish(),
  strategyNotes: z.string().max(50_000, 'The notes are too long').nullish(),
})

const above0 = (complaint: string, most: number) =>
  z.number(complaint).positive(complaint).max(most, complaint)
const rider = z.object({
  riderId: z.string('Rider is required').min(1, 'Rider is required'),
  motorcycleId: z.string().nullish(),
  orderPosition: z.number().int().min(1).max(1000),
  riderNumber: z.string().max(50, 'The number is too long').nullish(),
  averageLapTimeMs: above0('A lap takes up to 30 minutes', 1_800_000),
  stintDurationMinutes: above0('Stint duration must be positive', 2880),
  fuelConsumptionL100km: above0('Fuel consumption must be positive', 1000),
})

export const raceRoutes = ({
  memberships,
  races,
  desk,
}: RaceParts): Handlers<EnduranceRacesApi> => ({
  'GET /endurance-races': {
    run({ user, query }) {
      const member = memberships.of(user.id)
      if (!member) return []
      demand(member, 'canViewRaceStrategy')
      return races.list(member.teamId, query.includeArchived === 'true')
    },
  },
  'POST /endurance-races': {
    body: draft,
    run({ user, body }) {
      const member = memberships.of(user.id)
      if (!member) throw new Refusal(403, "You're not part of a team yet")
      demand(member, 'canEditRaceStrategy')
      return desk.open(user.id, races.add(member, body))
    },
  },
  'GET /endurance-races/:id': { run: ({ user, params }) => desk.open(user.id, params.id) },
  'PATCH /endurance-races/:id': {
    body: draft.partial(),
    run({ user, params, body }) {
      const { member, race } = desk.toChange(user.id, params.id, 'PLANNING')
      races.change(member, race, body)
      return desk.open(user.id, params.id)
    },
  },
  'DELETE /endurance-races/:id': {
    run({ user, params }) {
      desk.toChange(user.id, params.id, 'PLANNING')
      races.remove(params.id)
      return { id: params.id }
    },
  },
  'PUT /endurance-races/:id/archive': {
    run({ user, params }) {
      desk.toChange(user.id, params.id, 'COMPLETED')
      races.enter(params.id, 'ARCHIVED')
      return desk.open(user.id, params.id)
    },
  },
  'PUT /endurance-races/:id/unarchive': {
    run({ user, params }) {
      desk.toChange(user.id, params.id, 'ARCHIVED')
      races.enter(params.id, 'COMPLETED')
      return desk.open(user.id, params.id)
    },
  },
  'POST /endurance-races/:id/riders': {
    body: rider,
    run({ user, params, body }) {
      const { member } = desk.toChange(user.id, params.id, 'PLANNING')
      return races.addRider(member.teamId, params.id, body)
    },
  },
  'DELETE /endurance-races/:id/riders/:raceRiderId': {
    run({ user, params }) {
      desk.toChange(user.id, params.id, 'PLANNING')
      races.removeRider(params.id, params.raceRiderId)
      return { id: params.raceRiderId }
    },
  },
})
