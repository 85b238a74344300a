export const urgencyColours = { CRITICAL: 'error', SUFFICIENT: 'success', SURPLUS: 'info' } as const
