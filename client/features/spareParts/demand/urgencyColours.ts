export const urgencyColours = { CRITICAL: 'error', SUFFICIENT: 'success', SURPLUS: 'info' } as const

/** Coloured bar at the edge of a card. Not a border, which would follow the rounded corners. */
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
