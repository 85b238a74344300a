/** Of the chips that name a document's type. */
export const chipColours = {
  LICENSE: 'primary',
  INSURANCE: 'secondary',
  REGISTRATION: 'success',
} as const
