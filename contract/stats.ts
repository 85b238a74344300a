import type { Envelope, Outcome } from './api'
import type { Event, EventFilter, EventTrackStats } from './events'
import type { NextOilService } from './maintenance'
import type { Motorcycle } from './motorcycles'
import type { DistanceUnit } from './settings'

/** What was ridden on tracks, in all or in one season. */
export type DashboardStats = {
  totalTracks: number
  totalSessions: number
  totalLaps: number
  totalRaces: number
  /** In the reader's unit, which comes with it: it may change before the figure is read again. */
  totalDistance: number
  distanceUnit: DistanceUnit
}

/** With what the rider has done at its track so far, and the motorcycle that goes there. */
export type NextEvent<Day = Date> = Event<Day> & {
  trackStats: EventTrackStats
  motorcycleId: string | null
}

/** How far a motorcycle may go before its next oil change. */
export type OilDue = Pick<Motorcycle, 'id' | 'nickname' | 'bikeMake' | 'bikeModel'> &
  Pick<NextOilService, 'remaining'>

export type StatsApi = {
  'GET /stats/dashboard': {
    /** A season is a calendar year. */
    query: { year?: number }
    reply: Outcome & { stats: DashboardStats }
  }
}

/** What the rider's home shows of her own, a call for each panel. */
export type HomeApi = {
  /** A handful of events that end after this moment, the earliest first. */
  'GET /stats/next-events': {
    query: Pick<EventFilter, 'startDate'>
    reply: Envelope<NextEvent<string>[]>
  }
  /** Of the motorcycles in use. */
  'GET /stats/oil-services': { reply: Envelope<OilDue[]> }
}
