ALTER TABLE teamMember ADD COLUMN permissions TEXT NOT NULL DEFAULT '{}'; -- JSON: the ten flags
ALTER TABLE teamMember ADD COLUMN terminationReason TEXT;
CREATE UNIQUE INDEX oneTeamEach ON teamMember (userId) WHERE terminatedAt IS NULL;

-- JSON: what the new member will be allowed; none where his role says it
ALTER TABLE teamInvitation ADD COLUMN permissions TEXT;
CREATE INDEX invitationOfTeam ON teamInvitation (teamId);

-- Somebody who races for a team without an account. His `email` is no address, so that nobody can
-- sign in with it, and he goes with his membership.
ALTER TABLE user ADD COLUMN isGuest INTEGER NOT NULL DEFAULT 0;
CREATE TRIGGER guestLeaves AFTER DELETE ON teamMember BEGIN
  DELETE FROM user WHERE id = OLD.userId AND isGuest = 1;
END;

-- What a team sees follows from its members: a list of ids kept those of deleted records.
DROP TABLE teamResource;
