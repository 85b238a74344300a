/** The administrator whom the tests' server makes when it starts. */
export const firstAdmin = { email: 'admin@example.com', password: 'Paddock1' }

/** Settings of the server that tests in a browser talk to. */
export const testServer = {
  DATABASE: ':memory:',
  ADMIN_EMAIL: firstAdmin.email,
  ADMIN_PASSWORD: firstAdmin.password,
  SATELLITE_TILES: 'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg"/>', // nothing is fetched
  WEATHER_URL: '', // nobody is asked
  BEHIND_PROXY: 'true', // each test comes from an address of its own, or all would share its limits
}

/** A setting of `createApp`: passwords hashed for no more than looks. */
export const quickHash = { N: 2, r: 1, p: 1 }
