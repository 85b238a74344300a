-- Finds the session to which the use of a part belongs without going through all others of its days.
CREATE INDEX IF NOT EXISTS sessionOnMotorcycleByDate ON session (motorcycleId, date, createdAt);
