import type { LiveRaceApi, TimerStatus } from '@/contract/enduranceRaces'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { analyse } from './analytics'
import { stintLimitMs } from './planner'
import { pitStopResults, pitStopStart, raceStart, stintResults, stintStart } from './raceFields'
import { raceWall } from './raceWall'
import type { RaceParts } from './races'
import { texts } from './texts'

export function liveRoutes(parts: RaceParts): Handlers<LiveRaceApi> {
  const { clock, races, driven, desk } = parts
  const wall = raceWall(parts)

  /** Whole seconds. What has just begun already runs: 0 says that nothing does. */
  const runningFor = (run?: { startTime: string }) =>
    run ? Math.max(1, Math.floor((clock().getTime() - Date.parse(run.startTime)) / 1000)) : 0

  return {
    'POST /endurance-races/:id/start': {
      body: raceStart,
      run({ user, params, body }) {
        const { race } = desk.toChange(user.id, params.id, 'PRE_RACE')
        if (!race.isBenchmarkApproved) throw new Refusal(409, texts.approvePlanFirst)
        wall.startRace(race, body.actualStartTime)
        return desk.open(user.id, race.id)
      },
    },
    'GET /endurance-races/:id/timer-status': {
      run({ user, params }): TimerStatus {
        const { race } = desk.see(user.id, params.id)
        const { stint, pitStop } = wall.running(race.id)
        const currentStintElapsed = runningFor(stint)
        return {
          currentStintElapsed,
          currentPitStopElapsed: runningFor(pitStop),
          isOverLimit: currentStintElapsed * 1000 > stintLimitMs,
        }
      },
    },
    'POST /endurance-races/:id/stints/start': {
      body: stintStart,
      run({ user, params, body }) {
        const { race } = desk.toChange(user.id, params.id, 'IN_PROGRESS')
        wall.startStint(race, body)
        return desk.open(user.id, race.id)
      },
    },
    'POST /endurance-races/:id/stints/end': {
      body: stintResults,
      run({ user, params, body }) {
        // the last results may be sent again after the race is over
        const { race } = desk.toChange(user.id, params.id, 'IN_PROGRESS', 'COMPLETED')
        wall.endStint(race, body, user.id)
        return desk.open(user.id, race.id)
      },
    },
    'POST /endurance-races/:id/pit-stops/start': {
      body: pitStopStart,
      run({ user, params, body }) {
        const { race } = desk.toChange(user.id, params.id, 'IN_PROGRESS')
        wall.startPitStop(race, body)
        return desk.open(user.id, race.id)
      },
    },
    'POST /endurance-races/:id/pit-stops/end': {
      body: pitStopResults,
      run({ user, params, body }) {
        // the last results may be sent again after the race is over
        const { race } = desk.toChange(user.id, params.id, 'IN_PROGRESS', 'COMPLETED')
        wall.endPitStop(race, body, user.id)
        return desk.open(user.id, race.id)
      },
    },
    'GET /endurance-races/:id/analytics': {
      run({ user, params }) {
        const { member, race } = desk.see(user.id, params.id)
        const ridden = { stints: driven.stints(race.id), pitStops: driven.pitStops(race.id) }
        const nameOfTire = races.nameOfTire(member.teamId)
        return analyse(ridden, { startTime: race.actualStartTime, nameOfTire })
      },
    },
  }
}
