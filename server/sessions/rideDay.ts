/**
 * The day of a moment by the sun's clock at the row of `track`: a morning at Phillip Island is the
 * evening before in UTC, and one day of riding would be two.
 */
export const dayAtTrack = (moment: string) =>
  `date(${moment}, round(coalesce(track.longitude, 0) / 15) || ' hours')`
