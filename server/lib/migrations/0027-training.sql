CREATE TABLE trainingProfile (
  userId TEXT PRIMARY KEY REFERENCES user (id) ON DELETE CASCADE,
  raceType TEXT NOT NULL,
  equipment TEXT NOT NULL, -- JSON: a list
  trainingDaysPerWeek INTEGER NOT NULL,
  sessionDurationMinutes INTEGER NOT NULL,
  excludedExercises TEXT NOT NULL, -- JSON: a list
  permanentNotes TEXT
) STRICT;

CREATE TABLE trainingPlan (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  weekStart TEXT NOT NULL, -- a Monday, like "2026-06-15"
  phase TEXT NOT NULL,
  days TEXT NOT NULL, -- JSON: Monday to Sunday with their exercises
  UNIQUE (userId, weekStart)
) STRICT;
