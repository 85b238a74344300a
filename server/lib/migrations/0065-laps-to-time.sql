-- Recordings whose start/finish line was moved, until their laps are timed anew.
CREATE TABLE telemetryToTime (
  sessionId TEXT PRIMARY KEY REFERENCES telemetrySession (id) ON DELETE CASCADE
) STRICT;
