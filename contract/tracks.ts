import type { Envelope, Outcome } from './api'

/** The timing line across the track, from its first point to its second; all null without one. */
export type StartFinishLine = {
  startFinishLat1: number | null
  startFinishLng1: number | null
  startFinishLat2: number | null
  startFinishLng2: number | null
}

/** What a lap counts for tires where nobody entered the length of the track, in metres. */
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

/** A line across the track where a split time is taken. */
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
  /** The rider whose own line it is. */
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
  /** [latitude, longitude], in the order of drawing. */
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
  /** Somebody else's, whom the reader works for or rides with. */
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

/** A row of the circuit list, known by `Circuit` and `Location` together. */
export type OfficialTrack = {
  Circuit: string
  Location: string
  Country: string
  Layout: string
  /** With its unit: "4.2 km". */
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
  /** Whose it is; official corners are nobody's. */
  userId: string | null
}

/** Where corners or sectors come from. */
export type GeometrySource = 'own' | 'official' | 'none'

export type CornerGeometry = { source: GeometrySource; corners: TrackCorner[] }

/** What the rider's own lines are, else those of the official track. */
export type SectorOverride = { source: GeometrySource; sectors: Sector[] }

export type CornerNotesConfig = { numberOfCorners: number; cornerNoteType: CornerNoteType }

/** `notes` is used by simple notes, the four after it by advanced ones. */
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
  /** The average is that of the sessions' best laps. */
  stats: {
    bestLapTime: number | null
    averageLapTime: number | null
    totalSessions: number
    lastVisited: string | null
  }
  /** In the order of the corners. */
  notes: CornerNote[]
}

/** The telemetry sessions whose corner figures are worked out anew because of a change. */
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
  /** A refusal has the status "error". */
  'POST /tracks/add-from-official': {
    body: Pick<OfficialTrack, 'Circuit' | 'Location'>
    reply: Outcome & { status: OfficialTrackImportStatus }
  }
}

export type CornerNotesApi = {
  'GET /tracks/:id/corner-notes': { reply: Envelope<CornerNotes> }
  /** What a note leaves out stays as it is, null clears it. */
  'PUT /tracks/:id/corner-notes': { body: { notes: CornerNote[] }; reply: Envelope<CornerNotes> }
  'POST /tracks/:id/corner-notes/configure': {
    body: CornerNotesConfig
    reply: Envelope<CornerNotes>
  }
  'GET /tracks/:id/corner-notes/print': { reply: Envelope<CornerNotesPrintData> }
}

/** The members stand beside `success`. */
export type TrackGeometryApi = {
  'GET /tracks/:id/corner-geometry': { reply: Outcome & CornerGeometry }
  /** Adds the corners or replaces those with their numbers; the others stay. */
  'PUT /tracks/:id/corner-geometry': {
    body: { corners: TrackCornerDraft[] }
    reply: Outcome & CornerGeometry & Reanalysis
  }
  'DELETE /tracks/:id/corner-geometry/:cornerNumber': {
    reply: Outcome & CornerGeometry & Reanalysis
  }

  'GET /tracks/:id/sector-override': { reply: Outcome & SectorOverride }
  /** Adds the rider's own lines or replaces those with their numbers; the others stay. */
  'PUT /tracks/:id/sector-override': {
    body: { sectors: SectorDraft[] }
    reply: Outcome & SectorOverride
  }
  'DELETE /tracks/:id/sector-override/:sectorNumber': { reply: Outcome & SectorOverride }
}

/** What everybody may ask for alike. */
export type TrackSearchApi = {
  'GET /tracks/official-tracks': { reply: Envelope<OfficialTrack[]> }
  /** Finding nothing is a refusal. */
  'POST /tracks/geocode': {
    body: { location: string; country?: string }
    reply: Outcome & { results: GeocodingResult[] }
  }
}
