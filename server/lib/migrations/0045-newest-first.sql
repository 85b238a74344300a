-- The administrator's lists begin with the newest, and reach any page without sorting all.
CREATE INDEX userByAge ON user (createdAt DESC, id);
CREATE INDEX teamByAge ON team (createdAt DESC, id);
