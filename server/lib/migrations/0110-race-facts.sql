-- What happened in a race can be put right, added and removed: the numbers of stints and stops are their
-- places in time now, and no longer stored.
ALTER TABLE drivenStint RENAME TO numberedStint;
CREATE TABLE drivenStint (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  riderId TEXT REFERENCES user (id) ON DELETE SET NULL,
  actualStartTime TEXT NOT NULL,
  actualEndTime TEXT, -- none while it runs
  actualLaps INTEGER,
  actualFuelUsedLiters REAL,
  actualBestLapMs INTEGER,
  notes TEXT,
  endedById TEXT REFERENCES user (id) ON DELETE SET NULL
) STRICT;
INSERT INTO drivenStint
  SELECT id, raceId, riderId, startTime, endTime, laps, fuelUsedLiters, bestLapMs, notes, endedById
  FROM numberedStint ORDER BY raceId, stintNumber;
DROP TABLE numberedStint;
CREATE INDEX drivenStintOfRace ON drivenStint (raceId, actualStartTime);
CREATE INDEX drivenStintOfRider ON drivenStint (riderId);
CREATE INDEX drivenStintEndedBy ON drivenStint (endedById);

ALTER TABLE drivenPitStop RENAME TO numberedPitStop;
CREATE TABLE drivenPitStop (
  id TEXT PRIMARY KEY,
  raceId TEXT NOT NULL REFERENCES enduranceRace (id) ON DELETE CASCADE,
  actualStartTime TEXT NOT NULL,
  actualEndTime TEXT,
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
  endedById TEXT REFERENCES user (id) ON DELETE SET NULL
) STRICT;
INSERT INTO drivenPitStop
  SELECT id, raceId, startTime, endTime, wasRefueling, refuelAmountLiters, wasFrontTireChange,
    wasRearTireChange, wasBrakeService, wasDiscChange, actualTasks, newFrontTireId, newRearTireId,
    notes, issues, endedById
  FROM numberedPitStop ORDER BY raceId, pitStopNumber;
DROP TABLE numberedPitStop;
CREATE INDEX drivenPitStopOfRace ON drivenPitStop (raceId, actualStartTime);
CREATE INDEX drivenPitStopEndedBy ON drivenPitStop (endedById);
