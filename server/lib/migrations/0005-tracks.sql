-- Official tracks are nobody's. A rider's copy names the official one by the same `sourceId`.
CREATE TABLE track (
  id TEXT PRIMARY KEY,
  ownerId TEXT REFERENCES user (id) ON DELETE CASCADE,
  sourceId TEXT,
  name TEXT NOT NULL,
  location TEXT NOT NULL,
  length INTEGER, -- metres
  imageUrl TEXT,
  country TEXT,
  layout TEXT,
  latitude REAL,
  longitude REAL,
  startFinishLat1 REAL,
  startFinishLng1 REAL,
  startFinishLat2 REAL,
  startFinishLng2 REAL,
  trackDirection TEXT CHECK (trackDirection IN ('clockwise', 'counterclockwise')),
  gpsPolyline TEXT, -- JSON: [latitude, longitude] each
  sectors TEXT, -- JSON
  description TEXT,
  isArchived INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX trackOfOwner ON track (ownerId, createdAt);
CREATE UNIQUE INDEX officialTrack ON track (sourceId) WHERE ownerId IS NULL;
-- A row of the circuit list has no other identity.
CREATE UNIQUE INDEX circuitInList ON track (name, location) WHERE ownerId IS NULL AND isArchived = 0;

-- Corners are in layers: a rider's own on his track cover the official track's of the same number.
CREATE TABLE trackCorner (
  trackId TEXT NOT NULL REFERENCES track (id) ON DELETE CASCADE,
  cornerNumber INTEGER NOT NULL,
  direction TEXT NOT NULL CHECK (direction IN ('L', 'R')),
  apexLat REAL NOT NULL,
  apexLng REAL NOT NULL,
  cornerName TEXT,
  PRIMARY KEY (trackId, cornerNumber)
) STRICT, WITHOUT ROWID;

-- Lines that the rider keeps for himself, beside the sectors of the track.
CREATE TABLE personalSector (
  trackId TEXT NOT NULL REFERENCES track (id) ON DELETE CASCADE,
  sectorNumber INTEGER NOT NULL,
  lat1 REAL NOT NULL,
  lng1 REAL NOT NULL,
  lat2 REAL NOT NULL,
  lng2 REAL NOT NULL,
  name TEXT,
  PRIMARY KEY (trackId, sectorNumber)
) STRICT, WITHOUT ROWID;

-- Whoever sees somebody else's track does not see that rider's notes.
CREATE TABLE cornerNoteSet (
  trackId TEXT NOT NULL REFERENCES track (id) ON DELETE CASCADE,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  numberOfCorners INTEGER NOT NULL,
  cornerNoteType TEXT NOT NULL CHECK (cornerNoteType IN ('simple', 'advanced')),
  PRIMARY KEY (trackId, ownerId)
) STRICT, WITHOUT ROWID;
CREATE INDEX noteSetOfOwner ON cornerNoteSet (ownerId);

-- Notes above a lowered number of corners stay, and return when it is raised again.
CREATE TABLE cornerNote (
  trackId TEXT NOT NULL REFERENCES track (id) ON DELETE CASCADE,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  cornerNumber INTEGER NOT NULL,
  cornerName TEXT,
  notes TEXT,
  brakeMarker TEXT,
  cornerEntry TEXT,
  apex TEXT,
  cornerExit TEXT,
  PRIMARY KEY (trackId, ownerId, cornerNumber)
) STRICT, WITHOUT ROWID;
CREATE INDEX noteOfOwner ON cornerNote (ownerId);
