CREATE TABLE calendarEvent (
  id TEXT PRIMARY KEY,
  teamId TEXT NOT NULL REFERENCES team (id) ON DELETE CASCADE,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  title TEXT NOT NULL,
  description TEXT,
  type TEXT NOT NULL,
  status TEXT NOT NULL,
  startDate TEXT NOT NULL, -- a moment, like the next
  endDate TEXT,
  allDay INTEGER NOT NULL,
  trackId TEXT REFERENCES track (id) ON DELETE SET NULL,
  customLocation TEXT,
  color TEXT,
  isRecurring INTEGER NOT NULL,
  recurrenceRule TEXT,
  timeZone TEXT, -- in which it repeats
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX calendarOfTeam ON calendarEvent (teamId, startDate);
CREATE INDEX calendarEventOfCreator ON calendarEvent (createdById);
CREATE INDEX calendarEventOfTrack ON calendarEvent (trackId);

CREATE TABLE calendarParticipant (
  id TEXT PRIMARY KEY,
  eventId TEXT NOT NULL REFERENCES calendarEvent (id) ON DELETE CASCADE,
  userId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  status TEXT NOT NULL CHECK (status IN ('INVITED', 'ATTENDING', 'MAYBE', 'DECLINED')),
  isRequired INTEGER NOT NULL DEFAULT 0,
  role TEXT,
  respondedAt TEXT,
  note TEXT,
  UNIQUE (eventId, userId)
) STRICT;
CREATE INDEX participationOfUser ON calendarParticipant (userId);

CREATE TABLE calendarNote (
  id TEXT PRIMARY KEY,
  eventId TEXT NOT NULL REFERENCES calendarEvent (id) ON DELETE CASCADE,
  authorId TEXT REFERENCES user (id) ON DELETE SET NULL,
  content TEXT NOT NULL,
  isEdited INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX noteOfCalendarEvent ON calendarNote (eventId, createdAt);
CREATE INDEX calendarNoteOfAuthor ON calendarNote (authorId);
