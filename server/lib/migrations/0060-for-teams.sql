-- A team sees the records of whoever founded it, and of all others what they added for it. No right that
-- somebody else gives opens a garage: what was entered before stays its owner's.
ALTER TABLE teamMember ADD COLUMN isFounder INTEGER NOT NULL DEFAULT 0;
UPDATE teamMember SET isFounder = 1
WHERE role = 'OWNER'
  OR role = 'MANAGER' AND joinedAt = (SELECT createdAt FROM team WHERE team.id = teamId);

ALTER TABLE motorcycle ADD COLUMN forTeamId TEXT REFERENCES team (id) ON DELETE SET NULL;
ALTER TABLE setup ADD COLUMN forTeamId TEXT REFERENCES team (id) ON DELETE SET NULL;
ALTER TABLE tire ADD COLUMN forTeamId TEXT REFERENCES team (id) ON DELETE SET NULL;
ALTER TABLE sparePart ADD COLUMN forTeamId TEXT REFERENCES team (id) ON DELETE SET NULL;
ALTER TABLE track ADD COLUMN forTeamId TEXT REFERENCES team (id) ON DELETE SET NULL;
CREATE INDEX motorcycleForTeam ON motorcycle (forTeamId) WHERE forTeamId IS NOT NULL;
CREATE INDEX setupForTeam ON setup (forTeamId) WHERE forTeamId IS NOT NULL;
CREATE INDEX tireForTeam ON tire (forTeamId) WHERE forTeamId IS NOT NULL;
CREATE INDEX partForTeam ON sparePart (forTeamId) WHERE forTeamId IS NOT NULL;
CREATE INDEX trackForTeam ON track (forTeamId) WHERE forTeamId IS NOT NULL;
