-- The motorcycles as they were called when the sharing ended: that is all its mechanic goes on seeing.
ALTER TABLE sharingGrant ADD COLUMN motorcyclesThen TEXT;

-- Sharing ends with the role that it was given for.
UPDATE sharingGrant SET status = 'REVOKED'
WHERE status = 'ACCEPTED' AND (
  mechanicId NOT IN (SELECT id FROM user WHERE role = 'MECHANIC')
  OR riderId NOT IN (SELECT id FROM user WHERE role = 'RIDER')
);

UPDATE sharingGrant SET motorcyclesThen = (
  SELECT json_group_array(json_object('id', id, 'nickname', nickname, 'make', bikeMake, 'model', bikeModel))
  FROM motorcycle WHERE id IN (SELECT value FROM json_each(motorcycleIds))
) WHERE status <> 'ACCEPTED';
