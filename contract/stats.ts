import type { Envelope, Outcome } from './api'
import type { Event, EventFilter, EventTrackStats } from './events'
import type { NextOilService } from './maintenance'
import type { Motorcycle } from './motorcycles'
import type { DistanceUnit } from './settings'

/** Totals of sessions: of all, or of one season. */
export type DashboardStats = {
  totalTracks: number
  totalSessions: number
  totalLaps: number
  totalRaces: number
  /**
   * In `distanceUnit`. The unit is part of the reply, since the user may change his settings before the
   * next one.
   */
  totalDistance: number
  distanceUnit: DistanceUnit
}

/** With the rider's statistics at its track, and the planned motorcycle. */
export type NextEvent<Day = Date> = Event<Day> & {
  trackStats: EventTrackStats
  motorcycleId: string | null
}

/** The distance until the next oil change of a motorcycle. */
export type OilDue = Pick<Motorcycle, 'id' | 'nickname' | 'bikeMake' | 'bikeModel'> &
  Pick<NextOilService, 'remaining'>

export type StatsApi = {
  'GET /stats/dashboard': {
    /** A season is a calendar year. */
    query: { year?: number }
    reply: Outcome & { stats: DashboardStats }
  }
}

/** The panels of the dashboard, with a call for each. */
export type HomeApi = {
  /** The next few events that end after `startDate`, the earliest first. */
  'GET /stats/next-events': {
    query: Pick<EventFilter, 'startDate'>
    reply: Envelope<NextEvent<string>[]>
  }
  /** For all motorcycles that are not archived. */
  'GET /stats/oil-services': { reply: Envelope<OilDue[]> }
}
