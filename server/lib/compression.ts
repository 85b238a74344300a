import type { FastifyInstance, FastifyReply } from 'fastify'
import { pipeline, Readable } from 'node:stream'
import { promisify } from 'node:util'
import {
  brotliCompress,
  type BrotliOptions,
  constants,
  createBrotliCompress,
  createGzip,
  gzip,
  type InputType,
  type ZlibOptions,
} from 'node:zlib'

// a higher quality saves next to nothing
const brotli = { params: { [constants.BROTLI_PARAM_QUALITY]: 4 } }
const quickGzip = { level: 1 }

const toBrotli = promisify<InputType, BrotliOptions, Buffer>(brotliCompress)
const toGzip = promisify<InputType, ZlibOptions, Buffer>(gzip)

/** All run in Node's thread pool. Browsers accept Brotli only over https. */
const ways = {
  br: {
    whole: (text: string) => toBrotli(text, brotli),
    stream: () => createBrotliCompress(brotli),
  },
  gzip: { whole: (text: string) => toGzip(text, quickGzip), stream: () => createGzip(quickGzip) },
}

/** In bytes. A smaller reply fits into one network packet. */
const worthwhile = 1400

/** Long lists are streams of JSON. Streams of files are not compressed. */
const isLongList = (payload: unknown, reply: FastifyReply): payload is Readable =>
  payload instanceof Readable && /json/.test(String(reply.getHeader('content-type')))

/** Compresses replies with Brotli or gzip: JSON shrinks to a tenth, on phones that share one cell. */
export const compressReplies = (api: FastifyInstance) =>
  api.addHook('onSend', async (request, reply, payload) => {
    const isText = typeof payload === 'string' && payload.length >= worthwhile
    if (!isText && !isLongList(payload, reply)) return payload
    const accepted = String(request.headers['accept-encoding'])
    const way = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined
    if (!way) return payload
    reply.header('content-encoding', way)
    // the callback ignores errors: only a client that disconnects causes one
    return isText ? ways[way].whole(payload) : pipeline(payload, ways[way].stream(), () => {})
  })
