import type { FastifyInstance } from 'fastify'
import { promisify } from 'node:util'
import { gzip, type InputType, type ZlibOptions } from 'node:zlib'

const compress = promisify<InputType, ZlibOptions, Buffer>(gzip)

/** Smaller ones fit into one packet as they are. */
const worthwhile = 1400

/** A long list shrinks to a tenth, on phones that share one paddock's signal. */
export const compressReplies = (api: FastifyInstance) =>
  api.addHook('onSend', async (request, reply, payload) => {
    if (typeof payload !== 'string' || payload.length < worthwhile) return payload
    if (!/\bgzip\b/.test(String(request.headers['accept-encoding']))) return payload
    reply.header('content-encoding', 'gzip')
    return compress(payload, { level: 1 }) // more effort saves next to nothing
  })
