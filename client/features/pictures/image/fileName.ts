/** "dovezido-autodrom-most": a name as part of a file's. */
export const fileNameFor = (name: string) => `dovezido-${name.toLowerCase().replace(/\s+/g, '-')}`
