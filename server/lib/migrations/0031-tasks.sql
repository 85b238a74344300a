CREATE TABLE task (
  id TEXT PRIMARY KEY,
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  title TEXT NOT NULL,
  description TEXT,
  priority TEXT NOT NULL CHECK (priority IN ('LOW', 'MEDIUM', 'HIGH', 'URGENT')),
  status TEXT NOT NULL CHECK (
    status IN ('PENDING', 'ACKNOWLEDGED', 'IN_PROGRESS', 'COMPLETED', 'REJECTED', 'CANCELLED')
  ),
  assignedToId TEXT REFERENCES user (id) ON DELETE SET NULL,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  dueDate TEXT, -- a moment
  createdAt TEXT NOT NULL,
  completedAt TEXT,
  rejectedAt TEXT,
  rejectionReason TEXT,
  cancelledAt TEXT,
  cancellationReason TEXT
) STRICT;
CREATE INDEX taskOfTeam ON task (teamId, createdAt);
CREATE INDEX taskOfAssignee ON task (assignedToId);
CREATE INDEX taskOfCreator ON task (createdById);

CREATE TABLE taskNote (
  id TEXT PRIMARY KEY,
  taskId TEXT NOT NULL REFERENCES task (id) ON DELETE CASCADE,
  authorId TEXT REFERENCES user (id) ON DELETE SET NULL,
  content TEXT NOT NULL,
  isEdited INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX noteOfTask ON taskNote (taskId, createdAt);
CREATE INDEX taskNoteOfAuthor ON taskNote (authorId);

CREATE TABLE taskEvent (
  id TEXT PRIMARY KEY,
  taskId TEXT NOT NULL REFERENCES task (id) ON DELETE CASCADE,
  actorId TEXT REFERENCES user (id) ON DELETE SET NULL,
  type TEXT NOT NULL,
  metadata TEXT NOT NULL, -- JSON
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX eventOfTask ON taskEvent (taskId, createdAt);
CREATE INDEX taskEventOfActor ON taskEvent (actorId);

CREATE TABLE taskAttachment (
  id TEXT PRIMARY KEY,
  taskId TEXT NOT NULL REFERENCES task (id) ON DELETE CASCADE,
  uploadedById TEXT REFERENCES user (id) ON DELETE SET NULL,
  originalName TEXT NOT NULL,
  fileSize INTEGER NOT NULL,
  mimeType TEXT NOT NULL,
  createdAt TEXT NOT NULL,
  file BLOB NOT NULL -- last, so that lists never read it
) STRICT;
CREATE INDEX attachmentOfTask ON taskAttachment (taskId, createdAt);
CREATE INDEX attachmentOfUploader ON taskAttachment (uploadedById);
