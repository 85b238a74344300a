/** Thrown when a file can't be used. The message is shown to the user. */
export class UnreadableFile extends Error {}
