-- A race outlives its track, which may go with the account of its owner: it keeps the name and the place.
ALTER TABLE enduranceRace ADD COLUMN trackThen TEXT; -- JSON
ALTER TABLE sprintRace ADD COLUMN trackThen TEXT;

CREATE TRIGGER trackOfRacesGoes BEFORE DELETE ON track BEGIN
  UPDATE enduranceRace SET trackThen = json_object(
    'name', old.name, 'latitude', old.latitude, 'longitude', old.longitude
  ) WHERE trackId = old.id;
  UPDATE sprintRace SET trackThen = json_object('name', old.name, 'location', old.location)
  WHERE trackId = old.id;
END;
