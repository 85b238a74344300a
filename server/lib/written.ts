import { Readable } from 'node:stream'

/** A reply that a worker thread has serialized to JSON. `holds` exists only as a type. */
export type Text<Value> = { json: Uint8Array; holds?: Value }

export const asText = <Value>(reply: Value): Text<Value> => ({
  json: Buffer.from(JSON.stringify(reply)),
})

/** In bytes. Longer replies are streamed. */
const short = 100_000

/** A reply that is already serialized: `router.ts` sends it as it is. */
export class Written<Value> {
  declare readonly holds?: Value
  readonly #json: Uint8Array

  constructor({ json }: Text<Value>) {
    this.#json = json
  }

  text() {
    return this.#json.length > short
      ? Readable.from([this.#json])
      : Buffer.from(this.#json).toString()
  }
}
