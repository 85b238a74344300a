-- Nobody can sign in as a guest, so none leads a team.
UPDATE teamMember SET role = 'RIDER', permissions = '{}'
WHERE role IN ('MANAGER', 'OWNER') AND userId IN (SELECT id FROM user WHERE isGuest);
