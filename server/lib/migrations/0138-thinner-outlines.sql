-- Outlines have as many points as a map shows: 500, evenly chosen, with the first and the last.
UPDATE track
SET gpsPolyline = (
  SELECT json_group_array(json(value))
  FROM (SELECT json_array_length(track.gpsPolyline) - 1 AS last) CROSS JOIN json_each(track.gpsPolyline)
  WHERE key = 0 OR key * 499 / last > (key - 1) * 499 / last
)
WHERE json_array_length(gpsPolyline) > 500;
