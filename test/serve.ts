import type { FastifyInstance } from 'fastify'
import { setImmediate } from 'node:timers/promises'
import type { Registration, UserRole } from '@/contract/auth'
import { createApp } from '@/server/app'
import type { HashCost } from '@/server/auth/passwords'
import { readConfig } from '@/server/lib/config'
import { quickHash } from './testServer'

type Options = { clock?: () => Date; env?: Record<string, string>; hashCost?: HashCost }

/** Starts the server with an empty database in memory. */
export const serve = ({ clock, env, hashCost = quickHash }: Options = {}) =>
  createApp({
    clock,
    hashCost,
    config: readConfig({ DATABASE: ':memory:', WEATHER_URL: '', ...env }),
  })

type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE' | 'HEAD'

/** A test client for one user. It sends his token after the sign-in. */
export class Person {
  id = ''
  readonly app: FastifyInstance
  readonly headers: Record<string, string> = {}

  constructor(app: FastifyInstance) {
    this.app = app
  }

  /** Sends a request and returns status and body of the reply. */
  async ask(method: Method, path: string, payload?: object, headers = {}) {
    const reply = await this.app.inject({
      method,
      url: `/api${path}`,
      payload,
      headers: { ...this.headers, ...headers },
    })
    await setImmediate() // lets the server finish what it does after the reply
    const isJson = String(reply.headers['content-type']).includes('json') && reply.body !== ''
    const cookie = String(reply.headers['set-cookie'] ?? '')
    return { status: reply.statusCode, cookie, body: isJson ? reply.json() : reply.body }
  }

  get = (path: string, headers = {}) => this.ask('GET', path, undefined, headers)
  post = (path: string, body?: object, headers = {}) => this.ask('POST', path, body, headers)
  put = (path: string, body?: object, headers = {}) => this.ask('PUT', path, body, headers)
  patch = (path: string, body?: object, headers = {}) => this.ask('PATCH', path, body, headers)
  delete = (path: string, body?: object, headers = {}) => this.ask('DELETE', path, body, headers)

  async signIn(email: string, password: string) {
    const { body } = await this.post('/auth/login', { email, password })
    if (!body.token) throw new Error(body.message)
    this.id = body.user.id
    this.headers['authorization'] = `Bearer ${body.token}`
    this.headers['x-csrf-token'] = body.csrfToken
    return this
  }
}

let people = 0

/**
 * Registers a user and signs in. Team managers and administrators get their role directly in the
 * database.
 */
export async function join(
  app: FastifyInstance,
  role: UserRole = 'RIDER',
  more: Partial<Registration> = {},
) {
  const isMade = role === 'TEAM_MANAGER' || role === 'ADMIN'
  const registration = {
    name: `Person ${++people}`,
    email: `person${people}@example.com`,
    password: 'Paddock1',
    country: 'PL',
    role: isMade ? 'RIDER' : role,
    ...more,
  }
  const person = new Person(app)
  const { body } = await person.post('/auth/register', registration)
  if (!body.success) throw new Error(body.message)
  if (isMade)
    app.database.prepare('UPDATE user SET role = ? WHERE email = ?').run(role, registration.email)
  return person.signIn(registration.email, registration.password)
}
