import type { FastifyInstance } from 'fastify'
import type { Plugin, ViteDevServer } from 'vite'
import { quickHash } from '../test/testServer.ts'

type Server = typeof import('../server/app.ts')

/** Runs the API in the process of Vite, for development and for screen tests. */
export function api({ inTests }: { inTests: boolean }): Plugin {
  let source: Server | undefined
  let app: Promise<FastifyInstance> | undefined

  async function restart({ createApp }: Server, previous?: typeof app) {
    await previous?.then((old) => old.close()).catch(() => {}) // its start may have failed
    const next = await createApp(inTests ? { hashCost: quickHash } : {})
    await next.ready()
    return next
  }

  async function currentApp(vite: ViteDevServer) {
    process.env['PUBLIC_URL'] ||= vite.resolvedUrls?.local[0] ?? '' // for the links in mails
    const latest = (await vite.ssrLoadModule('/server/app.ts')) as Server
    if (latest !== source) {
      source = latest
      app = restart(latest, app)
    }
    return app!
  }

  return {
    name: 'api',
    apply: 'serve',
    configureServer(vite) {
      vite.middlewares.use((request, reply, next) => {
        if (!/^\/(api\/|env\.js)/.test(request.url ?? '')) return next()
        // a new IP address for each request: the sign-ups of all tests together would exceed the rate
        // limit
        if (inTests) request.headers['x-forwarded-for'] = crypto.randomUUID()
        currentApp(vite).then((current) => current.routing(request, reply), next)
      })
    },
  }
}
