/** The events' page, on phones at the tab of what is on offer. */
export const offersPath = '/events?tab=available'
