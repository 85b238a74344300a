/*
 * Connects the addresses of a running race to the code that records and reads its facts. Presses
 * on the pit wall go to `liveActions`, later additions, corrections and removals to `factEditor`.
 * Nearly all writes pass through `note`, which checks access and phase first and answers with the
 * race as it is after the write. The two reading routes just need the right to see the race.
 */
import type { EnduranceRaceSummary, LiveRaceApi, TimerStatus } from '@/contract/enduranceRaces'
import { clocksOf } from '@/contract/raceClocks'
import { Refusal } from '../lib/refusal'
import type { Handlers } from '../lib/routes'
import { analyse } from './analytics'
import { factEditor } from './factEditor'
import {
  forgottenPitStop,
  forgottenStint,
  pitStopCorrection,
  pitStopResults,
  pitStopStart,
  stintCorrection,
  stintResults,
  stintStart,
  timesCorrection,
} from './raceFields'
import { liveActions } from './liveActions'
import type { RaceParts } from './raceParts'
import { texts } from './texts'

export function liveRoutes(parts: RaceParts): Handlers<LiveRaceApi> {
  const { clock, races, driven, raceAccess } = parts
  const wall = liveActions(parts)
  const book = factEditor(parts)

  /** Records a fact, during the race or afterwards, and returns the updated race. */
  function note(userId: string, id: string, write: (race: EnduranceRaceSummary) => void) {
    // A completed race is accepted too, because presses may arrive late and mistakes are often
    // noticed after the flag. The race is opened again after the write, since the one given to
    // `write` is from before it.
    write(raceAccess.toChange(userId, id, 'IN_PROGRESS', 'COMPLETED').race)
    return raceAccess.open(userId, id)
  }

  return {
    'POST /endurance-races/:id/start': {
      body: timesCorrection,
      run({ user, params, body }) {
        // With `was` the request corrects the times of a race that has begun. Without it the race
        // starts, which needs the phase PRE_RACE and an approved plan.
        if (body.was) return note(user.id, params.id, (race) => book.correctTimes(race, body))
        const { race } = raceAccess.toChange(user.id, params.id, 'PRE_RACE')
        if (!race.isBenchmarkApproved) throw new Refusal(409, texts.approvePlanFirst)
        wall.startRace(race, body)
        return raceAccess.open(user.id, race.id)
      },
    },
    'GET /endurance-races/:id/timer-status': {
      run({ user, params }): TimerStatus {
        const { race } = raceAccess.see(user.id, params.id)
        // Read once, so that the clocks and the `now` in the answer belong to the same instant.
        const now = clock()
        return {
          ...clocksOf(driven.facts(race.id), now.getTime()),
          now: now.toISOString(),
          updatedAt: race.updatedAt,
        }
      },
    },
    'POST /endurance-races/:id/stints/start': {
      body: stintStart,
      // Pressing again for a rider whose stint is already running adds nothing and still returns
      // the race.
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => wall.startStint(race, body)),
    },
    'POST /endurance-races/:id/stints/end': {
      body: stintResults,
      // The user is stored with the end, so that a later attempt to end the same stint can be told
      // who did it.
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => wall.endStint(race, body, user.id)),
    },
    'POST /endurance-races/:id/pit-stops/start': {
      body: pitStopStart,
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => wall.startPitStop(race, body)),
    },
    'POST /endurance-races/:id/pit-stops/end': {
      body: pitStopResults,
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => wall.endPitStop(race, body, user.id)),
    },

    'POST /endurance-races/:id/stints': {
      body: forgottenStint,
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => book.addStint(race, body)),
    },
    'PATCH /endurance-races/:id/stints/:stintId': {
      body: stintCorrection,
      // Works on a finished stint as well as on the running one, as the id chooses it and not the
      // time of a press.
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => book.correct(race, 'stints', params.stintId, body)),
    },
    'DELETE /endurance-races/:id/stints/:stintId': {
      run: ({ user, params }) =>
        note(user.id, params.id, (race) => book.remove(race, 'stints', params.stintId)),
    },
    'POST /endurance-races/:id/pit-stops': {
      body: forgottenPitStop,
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => book.addPitStop(race, body)),
    },
    'PATCH /endurance-races/:id/pit-stops/:pitStopId': {
      body: pitStopCorrection,
      run: ({ user, params, body }) =>
        note(user.id, params.id, (race) => book.correct(race, 'pitStops', params.pitStopId, body)),
    },
    'DELETE /endurance-races/:id/pit-stops/:pitStopId': {
      run: ({ user, params }) =>
        note(user.id, params.id, (race) => book.remove(race, 'pitStops', params.pitStopId)),
    },
    'GET /endurance-races/:id/analytics': {
      run({ user, params }) {
        const { member, race } = raceAccess.see(user.id, params.id)
        // The names of the tires come from the team of the member who asks.
        return analyse(races.withCourse(race), races.nameOfTire(member.teamId))
      },
    },
  }
}
