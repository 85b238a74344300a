-- Of tokens, tickets and codes only hashes are stored: whoever reads the database gets in nowhere.

-- A password was right, the second factor is awaited.
CREATE TABLE loginChallenge (
  ticketHash TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  expiresAt TEXT NOT NULL,
  triesLeft INTEGER NOT NULL
) STRICT;
CREATE INDEX challengeOfUser ON loginChallenge (userId);

CREATE TABLE recoveryCode (
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  codeHash TEXT NOT NULL,
  PRIMARY KEY (userId, codeHash)
) STRICT;

-- What a mailed link proves. Its row goes when it is used.
CREATE TABLE mailToken (
  tokenHash TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  purpose TEXT NOT NULL CHECK (purpose IN ('VERIFY', 'RESET')),
  expiresAt TEXT NOT NULL
) STRICT;
CREATE INDEX mailTokenOfUser ON mailToken (userId);

CREATE TABLE outboxMail (
  id TEXT PRIMARY KEY,
  recipient TEXT NOT NULL COLLATE NOCASE,
  subject TEXT NOT NULL,
  text TEXT NOT NULL,
  createdAt TEXT NOT NULL,
  tries INTEGER NOT NULL DEFAULT 0,
  nextTryAt TEXT -- none when it stays here, for want of a mail server
) STRICT;
CREATE INDEX outboxMailDue ON outboxMail (nextTryAt);

CREATE TABLE document (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  title TEXT NOT NULL,
  type TEXT NOT NULL CHECK (type IN ('LICENSE', 'INSURANCE', 'REGISTRATION')),
  notes TEXT NOT NULL,
  dateAdded TEXT NOT NULL,
  updatedAt TEXT NOT NULL,
  mediaType TEXT NOT NULL,
  file BLOB NOT NULL -- last, so that lists never read it
) STRICT;
CREATE INDEX documentOfOwner ON document (ownerId, dateAdded);
