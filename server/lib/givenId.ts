import { z } from 'zod'

const longest = 100

/** How a client names a record. Whether there is one, and whose, the stores know. */
export const givenId = z.string().max(longest)

/** The same where somebody must choose one. */
export const chosenId = (complaint: string) =>
  z.string(complaint).min(1, complaint).max(longest, complaint)
