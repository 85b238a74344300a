/*
 * Builds the stores for plans, driven stints and races once, on one database and one clock, and
 * hands them out together with the services of other modules. The store of races comes last
 * because it works with the other two.
 */
import type { Database } from 'better-sqlite3'
import type { Access } from '../lib/access'
import type { SessionStore } from '../sessions/sessionStore'
import type { Memberships } from '../teams/membership'
import type { TeamResources } from '../teams/teamResources'
import { drivenStore } from './drivenStore'
import { planStore } from './planStore'
import { raceDesk } from './raceDesk'
import { raceStore } from './raceStore'

type Neighbours = {
  memberships: Memberships
  resources: TeamResources
  sessions: SessionStore
  access: Access
}

/**
 * Derived from the returned object, so a part added there reaches the routes without a second
 * declaration.
 */
export type RaceParts = ReturnType<typeof raceParts>

/** All that the endurance races of teams are made of. */
export function raceParts(database: Database, clock: () => Date, neighbours: Neighbours) {
  const plans = planStore(database, clock)
  const driven = drivenStore(database)
  const { memberships, resources } = neighbours
  const races = raceStore(database, clock, { plans, driven, resources })
  return {
    database,
    clock,
    ...neighbours,
    plans,
    driven,
    races,
    desk: raceDesk(memberships, races),
  }
}
