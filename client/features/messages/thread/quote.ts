const length = 50

/** Shortens a quoted message. */
export const shortened = (text: string) =>
  text.length > length ? `${text.slice(0, length)}...` : text
