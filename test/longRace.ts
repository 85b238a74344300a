import { enduranceRaceService } from '@/client/features/endurance/enduranceRaceService'
import { trackService } from '@/client/features/tracks/trackService'
import { teamService } from '@/client/state/teamService'
import { signUp } from './signUp'
import { brno } from './tracks'

/**
 * Creates a race of three hours with a single rider, the signed-in manager of the team: three stints of
 * up to 30 laps.
 */
export async function newLongRace(raceDate = '2027-06-27T08:00:00.000Z') {
  const manager = await signUp({ name: 'Ola Berg' })
  await teamService.createTeam({ name: 'Night Shift' })
  const { id } = await enduranceRaceService.createEnduranceRace({
    raceName: 'Three hours of Brno',
    trackId: (await trackService.create(brno)).id,
    raceDate,
    raceDurationMinutes: 180,
    trackLengthKm: 4,
    strategyNotes: 'Bring lights',
  })
  await enduranceRaceService.addEnduranceRider(id, {
    riderId: manager.id,
    orderPosition: 1,
    averageLapTimeMs: 120_000,
    stintDurationMinutes: 60,
    fuelConsumptionL100km: 12.5,
  })
  return id
}
