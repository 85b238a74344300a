import type { Api, Read, ReadPath } from './call'
import { queryString } from './queryString'

type Reply<Path extends ReadPath> = Api[`GET ${Path}`]['reply']
type Query<Path extends ReadPath> = Api[`GET ${Path}`] extends { query: infer Members }
  ? Members
  : never

/** Requests that need an id from the reply of another request. */
export type Chain = {
  first: Read
  idIn: (reply: never) => string | undefined
  reads: (reply: never) => Read[]
}

/**
 * A request that a screen makes at once. The page's first script prefetches it, before the other code
 * has loaded. `:id` is the id in the address of the page.
 */
export type EarlyRead = Read | Chain | { read: Read; timeout: number }

/** Builds the same URL as `call` does for this query: a prefetched reply is found by its URL. */
export const readWith = <Path extends ReadPath>(path: Path, query: Query<Path>): Read =>
  `${path}${queryString(query as object)}` as Read // a path of the contract with its query

export const after = <Path extends ReadPath>(
  first: Path,
  idIn: (reply: Reply<Path>) => string | undefined,
  reads: (reply: Reply<Path>) => Read[],
): Chain => ({ first, idIn, reads })
