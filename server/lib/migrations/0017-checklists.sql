-- What a rider packs before every track day, in the order it was written down.
CREATE TABLE checklistItem (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  name TEXT NOT NULL,
  category TEXT, -- a group's name, as somebody typed it
  isChecked INTEGER NOT NULL DEFAULT 0
) STRICT;
CREATE INDEX checklistOfOwner ON checklistItem (ownerId);
