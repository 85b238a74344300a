-- The motorcycle is that of the setup.
CREATE TABLE session (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  trackId TEXT NOT NULL REFERENCES track (id),
  setupId TEXT REFERENCES setup (id) ON DELETE SET NULL,
  frontTireId TEXT, -- tires are archived, never deleted
  rearTireId TEXT,
  eventId TEXT, -- whoever deletes an event clears it here
  date TEXT NOT NULL, -- a moment, as its UTC form
  type TEXT NOT NULL CHECK (type IN ('practice', 'qualifying', 'race')),
  isWet INTEGER NOT NULL DEFAULT 0,
  bestLapTime INTEGER, -- milliseconds
  numberOfLaps INTEGER NOT NULL DEFAULT 0, -- counts only while no laps are stored
  airTemperature REAL, -- °C
  notes TEXT,
  tirePressureIn REAL, -- bar, as all pressures
  tirePressureOut REAL,
  tirePressureRearIn REAL,
  tirePressureRearOut REAL,
  avgHeartRate INTEGER,
  maxHeartRate INTEGER,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX sessionOfOwner ON session (ownerId, date);
CREATE INDEX sessionAtTrack ON session (trackId, date);
CREATE INDEX sessionWithSetup ON session (setupId);
CREATE INDEX sessionWithFrontTire ON session (frontTireId);
CREATE INDEX sessionWithRearTire ON session (rearTireId);
CREATE INDEX sessionAtEvent ON session (eventId);

CREATE TABLE lapTime (
  id TEXT PRIMARY KEY,
  sessionId TEXT NOT NULL REFERENCES session (id) ON DELETE CASCADE,
  lapNumber INTEGER NOT NULL,
  time INTEGER NOT NULL, -- milliseconds
  averageSpeed REAL, -- km/h
  notes TEXT
) STRICT;
CREATE INDEX lapOfSession ON lapTime (sessionId, lapNumber);
