/** Why a file of the reader's own cannot be used, as a sentence for him. */
export class UnreadableFile extends Error {}
