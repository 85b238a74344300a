/** The event list; on phones it opens the tab with available events. */
export const offersPath = '/events?tab=available'
