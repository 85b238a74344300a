import { isAxiosError } from 'axios'

type Reply = { message?: string } | undefined

/** What the server wrote into the reply that a failure carries; most carry none. */
export const saidBy = (failure: unknown) =>
  (isAxiosError<Reply>(failure) && failure.response?.data?.message) || undefined

/** The same, or else the failure's own words. */
export const messageOf = (failure: unknown) =>
  saidBy(failure) || (failure instanceof Error && failure.message) || undefined
