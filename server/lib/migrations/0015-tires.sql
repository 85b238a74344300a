-- What a tire has run since it came is computed from the sessions that name it.
CREATE TABLE tire (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  uniqueID TEXT NOT NULL, -- F12: the position and a running number
  make TEXT NOT NULL,
  model TEXT NOT NULL,
  compound TEXT,
  size TEXT,
  dot TEXT,
  type TEXT CHECK (type IN ('Slick', 'Wet', 'Rain', 'Road')),
  orientation TEXT CHECK (orientation IN ('Front', 'Rear', 'Universal')),
  status TEXT NOT NULL DEFAULT 'New' CHECK (status IN ('New', 'Used', 'Retired')),
  initialLaps INTEGER NOT NULL DEFAULT 0,
  initialDistance REAL NOT NULL DEFAULT 0, -- kilometres
  purchasePrice REAL,
  currency TEXT NOT NULL DEFAULT 'EUR',
  isArchived INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE UNIQUE INDEX tireOfOwner ON tire (ownerId, uniqueID);
