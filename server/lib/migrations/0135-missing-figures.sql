-- A server of an earlier release that went on beside the update wrote rows without the newer figures.
UPDATE session SET (storedLaps, quickestLap, slowestLap, lapsTime, lapsSquared) = (
  SELECT count(*), min(time), max(time), coalesce(sum(time), 0), total(time * time)
  FROM lapTime WHERE sessionId = session.id);

UPDATE teamMember SET isFounder = 1
WHERE (role = 'OWNER' OR role = 'MANAGER' AND joinedAt = (SELECT createdAt FROM team WHERE team.id = teamId))
  AND NOT EXISTS (SELECT 1 FROM teamMember AS one WHERE one.teamId = teamMember.teamId AND one.isFounder);
