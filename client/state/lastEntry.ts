let enteredAt = 0

/** Call after every successful write: data that was read earlier is outdated from now on. */
export function noteEntry() {
  enteredAt = Date.now()
}

/**
 * Whether data read at this time is older than the last write on this device, and may lack its
 * result.
 */
export const isBeforeEntry = (readAt = Infinity) => readAt <= enteredAt
