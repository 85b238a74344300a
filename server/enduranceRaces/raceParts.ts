/*
 * Builds the stores for plans, driven stints and races on one database and one clock, and hands
 * them on together with the neighbouring services and the access rules.
 */
import type { Database } from 'better-sqlite3'
import type { Access } from '../lib/access'
import type { SessionStore } from '../sessions/sessionStore'
import type { Memberships } from '../teams/membership'
import type { TeamResources } from '../teams/teamResources'
import { drivenStore } from './drivenStore'
import { planStore } from './planStore'
import { enduranceRaceAccess } from './enduranceRaceAccess'
import { raceStore } from './raceStore'

type Neighbours = {
  memberships: Memberships
  resources: TeamResources
  sessions: SessionStore
  access: Access
}

export type RaceParts = ReturnType<typeof raceParts>

/** The stores and rules that the routes of endurance races share. */
export function raceParts(database: Database, clock: () => Date, neighbours: Neighbours) {
  const plans = planStore(database, clock)
  const driven = drivenStore(database)
  const { memberships, resources } = neighbours
  // The race store reads through the other two stores, so they have to exist first; the access
  // rules in turn need the finished race store.
  const races = raceStore(database, clock, { plans, driven, resources })
  return {
    database,
    clock,
    ...neighbours,
    plans,
    driven,
    races,
    raceAccess: enduranceRaceAccess(memberships, races),
  }
}
