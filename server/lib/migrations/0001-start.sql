CREATE TABLE start (at TEXT NOT NULL) STRICT;

-- Whatever belongs to somebody refers to him with ON DELETE CASCADE, whatever merely names him with
-- ON DELETE SET NULL: deleting the row of a user removes all that is his, files included.
CREATE TABLE user (
  id TEXT PRIMARY KEY,
  name TEXT NOT NULL,
  email TEXT NOT NULL UNIQUE COLLATE NOCASE,
  passwordHash TEXT, -- none for accounts that sign in through an outside provider
  role TEXT NOT NULL CHECK (role IN ('RIDER', 'MECHANIC', 'TEAM_MANAGER', 'ADMIN')),
  country TEXT NOT NULL,
  emailVerifiedAt TEXT,
  googleId TEXT UNIQUE,
  mfaSecret TEXT,
  mfaPendingSecret TEXT,
  mfaLastStep INTEGER, -- of the newest code used; none works twice
  createdAt TEXT NOT NULL,
  lastActiveAt TEXT
) STRICT;

-- A device that somebody is signed in on. Its token names it and is worth nothing once the row is gone.
CREATE TABLE signIn (
  id TEXT PRIMARY KEY,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  renewedAt TEXT NOT NULL
) STRICT;
CREATE INDEX signInOfUser ON signIn (userId);

CREATE TABLE userSettings (
  userId TEXT PRIMARY KEY REFERENCES user (id) ON DELETE CASCADE,
  distanceUnit TEXT NOT NULL,
  temperatureUnit TEXT NOT NULL,
  pressureUnit TEXT NOT NULL,
  displayCurrency TEXT NOT NULL
) STRICT;

-- What became of a rider and a mechanic, one row for each pair. Who has not answered yet has only invitations.
CREATE TABLE sharingGrant (
  id TEXT PRIMARY KEY,
  riderId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  mechanicId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  status TEXT NOT NULL CHECK (status IN ('ACCEPTED', 'REJECTED', 'REVOKED')),
  archivedAt TEXT, -- by the mechanic
  permissions TEXT NOT NULL, -- JSON: the eleven flags
  motorcycleIds TEXT NOT NULL, -- JSON: a list
  createdAt TEXT NOT NULL,
  UNIQUE (riderId, mechanicId)
) STRICT;
CREATE INDEX grantOfMechanic ON sharingGrant (mechanicId);

CREATE TABLE sharingInvitation (
  id TEXT PRIMARY KEY,
  type TEXT NOT NULL CHECK (type IN ('RIDER_TO_MECHANIC', 'MECHANIC_TO_RIDER')),
  status TEXT NOT NULL CHECK (status IN ('PENDING', 'ACCEPTED', 'REJECTED', 'CANCELLED')),
  senderId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  recipientEmail TEXT NOT NULL COLLATE NOCASE, -- perhaps of somebody who has yet to register
  permissions TEXT NOT NULL,
  motorcycleIds TEXT NOT NULL,
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX invitationOfRecipient ON sharingInvitation (recipientEmail);
CREATE INDEX invitationOfSender ON sharingInvitation (senderId);

CREATE TABLE team (
  id TEXT PRIMARY KEY,
  name TEXT NOT NULL,
  description TEXT,
  createdAt TEXT NOT NULL
) STRICT;

CREATE TABLE teamMember (
  id TEXT PRIMARY KEY,
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  role TEXT NOT NULL,
  joinedAt TEXT NOT NULL,
  terminatedAt TEXT,
  UNIQUE (teamId, userId)
) STRICT;
CREATE INDEX memberOfUser ON teamMember (userId);

CREATE TABLE teamInvitation (
  id TEXT PRIMARY KEY,
  teamId TEXT REFERENCES team (id) ON DELETE CASCADE,
  senderId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  recipientEmail TEXT NOT NULL COLLATE NOCASE,
  role TEXT NOT NULL,
  status TEXT NOT NULL CHECK (status IN ('PENDING', 'ACCEPTED', 'REJECTED', 'CANCELLED')),
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX teamInvitationOfRecipient ON teamInvitation (recipientEmail);

-- Single records that their owners show to a team.
CREATE TABLE teamResource (
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  family TEXT NOT NULL, -- a name of server/lib/access.ts
  recordId TEXT NOT NULL,
  PRIMARY KEY (teamId, family, recordId)
) STRICT;
CREATE INDEX teamsOfResource ON teamResource (recordId);
