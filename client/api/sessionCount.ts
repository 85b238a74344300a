let count = 0

/** Grows as people come and go: what was asked for one of them is not answered to the next. */
export const sessionCount = () => count

export function countSession() {
  count++
}
