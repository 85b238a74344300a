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

// more effort saves next to nothing
const brotli = { params: { [constants.BROTLI_PARAM_QUALITY]: 4 } }
const quickGzip = { level: 1 }

const toBrotli = promisify<InputType, BrotliOptions, Buffer>(brotliCompress)
const toGzip = promisify<InputType, ZlibOptions, Buffer>(gzip)

/** All of them work beside the main thread. Browsers take the first over https alone. */
const ways = {
  br: {
    whole: (text: string) => toBrotli(text, brotli),
    stream: () => createBrotliCompress(brotli),
  },
  gzip: { whole: (text: string) => toGzip(text, quickGzip), stream: () => createGzip(quickGzip) },
}

/** Smaller ones fit into one packet as they are. */
const worthwhile = 1400

/** Long lists come in pieces; files that people keep here are sent as they are. */
const isLongList = (payload: unknown, reply: FastifyReply): payload is Readable =>
  payload instanceof Readable && /json/.test(String(reply.getHeader('content-type')))

/** A long list shrinks to a tenth, on phones that share one paddock's signal. */
export const compressReplies = (api: FastifyInstance) =>
  api.addHook('onSend', async (request, reply, payload) => {
    const isText = typeof payload === 'string' && payload.length >= worthwhile
    if (!isText && !isLongList(payload, reply)) return payload
    const accepted = String(request.headers['accept-encoding'])
    const way = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined
    if (!way) return payload
    reply.header('content-encoding', way)
    // whoever hangs up ends both; nothing else can go wrong on the way
    return isText ? ways[way].whole(payload) : pipeline(payload, ways[way].stream(), () => {})
  })
