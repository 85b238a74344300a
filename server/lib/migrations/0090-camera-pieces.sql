-- What a camera measured, as compressed JSON in pieces: in one, everybody else would wait while it is
-- written or deleted. Earlier files keep theirs beside their facts.
CREATE TABLE telemetryPiece (
  sourceId TEXT NOT NULL, -- its row comes last and goes first: without it they are worth nothing
  series TEXT NOT NULL,
  number INTEGER NOT NULL,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  bytes BLOB NOT NULL,
  PRIMARY KEY (sourceId, series, number)
) STRICT;
CREATE INDEX pieceOfOwner ON telemetryPiece (ownerId);
ALTER TABLE telemetrySource ADD COLUMN pieceBytes INTEGER NOT NULL DEFAULT 0; -- of all its pieces
