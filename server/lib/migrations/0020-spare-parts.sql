-- The shelf of a rider, or of a mechanic who brings parts of his own.
CREATE TABLE sparePart (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL, -- none fits any
  universalPart INTEGER NOT NULL DEFAULT 0,
  name TEXT NOT NULL,
  category TEXT NOT NULL,
  subcategory TEXT,
  partNumber TEXT,
  manufacturer TEXT,
  location TEXT,
  quantity INTEGER NOT NULL CHECK (quantity >= 0), -- uses change it through the ledger alone
  minQuantity INTEGER NOT NULL,
  maxQuantity INTEGER,
  status TEXT NOT NULL,
  unitCost REAL,
  currency TEXT NOT NULL DEFAULT 'EUR',
  supplier TEXT,
  supplierPartNumber TEXT,
  purchaseDate TEXT,
  warrantyExpiry TEXT,
  notes TEXT,
  isArchived INTEGER NOT NULL DEFAULT 0,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX partOfOwner ON sparePart (ownerId, name);
CREATE INDEX partForMotorcycle ON sparePart (motorcycleId);

CREATE TABLE sparePartUsage (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE, -- the rider who pays
  sparePartId TEXT REFERENCES sparePart (id) ON DELETE SET NULL, -- a mechanic's goes with his account
  partName TEXT NOT NULL, -- for when the part is gone, like the next
  partCategory TEXT NOT NULL,
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  maintenanceRecordId TEXT REFERENCES maintenanceRecord (id) ON DELETE CASCADE,
  sessionId TEXT REFERENCES session (id) ON DELETE SET NULL,
  quantity INTEGER NOT NULL CHECK (quantity > 0),
  usedAt TEXT NOT NULL, -- a moment, as its UTC form
  reason TEXT,
  notes TEXT,
  performedBy TEXT,
  cost REAL, -- what the rider pays for these units, without work
  billablePrice REAL, -- of one unit from a mechanic's shelf
  serviceCost REAL, -- the mechanic's work
  createdAt TEXT NOT NULL
) STRICT;
CREATE INDEX usageOfOwner ON sparePartUsage (ownerId, usedAt);
CREATE INDEX usageOfPart ON sparePartUsage (sparePartId, usedAt);
CREATE INDEX usageInRecord ON sparePartUsage (maintenanceRecordId);
CREATE INDEX usageAtSession ON sparePartUsage (sessionId);
CREATE INDEX usageOnMotorcycle ON sparePartUsage (motorcycleId);
