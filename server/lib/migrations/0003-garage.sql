CREATE TABLE motorcycle (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  nickname TEXT,
  bikeMake TEXT NOT NULL,
  bikeModel TEXT NOT NULL,
  productionYear INTEGER,
  variant TEXT,
  odometer REAL, -- as typed last, km; sessions ridden since are added when it is read
  odometerAt TEXT, -- when it was typed
  enteredOdometer REAL, -- the first reading: where the first oil interval begins
  notes TEXT,
  brakeCalipers TEXT NOT NULL,
  brakePads TEXT NOT NULL,
  chain TEXT NOT NULL,
  ecu TEXT NOT NULL,
  exhaustSystem TEXT NOT NULL,
  throttle TEXT NOT NULL,
  frontSuspensionMake TEXT NOT NULL,
  frontSuspensionModel TEXT NOT NULL,
  rearSuspensionMake TEXT NOT NULL,
  rearSuspensionModel TEXT NOT NULL,
  oil_change_interval INTEGER NOT NULL,
  oil_change_unit TEXT NOT NULL,
  isArchived INTEGER NOT NULL DEFAULT 0,
  masterMotorcycleId TEXT,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX motorcycleOfOwner ON motorcycle (ownerId, createdAt);

CREATE TABLE setup (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  motorcycleId TEXT REFERENCES motorcycle (id) ON DELETE SET NULL,
  name TEXT NOT NULL,
  frontCompression INTEGER NOT NULL,
  frontRebound INTEGER NOT NULL,
  frontSpring INTEGER NOT NULL,
  rearCompression INTEGER NOT NULL,
  rearRebound INTEGER NOT NULL,
  rearSpring INTEGER NOT NULL,
  sprocketFront INTEGER NOT NULL,
  sprocketRear INTEGER NOT NULL,
  notes TEXT,
  extendedData TEXT, -- JSON, with names that no screen knows
  isArchived INTEGER NOT NULL DEFAULT 0,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  lastModifiedById TEXT REFERENCES user (id) ON DELETE SET NULL,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX setupOfOwner ON setup (ownerId, createdAt);
CREATE INDEX setupOfMotorcycle ON setup (motorcycleId);

CREATE TABLE maintenanceRecord (
  id TEXT PRIMARY KEY,
  ownerId TEXT NOT NULL REFERENCES user (id) ON DELETE CASCADE,
  motorcycleId TEXT NOT NULL REFERENCES motorcycle (id) ON DELETE CASCADE,
  type TEXT NOT NULL,
  date TEXT NOT NULL,
  odometer REAL,
  cost REAL,
  serviceProvider TEXT,
  description TEXT,
  notes TEXT,
  nextServiceMileage REAL,
  nextServiceDate TEXT,
  isRecurring INTEGER NOT NULL,
  recurringFrequency TEXT,
  createdById TEXT REFERENCES user (id) ON DELETE SET NULL,
  createdAt TEXT NOT NULL,
  updatedAt TEXT NOT NULL
) STRICT;
CREATE INDEX recordOfMotorcycle ON maintenanceRecord (motorcycleId, date);
CREATE INDEX recordOfOwner ON maintenanceRecord (ownerId);
