/**
 * Reads the demo's settings from the environment, with defaults for unset variables.
 */
export const {
  PORT = '3000',
  DATABASE = 'demo.sqlite',
  DEMO_PASSWORD: password = 'Paddock1',
} = process.env
