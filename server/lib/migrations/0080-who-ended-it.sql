-- Who noted the results, and in which form: the same form may send them again, corrected.
ALTER TABLE drivenStint ADD COLUMN endedById TEXT REFERENCES user (id) ON DELETE SET NULL;
ALTER TABLE drivenStint ADD COLUMN endedIn TEXT;
CREATE INDEX drivenStintEndedBy ON drivenStint (endedById);
ALTER TABLE drivenPitStop ADD COLUMN endedById TEXT REFERENCES user (id) ON DELETE SET NULL;
ALTER TABLE drivenPitStop ADD COLUMN endedIn TEXT;
CREATE INDEX drivenPitStopEndedBy ON drivenPitStop (endedById);
