/** Midnight in Greenwich stands for a whole day, which is the same everywhere. */
export const isWholeDay = (moment: string) =>
  `(length(${moment}) = 10 OR ${moment} LIKE '%T00:00:00.000Z')`

/** Most clocks are an hour ahead of the sun in their summer. */
const isSummer = (moment: string) =>
  `((substr(${moment}, 6, 2) BETWEEN '04' AND '10') = (coalesce(track.latitude, 0) >= 0))`

/**
 * The day of a moment at the row of `track`: a morning at Phillip Island is the evening before in UTC,
 * and one day of riding would be two. Its longitude tells the clock there, to an hour or so.
 */
export const dayAtTrack = (moment: string) =>
  `iif(${isWholeDay(moment)} OR track.longitude IS NULL, date(${moment}),
    date(${moment}, (round(track.longitude / 15) + ${isSummer(moment)}) || ' hours'))`

/** The day of a row of rides whose track is not joined. */
export const dayOfRide = (ride: 'session' | 'telemetrySession') =>
  `coalesce((SELECT ${dayAtTrack(`${ride}.date`)} FROM track WHERE track.id = ${ride}.trackId),
    date(${ride}.date))`

/**
 * The day of a moment that belongs to no track, like that of a reading: its rider was near the track where
 * he had ridden last, or near the first one that he entered.
 */
export const dayOfRider = (moment: string, rider: string) =>
  `coalesce(
    (SELECT ${dayAtTrack(moment)} FROM session JOIN track ON track.id = session.trackId
      WHERE session.ownerId = ${rider} AND session.date <= ${moment}
      ORDER BY session.date DESC LIMIT 1),
    (SELECT ${dayAtTrack(moment)} FROM track WHERE track.ownerId = ${rider}
      ORDER BY track.createdAt LIMIT 1),
    date(${moment}))`
