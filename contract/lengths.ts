/** How many characters people can type into a field of one line, and of several, where nothing else is said. */
export const longestLine = 200
export const longestNotes = 20_000

/** Of web addresses. */
export const longestAddress = 2000

/** What a team is about, and why somebody did something. */
export const longestDescription = 2000

/** What stands on a motorcycle. */
export const longestRiderNumber = 50
