CREATE TABLE event (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  trackId TEXT NOT NULL REFERENCES track (id),
  organizer TEXT,
  startDate TEXT NOT NULL, -- noon of the day where the rider is, as its UTC form
  endDate TEXT, -- none when it ends on its first day
  price REAL,
  info TEXT,
  url TEXT,
  status TEXT NOT NULL CHECK (status IN ('interested', 'booked')),
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX eventOfOwner ON event (ownerId, startDate);
CREATE INDEX eventAtTrack ON event (trackId);

CREATE TABLE eventNote (
  id TEXT PRIMARY KEY,
  eventId TEXT NOT NULL REFERENCES event (id) ON DELETE CASCADE,
  phase TEXT NOT NULL CHECK (phase IN ('preparation', 'active', 'completed')),
  type TEXT NOT NULL CHECK (type IN ('user_note', 'ai_insight', 'ai_debrief')),
  title TEXT,
  content TEXT NOT NULL,
  isPinned INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX noteOfEvent ON eventNote (eventId, createdAt);

CREATE TABLE eventEquipment (
  eventId TEXT NOT NULL REFERENCES event (id) ON DELETE CASCADE,
  kind TEXT NOT NULL CHECK (kind IN ('planned', 'actual')),
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  setupId TEXT REFERENCES setup (id) ON DELETE SET NULL,
  frontTireId TEXT, -- tires are archived, never deleted
  rearTireId TEXT,
  PRIMARY KEY (eventId, kind)
) STRICT, WITHOUT ROWID;
CREATE INDEX equipmentWithMotorcycle ON eventEquipment (motorcycleId);
CREATE INDEX equipmentWithSetup ON eventEquipment (setupId);

CREATE TABLE eventChecklistItem (
  id TEXT PRIMARY KEY,
  eventId TEXT NOT NULL REFERENCES event (id) ON DELETE CASCADE,
  name TEXT NOT NULL,
  category TEXT CHECK (category IN ('before_event', 'at_track', 'post_event')),
  isChecked INTEGER NOT NULL DEFAULT 0,
  isAiGenerated INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE INDEX itemOfEvent ON eventChecklistItem (eventId);
