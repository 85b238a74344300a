-- A session keeps the motorcycle it was ridden on, whatever becomes of its setup sheet.
ALTER TABLE session ADD COLUMN motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL;
UPDATE session SET motorcycleId = (SELECT motorcycleId FROM setup WHERE setup.id = setupId);
CREATE INDEX sessionOnMotorcycle ON session (motorcycleId, createdAt);
ALTER TABLE session ADD COLUMN createdById TEXT REFERENCES user (id) ON DELETE SET NULL;
CREATE INDEX sessionOfAuthor ON session (createdById);

-- Lap numbers may have gaps and repeat; the order is that of the timing screen.
ALTER TABLE lapTime ADD COLUMN position INTEGER NOT NULL DEFAULT 0;
UPDATE lapTime SET position = lapNumber;
DROP INDEX lapOfSession;
CREATE INDEX lapOfSession ON lapTime (sessionId, position, time); -- holds all that a session's figures need
