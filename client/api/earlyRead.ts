import type { Api, Read, ReadPath } from './call'
import { queryText } from './queryText'

type Reply<Path extends ReadPath> = Api[`GET ${Path}`]['reply']
type Query<Path extends ReadPath> = Api[`GET ${Path}`] extends { query: infer Members }
  ? Members
  : never

/** Reads of a record that another read names. */
export type Chain = {
  first: Read
  idIn: (reply: never) => string | undefined
  reads: (reply: never) => Read[]
}

/**
 * What a screen reads as soon as it is drawn, so that the page's first script can ask for it ahead of all
 * code. `:id` is that of the screen's own address.
 */
export type EarlyRead = Read | Chain | { read: Read; timeout: number }

/** The very address that `call` asks with the same query: only then is the answer taken. */
export const readWith = <Path extends ReadPath>(path: Path, query: Query<Path>): Read =>
  `${path}${queryText(query as object)}` as Read // a path of the contract with its query

export const after = <Path extends ReadPath>(
  first: Path,
  idIn: (reply: Reply<Path>) => string | undefined,
  reads: (reply: Reply<Path>) => Read[],
): Chain => ({ first, idIn, reads })
