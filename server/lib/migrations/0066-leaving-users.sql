-- Accounts whose records are being deleted. Nobody can sign in with them any more.
CREATE TABLE leavingUser (userId TEXT PRIMARY KEY REFERENCES user (id) ON DELETE CASCADE) STRICT;
