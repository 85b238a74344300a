import { Readable } from 'node:stream'

/** A reply as JSON, as a thread beside the main one writes it. */
export type Text<Value> = { json: Uint8Array; holds?: Value }

export const asText = <Value>(reply: Value): Text<Value> => ({
  json: Buffer.from(JSON.stringify(reply)),
})

/** Longer ones are compressed and sent piece by piece. */
const short = 100_000

/** A reply that needs no more than to be sent. */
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
