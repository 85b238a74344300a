import type { DrawnTrack, Sector, TrackDraft } from '@/contract/tracks'

/** The body for an administrator's copy of a rider's track, including all geometry. */
export const toReviewCopy = ({ sectors, ...track }: DrawnTrack): TrackDraft => ({
  name: `${track.name} (Review Copy)`,
  location: track.location,
  country: track.country,
  layout: track.layout,
  length: track.length || 1000, // required for tracks that are not official
  latitude: track.latitude,
  longitude: track.longitude,
  imageUrl: track.imageUrl,
  startFinishLat1: track.startFinishLat1,
  startFinishLng1: track.startFinishLng1,
  startFinishLat2: track.startFinishLat2,
  startFinishLng2: track.startFinishLng2,
  trackDirection: track.trackDirection,
  gpsPolyline: track.gpsPolyline,
  ...(sectors.length > 0 && { sectors: sectors.map(bare) }),
})

const bare = ({ sectorNumber, lat1, lng1, lat2, lng2, name }: Sector): Sector => ({
  sectorNumber,
  lat1,
  lng1,
  lat2,
  lng2,
  name,
})
