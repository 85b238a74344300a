let enteredAt = 0

/** Somebody made or changed a record just now. */
export function noteEntry() {
  enteredAt = Date.now()
}

/** Whether what was read at this time cannot know of it yet. */
export const isBeforeEntry = (readAt = Infinity) => readAt <= enteredAt
