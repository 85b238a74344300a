/** The administrator of the test server, created at its start. */
export const firstAdmin = { email: 'admin@example.com', password: 'Paddock1' }

/** Environment variables of the server for screen tests. */
export const testServer = {
  DATABASE: ':memory:',
  ADMIN_EMAIL: firstAdmin.email,
  ADMIN_PASSWORD: firstAdmin.password,
  // no requests to a tile server
  SATELLITE_TILES: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>',
  WEATHER_URL: '', // no requests to a weather service
  BEHIND_PROXY: 'true', // lets each test have its own IP address, so that they do not share rate limits
}

/** An option of `createApp`: the cheapest password hash, to make tests fast. */
export const quickHash = { N: 2, r: 1, p: 1 }
