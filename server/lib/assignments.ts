/**
 * `name = @name` for every member that is given, to change just these columns.
 * The names must come from a checked body, never from outside as they are.
 */
export const assignments = (changes: object) =>
  Object.entries(changes)
    .filter(([, value]) => value !== undefined)
    .map(([name]) => `${name} = @${name}`)
    .join(', ')
