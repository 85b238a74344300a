-- Jobs that somebody wrote onto the motorcycle of another: its owner could neither see nor delete them.
-- What was taken from a shelf for them stays taken, in the books of whoever took it.
CREATE TEMP TABLE strayJob AS
  SELECT record.id FROM maintenanceRecord AS record
  JOIN motorcycle ON motorcycle.id = record.motorcycleId AND motorcycle.ownerId <> record.ownerId;
UPDATE sparePartUsage SET maintenanceRecordId = NULL, motorcycleId = NULL
WHERE maintenanceRecordId IN (SELECT id FROM strayJob);
DELETE FROM maintenanceRecord WHERE id IN (SELECT id FROM strayJob);
DROP TABLE strayJob;
