-- Questions that the coach has yet to answer; a row goes when its answer is written.
CREATE TABLE coachQuestion (
  messageId TEXT PRIMARY KEY REFERENCES message (id) ON DELETE CASCADE,
  asked TEXT NOT NULL -- JSON: what was chosen beside the text
) STRICT;
