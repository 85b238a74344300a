-- A recorded ride. What was measured never changes; the rider adds what he rode it with.
CREATE TABLE telemetrySession (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  trackId TEXT REFERENCES track (id),
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  setupId TEXT REFERENCES setup (id) ON DELETE SET NULL,
  frontTireId TEXT, -- tires are archived, never deleted
  rearTireId TEXT,
  date TEXT NOT NULL, -- a moment, as its UTC form
  endTime TEXT NOT NULL,
  device TEXT,
  -- of the laps, for lists
  bestLapTimeMs INTEGER,
  bestLapNumber INTEGER,
  totalLaps INTEGER NOT NULL,
  avgLapTimeMs REAL,
  totalDistance REAL NOT NULL, -- km
  maxSpeedKmh REAL NOT NULL,
  maxLeanAngle REAL NOT NULL,
  maxPitchUp REAL,
  avgHeartRate INTEGER,
  maxHeartRate INTEGER,
  avgSatelliteCount REAL,
  minSatellites INTEGER,
  gps3dFixPercent REAL,
  avgHdop REAL,
  isWet INTEGER NOT NULL DEFAULT 0,
  airTemperature REAL,
  trackTemperature REAL,
  humidity REAL,
  tirePressureFrontIn REAL, -- bar, as all pressures
  tirePressureFrontOut REAL,
  tirePressureRearIn REAL,
  tirePressureRearOut REAL,
  notes TEXT,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX telemetryOfOwner ON telemetrySession (ownerId, date);
CREATE INDEX telemetryAtTrack ON telemetrySession (trackId, date);
CREATE INDEX telemetryOnMotorcycle ON telemetrySession (motorcycleId, createdAt);
CREATE INDEX telemetryWithSetup ON telemetrySession (setupId);
CREATE INDEX telemetryWithFrontTire ON telemetrySession (frontTireId);
CREATE INDEX telemetryWithRearTire ON telemetrySession (rearTireId);

-- Megabytes each, so beside the rows that lists read.
CREATE TABLE telemetryTrace (
  sessionId TEXT PRIMARY KEY REFERENCES telemetrySession (id) ON DELETE CASCADE,
  points BLOB NOT NULL, -- compressed
  laps TEXT NOT NULL, -- JSON, with the moment each began
  isTimedByPhone INTEGER NOT NULL, -- else a new start/finish line times it anew
  apexes TEXT NOT NULL -- JSON: the corners that the ride itself shows
) STRICT;
