/**
 * Latitude and longitude in degrees, as `MapGround` centres on them and reports presses.
 */
export type GeoPoint = { lat: number; lng: number }
