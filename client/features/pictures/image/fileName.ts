/** Builds a file name like "dovezido-autodrom-most". */
export const fileNameFor = (name: string) => `dovezido-${name.toLowerCase().replace(/\s+/g, '-')}`
