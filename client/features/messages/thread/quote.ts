const length = 50

/** How a quoted message begins. */
export const shortened = (text: string) =>
  text.length > length ? `${text.slice(0, length)}...` : text
