import type { FastifyInstance } from 'fastify'
import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { extname, join, relative, sep } from 'node:path'
import type { ClientEnv } from '@/contract/api'
import { Refusal } from './refusal'
import { sharedTexts } from './sharedTexts'

/** The origin of the API, if it differs from that of the pages. */
const foreignOrigin = ({ API_BASE_URL }: ClientEnv) =>
  URL.canParse(API_BASE_URL) ? new URL(API_BASE_URL).origin : ''

/** Security headers of pages and of worker scripts, which do not inherit the policy of their page. */
const pageRules = (env: ClientEnv) => ({
  'content-security-policy': [
    `default-src 'self'`,
    `style-src 'self' 'unsafe-inline'`, // MUI adds <style> elements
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

/** Security headers for all replies, and `/env.js` with the settings for the client. */
export function securityHeaders(app: FastifyInstance, env: ClientEnv) {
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

/** CORS: lets pages of one other origin call the API with credentials. */
export function allowCors(app: FastifyInstance, origin: string) {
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

/** Malformed URLs such as "/%E0%A4%A", often cut off in a mail, open the start page instead of an error. */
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

/** Loads all files of a folder, by URL path. `packed` is the Brotli copy made by the build. */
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
 * Serves the built client from memory, so that a new build does not remove files that open pages still
 * need. Unknown paths get `index.html`: the client's router handles them.
 */
export function servePages(app: FastifyInstance, root: string, env: ClientEnv) {
  const files = readFiles(root)
  const page = files.get('/index.html')
  const rules = pageRules(env)
  app.setNotFoundHandler((request, reply) => {
    const [path = ''] = request.url.split('?')
    const isAsset = path.startsWith('/assets/') // their names contain a hash of the content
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
