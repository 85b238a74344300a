import serveStatic from '@fastify/static'
import type { FastifyInstance } from 'fastify'
import type { ClientEnv } from '@/contract/api'
import { Refusal } from './refusal'

/** The origin of the API when it is not the pages' own. */
const foreignOrigin = ({ API_BASE_URL }: ClientEnv) =>
  URL.canParse(API_BASE_URL) ? new URL(API_BASE_URL).origin : ''

/** Sets what the browser may do with our replies, and hands the page its settings. */
export function protectPages(app: FastifyInstance, env: ClientEnv) {
  const headers = {
    'content-security-policy': [
      `default-src 'self'`,
      `style-src 'self' 'unsafe-inline'`, // MUI writes its styles into the page
      `img-src 'self' data: blob: https:`, // map tiles
      `media-src 'self' blob:`,
      `connect-src 'self' data: blob: ${foreignOrigin(env)}`.trim(),
      `worker-src 'self' blob:`,
      `base-uri 'self'`,
      `form-action 'self'`,
      `frame-ancestors 'none'`,
    ].join('; '),
    'referrer-policy': 'strict-origin-when-cross-origin',
    'strict-transport-security': 'max-age=31536000',
    vary: 'accept-encoding',
    'x-content-type-options': 'nosniff',
  }
  app.addHook('onRequest', async (_request, reply) => void reply.headers(headers))
  app.get('/env.js', (_request, reply) =>
    reply
      .type('text/javascript')
      .header('cache-control', 'no-cache')
      .send(`window.__ENV = ${JSON.stringify(env)}`),
  )
}

/** Lets pages of one other origin ask, with their cookies. */
export function answerOtherOrigin(app: FastifyInstance, origin: string) {
  app.addHook('onRequest', async (request, reply) => {
    reply.header('vary', 'accept-encoding, origin')
    if (request.headers.origin !== origin) return
    reply.headers({
      'access-control-allow-origin': origin,
      'access-control-allow-credentials': 'true',
      'access-control-expose-headers': 'retry-after',
    })
    if (request.method !== 'OPTIONS') return
    return reply
      .headers({
        'access-control-allow-methods': 'GET, HEAD, POST, PUT, PATCH, DELETE',
        'access-control-allow-headers':
          'authorization, content-type, idempotency-key, x-csrf-token, x-on-behalf-of-rider',
        'access-control-max-age': '600',
      })
      .status(204)
      .send()
  })
}

/** An address that lost its end on the way, such as "/%E0%A4%A", opens the application like any other. */
export function readableUrl({ url = '/' }: { url?: string }) {
  const [path = ''] = url.split('?')
  try {
    decodeURIComponent(path)
    return url
  } catch {
    return path.startsWith('/api/') ? url : '/'
  }
}

/** Serves the built client; every address that is no file belongs to its router. */
export async function servePages(app: FastifyInstance, root: string) {
  await app.register(serveStatic, {
    root,
    wildcard: false, // the files are known at the start; the rest goes on to the handlers below
    preCompressed: true,
    cacheControl: false,
    setHeaders(reply, path) {
      const isForever = path.includes('/assets/') // their names change with their content
      reply.setHeader(
        'cache-control',
        isForever ? 'public, max-age=31536000, immutable' : 'no-cache',
      )
    },
  })
  app.setNotFoundHandler((request, reply) => {
    if (request.url.startsWith('/assets/')) throw new Refusal(404, 'Not found')
    return reply.sendFile('index.html')
  })
}
