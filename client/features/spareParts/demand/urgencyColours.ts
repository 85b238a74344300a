export const urgencyColours = { CRITICAL: 'error', SUFFICIENT: 'success', SURPLUS: 'info' } as const

/** A bar along the card; a border of one side would bend round its corners. */
export const urgencyEdge = (colour: 'error' | 'success' | 'info') => ({
  position: 'relative',
  '&::before': {
    content: '""',
    position: 'absolute',
    inset: '0 auto 0 0',
    width: 4,
    bgcolor: `${colour}.main`,
  },
})
