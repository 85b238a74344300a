-- Lists and totals of years read what is said here of the stored laps; `countLaps` writes it with them.
ALTER TABLE session ADD COLUMN storedLaps INTEGER NOT NULL DEFAULT 0;
ALTER TABLE session ADD COLUMN quickestLap INTEGER; -- milliseconds, like the next two
ALTER TABLE session ADD COLUMN slowestLap INTEGER;
ALTER TABLE session ADD COLUMN lapsTime INTEGER NOT NULL DEFAULT 0;
ALTER TABLE session ADD COLUMN lapsSquared REAL NOT NULL DEFAULT 0; -- the sum of their squares outgrows an integer
UPDATE session
SET storedLaps = laps.count, quickestLap = quickest, slowestLap = slowest, lapsTime = time, lapsSquared = squared
FROM (
  SELECT sessionId, count(*) AS count, min(time) AS quickest, max(time) AS slowest, sum(time) AS time,
    total(time * time) AS squared
  FROM lapTime GROUP BY sessionId
) AS laps
WHERE laps.sessionId = session.id;
