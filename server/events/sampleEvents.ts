type SampleEvent = {
  id: string
  trackName: string
  organizer: string
  /** Days after the first Monday of a cycle. */
  offset: number
  /** Undefined if only the first day is known. */
  days?: number
  price?: number
  info?: string
}

/** The sample events repeat after this time: whole weeks, so that they stay on weekends. */
export const cycleDays = 70

/**
 * Invented events of invented organisers. Until there are real offers they show how the list of
 * available events works: one has no price, one is free, and one track is not in the official list.
 */
export const sampleEvents: SampleEvent[] = [
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a01',
    trackName: 'Automotodrom Brno',
    organizer: 'Early Apex Days',
    offset: 5,
    price: 189,
    info: 'Three groups by lap time, six sessions of 20 minutes. Riders’ briefing at 8:00.',
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a02',
    trackName: 'Autodrom Most',
    organizer: 'Blue Kerb Club',
    offset: 12,
    days: 2,
    price: 329.5,
    info: 'Camping in the paddock from Friday evening.',
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a03',
    trackName: 'Tor Poznań',
    organizer: 'Early Apex Days',
    offset: 19,
    days: 1,
    info: 'Price on request.',
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a04',
    trackName: 'Hungaroring',
    organizer: 'Third Gear Riders',
    offset: 28,
    days: 2,
    price: 410,
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a05',
    trackName: 'Slovakia Ring',
    organizer: 'Blue Kerb Club',
    offset: 37,
    days: 1,
    price: 0,
    info: 'Free taster evening for first timers, 17:00 to 20:00.',
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a06',
    trackName: 'Flugplatz Nordhalm',
    organizer: 'Third Gear Riders',
    offset: 47,
    days: 1,
    price: 95,
    info: 'Brake and corner training between cones.',
  },
  {
    id: '0b6a3c1e-52d4-4f7a-9c1b-3f0a7d5e2a07',
    trackName: 'Brno',
    organizer: 'Third Gear Riders',
    offset: 61,
    days: 2,
    price: 355,
  },
]
