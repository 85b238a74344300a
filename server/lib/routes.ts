import type { z } from 'zod'
import type { Envelope, PathParams } from '@/contract/api'
import type { UserRole } from '@/contract/auth'
import type { Address, FamilyName, Need, Owner } from './access'
import type { Json } from './largeBody'
import type { LongList } from './longList'
import type { Upload } from './upload'
import type { Written } from './written'

/*
 * How a family declares its routes. `router.ts` serves them.
 */

/** The signed-in user. `signInId` is the session on one device. */
export type Caller = { id: string; role: UserRole; signInId: string }

/** The type of the `query`, `body` or `reply` that the contract gives for a call. */
type MemberOf<Call, Name extends string> =
  Call extends Record<Name, infer Value> ? Value : undefined

/** What a handler receives. The body is validated; the query is not, so its members are plain texts. */
type Input<Route, Call> = {
  params: PathParams<Route>
  query: { [Name in keyof MemberOf<Call, 'query'>]?: string }
  body: MemberOf<Call, 'body'>
  file?: Upload
  /** The `Accept-Language` header, for mails and other texts that are written later than the reply. */
  locale?: string
}

type Reply<Call> = Due<MemberOf<Call, 'reply'>> | Promise<Due<MemberOf<Call, 'reply'>>>

/**
 * For an async handler that creates something: runs `part` in one transaction, as soon as the database can
 * be written. The reply that `part` returns is stored in the same transaction, for repeated requests.
 */
export type Write<Answer> = (part: () => Answer) => Promise<Answer>

type Due<Value> = InSlices<Value> | Written<Value>

/** Instead of an array a handler may return a `LongList`, which is read from the database in pages. */
type InSlices<Value> =
  | Value
  | (Value extends (infer Item)[]
      ? LongList<Item>
      : Value extends { data?: infer Data }
        ? NonNullable<Data> extends (infer Item)[]
          ? Envelope<LongList<Item>>
          : never
        : never)

/** A call that needs a signed-in user. */
type Signed<Route, Call> = {
  open?: never
  /** The only role that may make the call. */
  role?: UserRole
  /** Runs before a file or a large body is read, to refuse the upload early. */
  precheck?: (input: Concerned & Pick<Input<Route, Call>, 'params'>) => unknown
  run: (
    input: Input<Route, Call> &
      Concerned & {
        /** For calls whose body names the family: they call `access.ownerFor` themselves. */
        chosenRiderId?: string
        write: Write<Due<MemberOf<Call, 'reply'>>>
      },
  ) => Reply<Call>
}

type Concerned = {
  /** The signed-in user. */
  user: Caller
  /** The owner of the records: the user, or the rider for whom a mechanic works. */
  rider: Owner
}

/** A call that needs no sign-in. `user` is set if the request has a valid token all the same. */
type Open<Route, Call> = {
  open: true
  run: (
    input: Input<Route, Call> & {
      user?: Caller
      token?: string
      ip: string
    },
  ) => Reply<Call>
}

export type Rules = {
  /** The right that the caller needs on the record. By default it follows from the HTTP method. */
  need?: Need
  /** The family of the first id in the path, if it differs from that of the routes. */
  names?: FamilyName
  /** The record that the body names, if the path names none: its owner decides about the rights. */
  concerns?: (body: unknown) => Address | undefined
  bodyLimit?: number
  /** The largest file in bytes, for calls that take a multipart form with a file. */
  fileLimit?: number
  /** Rate limit: requests a minute of one user, or of one IP address without a sign-in. */
  perMinute?: number
}

/** A schema with every member of the type, at any depth: zod drops members that a schema lacks silently. */
export type Checks<Value> = z.ZodType<Value> & Names<Value>

type Names<Value> = {
  _zod: unknown
  def?: { type: unknown; innerType?: Names<Value> }
} & (Value extends readonly (infer Item)[]
  ? { element?: Names<NonNullable<Item>> }
  : Value extends object
    ? { shape?: { [Member in keyof Value]-?: Names<NonNullable<Value[Member]>> } }
    : unknown)

type Small<Route, Call> = (Signed<Route, Call> | Open<Route, Call>) & {
  isLarge?: never
} & (Call extends {
    body: infer Body
  }
    ? { body: Checks<Body> }
    : unknown)

/** The body is streamed to a temporary file and parsed by a worker thread: it would block the main thread. */
type Large<Route, Call> = Signed<
  Route,
  Omit<Call, 'body'> & { body: Json<MemberOf<Call, 'body'>> }
> & {
  isLarge: true
  body?: never
  bodyLimit: number
}

type Handler<Route, Call> = Rules &
  (Call extends { body: unknown } ? Small<Route, Call> | Large<Route, Call> : Small<Route, Call>)

/** The handlers of a contract. A missing handler, a wrong reply or a missing schema does not compile. */
export type Handlers<Api> = { [Route in keyof Api]: Handler<Route, Api[Route]> }

export const ok = <T>(data: T): Envelope<T> => ({ success: true, data })
