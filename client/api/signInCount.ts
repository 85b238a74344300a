let count = 0

/**
 * Goes up at each sign-in and sign-out. If it has changed when a reply arrives, the reply belongs to an
 * earlier user and is dropped.
 */
export const signInCount = () => count

export function countSignIn() {
  count++
}
