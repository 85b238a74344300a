-- Laps that are marked as invalid were among them.
UPDATE telemetrySession SET totalLaps = (
  SELECT count(*) FROM telemetryTrace, json_each(telemetryTrace.laps)
  WHERE sessionId = telemetrySession.id AND json_extract(value, '$.isValid')
);
