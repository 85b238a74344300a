-- What sensors on the motorcycle told the phone: compressed JSON, NULL where there were none.
ALTER TABLE telemetryTrace ADD COLUMN channels BLOB;
