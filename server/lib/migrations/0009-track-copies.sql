-- What is drawn on an official track goes on to the riders' copies.
CREATE INDEX copyOfTrack ON track (sourceId) WHERE sourceId IS NOT NULL;
