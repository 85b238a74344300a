/**
 * Parts of the track screens that only later data can fill. Until it is there they stay out of the
 * screen; whoever brings the data takes the line away.
 */
const waiting = {
  cornerSuggestions: true, // apexes found in recordings
  shareImage: true,
}

export const isNotYet = (part: keyof typeof waiting) => waiting[part]
