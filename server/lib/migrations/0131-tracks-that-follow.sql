-- JSON: what riders changed themselves on their copies of official tracks. In all else those follow.
ALTER TABLE track ADD COLUMN ownColumns TEXT NOT NULL DEFAULT '[]';

-- Nobody noted it so far: on a copy that was ever saved, all that differs counts as its rider's.
UPDATE track SET ownColumns = (
  SELECT json_group_array(name) FROM (
    SELECT 'name' AS name WHERE track.name <> official.name
    UNION ALL SELECT 'imageUrl' WHERE track.imageUrl <> official.imageUrl
    UNION ALL SELECT 'country' WHERE track.country <> official.country
    UNION ALL SELECT 'layout' WHERE track.layout <> official.layout
    UNION ALL SELECT 'trackDirection' WHERE track.trackDirection <> official.trackDirection
    UNION ALL SELECT 'gpsPolyline' WHERE track.gpsPolyline <> official.gpsPolyline
    UNION ALL SELECT 'location' WHERE track.location <> official.location
    UNION ALL SELECT 'length' WHERE track.length <> official.length
    UNION ALL SELECT 'sectors' WHERE track.sectors <> official.sectors
    UNION ALL SELECT 'description' WHERE track.description <> official.description
    UNION ALL SELECT value FROM json_each('["latitude","longitude"]')
      WHERE track.latitude <> official.latitude
        OR track.longitude <> official.longitude
    UNION ALL SELECT value FROM json_each('["startFinishLat1","startFinishLng1","startFinishLat2","startFinishLng2"]')
      WHERE track.startFinishLat1 <> official.startFinishLat1
        OR track.startFinishLng1 <> official.startFinishLng1
        OR track.startFinishLat2 <> official.startFinishLat2
        OR track.startFinishLng2 <> official.startFinishLng2
  )
)
FROM track AS official
WHERE official.ownerId IS NULL AND official.sourceId = track.sourceId AND track.ownerId IS NOT NULL
  AND track.updatedAt <> track.createdAt;
