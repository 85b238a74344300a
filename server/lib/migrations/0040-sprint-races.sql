CREATE TABLE sprintRace (
  id TEXT PRIMARY KEY,
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  raceName TEXT NOT NULL,
  trackId TEXT REFERENCES track (id) ON DELETE SET NULL,
  raceDate TEXT NOT NULL, -- a moment
  calendarEventId TEXT REFERENCES calendarEvent (id) ON DELETE SET NULL,
  qualifyingDuration INTEGER, -- minutes, like the next but one
  numberOfLaps INTEGER,
  raceDuration INTEGER,
  targetQualifyingPosition INTEGER,
  targetRacePosition INTEGER,
  preRaceNotes TEXT,
  phase TEXT NOT NULL DEFAULT 'PREPARATION' CHECK (
    phase IN ('PREPARATION', 'QUALIFYING', 'GRID_FORMATION', 'RACE', 'COMPLETED')
  ),
  actualQualifyingPosition INTEGER,
  actualGridPosition INTEGER,
  actualFinishPosition INTEGER,
  postRaceDebrief TEXT,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL,
  CHECK ((numberOfLaps IS NULL) <> (raceDuration IS NULL))
) STRICT;
CREATE INDEX sprintRaceOfTeam ON sprintRace (teamId, raceDate);
CREATE INDEX sprintRaceOfTrack ON sprintRace (trackId);
CREATE INDEX sprintRaceOfEvent ON sprintRace (calendarEventId);

-- The order of the rows is that of the riders.
CREATE TABLE sprintRider (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES sprintRace (id) ON DELETE CASCADE,
  riderId TEXT REFERENCES user (id) ON DELETE SET NULL,
  isMainRider INTEGER NOT NULL,
  riderNumber TEXT,
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  setupId TEXT REFERENCES setup (id) ON DELETE SET NULL,
  frontTireId TEXT REFERENCES tire (id) ON DELETE SET NULL,
  rearTireId TEXT REFERENCES tire (id) ON DELETE SET NULL,
  qualifyingStrategy TEXT,
  targetQualifyingTime REAL, -- seconds, like all times here
  raceStrategy TEXT,
  targetRaceTime REAL,
  qualifyingPosition INTEGER,
  actualBestQualifyingTime REAL,
  qualifyingNotes TEXT,
  finishPosition INTEGER,
  actualBestRaceTime REAL,
  raceNotes TEXT
) STRICT;
CREATE INDEX riderOfSprintRace ON sprintRider (raceId);
CREATE INDEX sprintRiderOfUser ON sprintRider (riderId);
CREATE INDEX sprintRiderOfMotorcycle ON sprintRider (motorcycleId);
CREATE INDEX sprintRiderOfSetup ON sprintRider (setupId);
CREATE INDEX sprintRiderOfFrontTire ON sprintRider (frontTireId);
CREATE INDEX sprintRiderOfRearTire ON sprintRider (rearTireId);
