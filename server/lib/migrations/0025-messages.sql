CREATE TABLE conversation (
  id TEXT PRIMARY KEY,
  createdAt TEXT NOT NULL,
  -- what follows is there when the coach is asked
  name TEXT,
  askerId TEXT REFERENCES user (id) ON DELETE CASCADE,
  ownerId TEXT REFERENCES user (id) ON DELETE CASCADE, -- whose records it is about
  category TEXT,
  entityId TEXT, -- the record; empty when it is about all of them
  locale TEXT
) STRICT;
CREATE UNIQUE INDEX conversationAbout ON conversation (askerId, ownerId, category, entityId);
CREATE INDEX conversationOfOwner ON conversation (ownerId);

CREATE TABLE conversationMember (
  conversationId TEXT NOT NULL REFERENCES conversation (id) ON DELETE CASCADE,
  userId TEXT REFERENCES user (id) ON DELETE SET NULL, -- none once the account is gone
  archivedAt TEXT,
  readUpTo INTEGER NOT NULL DEFAULT 0, -- the number of a message
  UNIQUE (conversationId, userId)
) STRICT;
CREATE INDEX conversationsOfUser ON conversationMember (userId);

CREATE TRIGGER conversationLeft AFTER UPDATE OF userId ON conversationMember
WHEN NOT EXISTS (
  SELECT 1 FROM conversationMember WHERE conversationId = NEW.conversationId AND userId IS NOT NULL)
BEGIN
  DELETE FROM conversation WHERE id = NEW.conversationId;
END;

CREATE TABLE message (
  number INTEGER PRIMARY KEY, -- their order: two may come in one millisecond
  id TEXT NOT NULL UNIQUE,
  conversationId TEXT NOT NULL REFERENCES conversation (id) ON DELETE CASCADE,
  senderId TEXT REFERENCES user (id) ON DELETE SET NULL, -- none: the coach, or an account that is gone
  isFromCoach INTEGER NOT NULL DEFAULT 0,
  content TEXT NOT NULL,
  replyToId TEXT,
  createdAt TEXT NOT NULL,
  isEdited INTEGER NOT NULL DEFAULT 0,
  isDeleted INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE INDEX messageOfConversation ON message (conversationId, number);
CREATE INDEX messageOfSender ON message (senderId);
