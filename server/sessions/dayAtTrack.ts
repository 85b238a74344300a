/** A timestamp at midnight UTC stands for a whole day, which is the same in all time zones. */
export const isWholeDay = (moment: string) =>
  `(length(${moment}) = 10 OR ${moment} LIKE '%T00:00:00.000Z')`

/**
 * Daylight saving time, approximated: April to October in the northern hemisphere, the other months
 * in the southern.
 */
const isSummer = (moment: string) =>
  `((substr(${moment}, 6, 2) BETWEEN '04' AND '10') = (coalesce(track.latitude, 0) >= 0))`

/**
 * SQL for the local calendar day of a timestamp at the joined `track`. In UTC, one day at Phillip
 * Island would be split into two. The time zone is estimated from the longitude, to an hour or so.
 */
export const dayAtTrack = (moment: string) =>
  `iif(${isWholeDay(moment)} OR track.longitude IS NULL, date(${moment}),
    date(${moment}, (round(track.longitude / 15) + ${isSummer(moment)}) || ' hours'))`

/** The same for a session or recording whose track is not joined. */
export const dayOfSession = (table: 'session' | 'telemetrySession') =>
  `coalesce((SELECT ${dayAtTrack(`${table}.date`)} FROM track WHERE track.id = ${table}.trackId),
    date(${table}.date))`

/**
 * The local day of a timestamp without a track, such as an odometer reading. Uses the time zone of
 * the track where the rider rode last, or of the rider's first track.
 */
export const dayOfRider = (moment: string, rider: string) =>
  `coalesce(
    (SELECT ${dayAtTrack(moment)} FROM session JOIN track ON track.id = session.trackId
      WHERE session.ownerId = ${rider} AND session.date <= ${moment}
      ORDER BY session.date DESC LIMIT 1),
    (SELECT ${dayAtTrack(moment)} FROM track WHERE track.ownerId = ${rider}
      ORDER BY track.createdAt LIMIT 1),
    date(${moment}))`
