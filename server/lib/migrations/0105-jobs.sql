-- Work that outlives the request which caused it. A row goes when its work is done or given up.
CREATE TABLE job (
  id INTEGER PRIMARY KEY AUTOINCREMENT, -- their order; an id never comes back
  kind TEXT NOT NULL,
  subject TEXT NOT NULL, -- what it is about, mostly an id
  input TEXT NOT NULL DEFAULT 'null', -- JSON: what else it needs
  starts INTEGER NOT NULL DEFAULT 0, -- that had no end: more than one, and it ended the process
  failures INTEGER NOT NULL DEFAULT 0,
  UNIQUE (kind, subject)
) STRICT;

INSERT INTO job (kind, subject, input)
  SELECT 'coachAnswer', messageId, asked FROM coachQuestion
  JOIN message ON message.id = messageId ORDER BY message.number;
DROP TABLE coachQuestion;

INSERT INTO job (kind, subject) SELECT 'accountRemoval', userId FROM leavingUser;
DROP TABLE leavingUser;

INSERT INTO job (kind, subject) SELECT 'lapTiming', sessionId FROM telemetryToTime;
DROP TABLE telemetryToTime;
-- Whoever moves a start/finish line: all that was recorded there is timed anew, the latest first.
CREATE TRIGGER lineMoved
AFTER UPDATE OF startFinishLat1, startFinishLng1, startFinishLat2, startFinishLng2 ON track
WHEN (OLD.startFinishLat1, OLD.startFinishLng1, OLD.startFinishLat2, OLD.startFinishLng2)
  IS NOT (NEW.startFinishLat1, NEW.startFinishLng1, NEW.startFinishLat2, NEW.startFinishLng2)
BEGIN
  INSERT OR REPLACE INTO job (kind, subject)
    SELECT 'lapTiming', id FROM telemetrySession WHERE trackId = NEW.id ORDER BY date DESC;
END;

-- What a camera measured is too long to go at once with the row that names it.
CREATE TRIGGER sourceGone AFTER DELETE ON telemetrySource
BEGIN
  INSERT OR REPLACE INTO job (kind, subject) VALUES ('strayPieces', '');
END;

INSERT INTO job (kind, subject, failures)
  SELECT 'mail', id, tries FROM outboxMail WHERE nextTryAt IS NOT NULL ORDER BY nextTryAt;
DROP INDEX outboxMailDue;
ALTER TABLE outboxMail DROP COLUMN tries;
ALTER TABLE outboxMail DROP COLUMN nextTryAt;
