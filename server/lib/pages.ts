import type { FastifyInstance } from 'fastify'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { extname, join, relative, sep } from 'node:path'
import type { ClientEnv } from '@/contract/api'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

/** The origin of the API when it is not the pages' own. */
const foreignOrigin = ({ API_BASE_URL }: ClientEnv) =>
  URL.canParse(API_BASE_URL) ? new URL(API_BASE_URL).origin : ''

/** What a browser may do with a page of ours, and with a worker, which a page's own policy does not bind. */
const pageRules = (env: ClientEnv) => ({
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
})

/** Hands the page its settings, and has every reply say the little that a screen of fifty can afford. */
export function protectReplies(app: FastifyInstance, env: ClientEnv) {
  const headers = {
    'content-security-policy': `default-src 'self'`,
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

const mediaTypes: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.md': 'text/plain; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
}

type File = { content: Buffer; packed?: Buffer; etag: string; mediaType: string }

/** Every file below a folder by its address, each with the compressed copy that lies beside it. */
function readFiles(root: string) {
  const files = new Map<string, File>()
  const names = readdirSync(root, { recursive: true, withFileTypes: true })
  for (const entry of names) {
    if (!entry.isFile() || entry.name.endsWith('.br')) continue
    const path = join(entry.parentPath, entry.name)
    const content = readFileSync(path)
    files.set(`/${relative(root, path).split(sep).join('/')}`, {
      content,
      packed: existsSync(`${path}.br`) ? readFileSync(`${path}.br`) : undefined,
      etag: `"${createHash('sha256').update(content).digest('base64url')}"`,
      mediaType: mediaTypes[extname(path)] ?? 'application/octet-stream',
    })
  }
  return files
}

/**
 * Serves the built client as it was at the start: whoever builds the next one beside a running server
 * takes nothing away from the pages that are open. Every address that is no file belongs to their router.
 */
export function servePages(app: FastifyInstance, root: string, env: ClientEnv) {
  const files = readFiles(root)
  const page = files.get('/index.html')
  const rules = pageRules(env)
  app.setNotFoundHandler((request, reply) => {
    const [path = ''] = request.url.split('?')
    const isAsset = path.startsWith('/assets/') // their names change with their content
    const file = files.get(path) ?? (isAsset ? undefined : page)
    if (!file) throw new Refusal(404, sharedTexts.notFound)
    const isPacked = file.packed && /\bbr\b/.test(String(request.headers['accept-encoding']))
    reply.type(file.mediaType).headers({
      etag: file.etag,
      'cache-control': isAsset ? 'public, max-age=31536000, immutable' : 'no-cache',
      ...(isPacked && { 'content-encoding': 'br' }),
      ...((file === page || path.includes('worker')) && rules),
    })
    if (request.headers['if-none-match'] === file.etag) return reply.code(304).send()
    return reply.code(200).send(isPacked ? file.packed : file.content)
  })
}
