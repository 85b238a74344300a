-- What a camera measured beside the phone. The video itself never comes here.
CREATE TABLE telemetrySource (
  id TEXT PRIMARY KEY,
  sessionId TEXT NOT NULL REFERENCES telemetrySession (id) ON DELETE CASCADE,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  sourceType TEXT NOT NULL,
  fileName TEXT NOT NULL,
  fileSize INTEGER NOT NULL,
  startedAt TEXT, -- by the satellites' clock; NULL where the camera knew none
  device TEXT NOT NULL,
  summaryStats TEXT NOT NULL, -- JSON
  gps BLOB, -- compressed JSON, as the next
  imu BLOB,
  orientation BLOB,
  markers BLOB,
  uploadedAt TEXT NOT NULL
) STRICT;
-- Sent again after a lost answer, a file takes its own place.
CREATE UNIQUE INDEX sourceFile ON telemetrySource (sessionId, fileName, fileSize);
CREATE INDEX sourceOfOwner ON telemetrySource (ownerId);
