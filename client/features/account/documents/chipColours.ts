/** Chip colour of each document type. */
export const chipColours = {
  LICENSE: 'primary',
  INSURANCE: 'secondary',
  REGISTRATION: 'success',
} as const
