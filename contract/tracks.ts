import type { Envelope, Outcome } from './api'

/** The start/finish line, from one side of the track to the other. All null if there is none. */
export type StartFinishLine = {
  startFinishLat1: number | null
  startFinishLng1: number | null
  startFinishLat2: number | null
  startFinishLng2: number | null
}

/** The length of a lap for the tire usage, in metres, if the track has no length. */
export const usualTrackLength = 4000
/** Metres. */
export const longestTrack = 2_147_483_647
export const mostSectors = 9
export const mostCorners = 99
export const longestCornerName = 50
/** As many as a map shows: a step of ten metres on most tracks. */
export const mostOutlinePoints = 500

export const trackDirections = ['clockwise', 'counterclockwise'] as const
export type TrackDirection = (typeof trackDirections)[number]

/** A split line across the track, where a sector time is taken. */
export type SectorDraft = {
  /** From 1 on. */
  sectorNumber: number
  lat1: number
  lng1: number
  lat2: number
  lng2: number
  name?: string | null
}
export type Sector = SectorDraft & {
  /** The owner, if it is a rider's own line. */
  userId?: string
}

export const cornerNoteTypes = ['simple', 'advanced'] as const
export type CornerNoteType = (typeof cornerNoteTypes)[number]

export type TrackDraft = Partial<StartFinishLine> & {
  name: string
  location: string
  /** Whole metres. */
  length: number
  imageUrl?: string | null
  country?: string | null
  layout?: string | null
  latitude?: number | null
  longitude?: number | null
  trackDirection?: TrackDirection | null
  /** The outline as [latitude, longitude]. */
  gpsPolyline?: [number, number][] | null
  sectors?: SectorDraft[] | null
}

/** As lists have it. They would be long with all outlines. */
export type Track = StartFinishLine & {
  id: string
  name: string
  location: string
  /** Whole metres; official tracks may lack it. */
  length: number | null
  imageUrl: string | null
  country: string | null
  layout: string | null
  latitude: number | null
  longitude: number | null
  trackDirection: TrackDirection | null
  /** How many points its outline has. */
  outlinePoints: number
  sectors: Sector[]
  description: string | null
  isArchived: boolean
  /** Whether it belongs to another user: a rider of this mechanic, or a team member. */
  isRemote: boolean
  /** The official track that it was copied from. */
  sourceId: string | null
  /** Null until corner notes are set up. */
  numberOfCorners: number | null
  cornerNoteType: CornerNoteType | null
  createdAt: string
  updatedAt: string
}

export type DrawnTrack = Track & {
  /** Empty without an outline. */
  gpsPolyline: [number, number][]
}

/** An entry of the circuit list. `Circuit` and `Location` together identify it. */
export type OfficialTrack = {
  Circuit: string
  Location: string
  Country: string
  Layout: string
  /** With a unit: "4.2 km". */
  Length: string
}

/** "skipped": the rider has the track already. */
export type OfficialTrackImportStatus = 'added' | 'skipped'

export type GeocodingResult = {
  name: string
  latitude: number
  longitude: number
  country?: string
}

export const cornerDirections = ['L', 'R'] as const
export type CornerDirection = (typeof cornerDirections)[number]

export type TrackCornerDraft = {
  /** 1 to 99. */
  cornerNumber: number
  direction: CornerDirection
  apexLat: number
  apexLng: number
  cornerName?: string | null
}

export type TrackCorner = TrackCornerDraft & {
  isOfficial: boolean
  /** The owner; null for official corners. */
  userId: string | null
}

/** Where corners or sectors come from. */
export type GeometrySource = 'own' | 'official' | 'none'

export type CornerGeometry = { source: GeometrySource; corners: TrackCorner[] }

/** The rider's own sector lines, or those of the official track if he has none. */
export type SectorOverride = { source: GeometrySource; sectors: Sector[] }

export type CornerNotesConfig = { numberOfCorners: number; cornerNoteType: CornerNoteType }

/** Simple notes use `notes`, advanced ones the four members after it. */
export type CornerNote = {
  cornerNumber: number
  cornerName?: string | null
  notes?: string | null
  brakeMarker?: string | null
  cornerEntry?: string | null
  apex?: string | null
  cornerExit?: string | null
}

type NotedTrack = Pick<Track, 'name' | 'numberOfCorners' | 'cornerNoteType'>

export type CornerNotes = { track: NotedTrack; notes: CornerNote[] }

export type CornerNotesPrintData = {
  track: NotedTrack & Pick<Track, 'location' | 'country' | 'length' | 'imageUrl'>
  /** The average of the best lap of each session. */
  stats: {
    bestLapTime: number | null
    averageLapTime: number | null
    totalSessions: number
    lastVisited: string | null
  }
  /** Sorted by corner number. */
  notes: CornerNote[]
}

/** The telemetry sessions whose corner figures are computed again after a change. */
type Reanalysis = { reExtractionTriggeredForSessionIds: string[] }

export type TracksApi = {
  'GET /tracks': {
    query: { includeArchived?: 'true'; location?: string; country?: string }
    reply: Envelope<Track[]>
  }
  'GET /tracks/:id': { reply: Envelope<DrawnTrack> }
  'POST /tracks': { body: TrackDraft; reply: Envelope<DrawnTrack> }
  'PUT /tracks/:id': { body: Partial<TrackDraft>; reply: Envelope<DrawnTrack> }
  'DELETE /tracks/:id': { reply: Outcome }
  /** Refusals have `status` "error". */
  'POST /tracks/add-from-official': {
    body: Pick<OfficialTrack, 'Circuit' | 'Location'>
    reply: Outcome & { status: OfficialTrackImportStatus }
  }
}

export type CornerNotesApi = {
  'GET /tracks/:id/corner-notes': { reply: Envelope<CornerNotes> }
  /** Missing members stay unchanged, null clears them. */
  'PUT /tracks/:id/corner-notes': { body: { notes: CornerNote[] }; reply: Envelope<CornerNotes> }
  'POST /tracks/:id/corner-notes/configure': {
    body: CornerNotesConfig
    reply: Envelope<CornerNotes>
  }
  'GET /tracks/:id/corner-notes/print': { reply: Envelope<CornerNotesPrintData> }
}

/** The members are next to `success`, not in `data`. */
export type TrackGeometryApi = {
  'GET /tracks/:id/corner-geometry': { reply: Outcome & CornerGeometry }
  /** Adds or replaces corners by their numbers. Others stay unchanged. */
  'PUT /tracks/:id/corner-geometry': {
    body: { corners: TrackCornerDraft[] }
    reply: Outcome & CornerGeometry & Reanalysis
  }
  'DELETE /tracks/:id/corner-geometry/:cornerNumber': {
    reply: Outcome & CornerGeometry & Reanalysis
  }

  'GET /tracks/:id/sector-override': { reply: Outcome & SectorOverride }
  /** Adds or replaces the rider's own lines by their numbers. Others stay unchanged. */
  'PUT /tracks/:id/sector-override': {
    body: { sectors: SectorDraft[] }
    reply: Outcome & SectorOverride
  }
  'DELETE /tracks/:id/sector-override/:sectorNumber': { reply: Outcome & SectorOverride }
}

/** The same for all users. */
export type TrackSearchApi = {
  'GET /tracks/official-tracks': { reply: Envelope<OfficialTrack[]> }
  /** Answers with a refusal if nothing is found. */
  'POST /tracks/geocode': {
    body: { location: string; country?: string }
    reply: Outcome & { results: GeocodingResult[] }
  }
}
