-- The first answers to creates that carried a key, for a day: a repetition gets them again.
CREATE TABLE createdOnce (
  request TEXT PRIMARY KEY, -- a hash of who sent what where, with which key
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  answer TEXT NOT NULL,
  answeredAt TEXT NOT NULL
) STRICT, WITHOUT ROWID;
CREATE INDEX createdOnceAt ON createdOnce (answeredAt);
CREATE INDEX createdOnceBy ON createdOnce (userId);

-- A mechanic's answers name the rider he wrote them for.
CREATE TRIGGER answersForget AFTER DELETE ON user BEGIN
  DELETE FROM createdOnce WHERE instr(answer, OLD.id) OR instr(answer, OLD.email);
END;
