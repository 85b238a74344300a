CREATE TABLE enduranceRace (
  id TEXT PRIMARY KEY,
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  raceName TEXT NOT NULL,
  trackId TEXT REFERENCES track (id) ON DELETE SET NULL,
  raceDate TEXT NOT NULL, -- a moment
  raceDurationMinutes INTEGER NOT NULL,
  trackLengthKm REAL NOT NULL,
  calendarEventId TEXT REFERENCES calendarEvent (id) ON DELETE SET NULL,
  strategyNotes TEXT, -- as it was sent
  phase TEXT NOT NULL DEFAULT 'PLANNING' CHECK (
    phase IN ('PLANNING', 'PRE_RACE', 'IN_PROGRESS', 'COMPLETED', 'ARCHIVED')
  ),
  isBenchmarkApproved INTEGER NOT NULL DEFAULT 0,
  actualStartTime TEXT,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX enduranceRaceOfTeam ON enduranceRace (teamId, raceDate);
CREATE INDEX enduranceRaceOfCreator ON enduranceRace (createdById);
CREATE INDEX enduranceRaceOfTrack ON enduranceRace (trackId);
CREATE INDEX enduranceRaceOfEvent ON enduranceRace (calendarEventId);

CREATE TABLE enduranceRider (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  riderId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  orderPosition INTEGER NOT NULL,
  riderNumber TEXT,
  averageLapTimeMs REAL NOT NULL,
  stintDurationMinutes REAL NOT NULL,
  fuelConsumptionL100km REAL NOT NULL
) STRICT;
CREATE INDEX riderOfEnduranceRace ON enduranceRider (raceId, orderPosition);
CREATE INDEX enduranceRiderOfUser ON enduranceRider (riderId);
CREATE INDEX enduranceRiderOfMotorcycle ON enduranceRider (motorcycleId);

-- The plan that the race follows has no name; those that were saved have one, and their settings.
CREATE TABLE stintPlan (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  name TEXT,
  settings TEXT, -- JSON
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX planOfRace ON stintPlan (raceId, createdAt);
CREATE UNIQUE INDEX onePlanFollowed ON stintPlan (raceId) WHERE name IS NULL;

CREATE TABLE plannedStint (
  id TEXT PRIMARY KEY,
  planId TEXT NOT NULL REFERENCES stintPlan (id) ON DELETE CASCADE,
  stintNumber INTEGER NOT NULL,
  riderId TEXT REFERENCES user (id) ON DELETE SET NULL,
  plannedStartTime TEXT NOT NULL,
  plannedEndTime TEXT NOT NULL,
  plannedLaps INTEGER NOT NULL,
  plannedFuelUsedLiters REAL NOT NULL,
  UNIQUE (planId, stintNumber)
) STRICT;
CREATE INDEX plannedStintOfRider ON plannedStint (riderId);

CREATE TABLE plannedPitStop (
  id TEXT PRIMARY KEY,
  planId TEXT NOT NULL REFERENCES stintPlan (id) ON DELETE CASCADE,
  pitStopNumber INTEGER NOT NULL,
  afterStintNumber INTEGER NOT NULL,
  plannedTime TEXT NOT NULL,
  plannedDurationSeconds INTEGER NOT NULL,
  isRefueling INTEGER NOT NULL,
  isFrontTireChange INTEGER NOT NULL,
  isRearTireChange INTEGER NOT NULL,
  isBrakePadsChange INTEGER NOT NULL,
  UNIQUE (planId, pitStopNumber)
) STRICT;

CREATE TABLE drivenStint (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  stintNumber INTEGER NOT NULL,
  riderId TEXT REFERENCES user (id) ON DELETE SET NULL,
  startTime TEXT NOT NULL,
  endTime TEXT, -- none while it runs
  laps INTEGER,
  fuelUsedLiters REAL,
  bestLapMs INTEGER,
  notes TEXT,
  UNIQUE (raceId, stintNumber)
) STRICT;
CREATE UNIQUE INDEX oneStintRuns ON drivenStint (raceId) WHERE endTime IS NULL;
CREATE INDEX drivenStintOfRider ON drivenStint (riderId);

CREATE TABLE drivenPitStop (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  pitStopNumber INTEGER NOT NULL,
  afterStintNumber INTEGER NOT NULL,
  startTime TEXT NOT NULL,
  endTime TEXT,
  wasRefueling INTEGER NOT NULL DEFAULT 0,
  refuelAmountLiters REAL,
  wasFrontTireChange INTEGER NOT NULL DEFAULT 0,
  wasRearTireChange INTEGER NOT NULL DEFAULT 0,
  wasBrakeService INTEGER NOT NULL DEFAULT 0,
  wasDiscChange INTEGER NOT NULL DEFAULT 0,
  actualTasks TEXT, -- JSON: a list of texts
  newFrontTireId TEXT, -- as typed
  newRearTireId TEXT,
  notes TEXT,
  issues TEXT,
  UNIQUE (raceId, pitStopNumber)
) STRICT;
CREATE UNIQUE INDEX oneStopRuns ON drivenPitStop (raceId) WHERE endTime IS NULL;
