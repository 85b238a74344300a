-- Readings that were typed over since: an oil change lies between two of them.
CREATE TABLE earlierReading (
  motorcycleId TEXT NOT NULL REFERENCES motorcycle (id) ON DELETE CASCADE,
  odometer REAL NOT NULL, -- km
  odometerAt TEXT NOT NULL
) STRICT;
CREATE INDEX readingOfMotorcycle ON earlierReading (motorcycleId, odometerAt);
