/** The result of a call. All refusals have this form. */
export type Outcome = {
  success: boolean
  message?: string
  error?: string
  csrfToken?: string
}

/** The body of most replies. Failures have `message` or `error` instead of `data`. */
export type Envelope<T> = Outcome & { data?: T }

/** A reply that is a file, not JSON: the server answers with a `Response`, the client reads a `Blob`. */
export type RawFile = Response | Blob

/** The parameters of a path: { id: string } for 'GET /tires/:id'. */
export type PathParams<Route> = Record<PathName<Route>, string>

type PathName<Route> = Route extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | PathName<`/${Rest}`>
  : Route extends `${string}/:${infer Name}`
    ? Name
    : never

/** A tile server for the maps: a URL with {z}, {x} and {y}, and its attribution. */
export type TileLayer = { url: string; attribution: string }

/** The settings that the server gives to the client as `window.__ENV`. */
export type ClientEnv = {
  API_BASE_URL: string
  /** Feature flag: users who see features that are not released yet, by email address in lower case. */
  previewUserEmails: string[]
  /** The id of the coach in conversations. */
  aiCoachAccountId: string
  aiCoachEmailPrefix: string
  /** An empty URL hides its link. */
  termsUrl: string
  privacyUrl: string
  supportUrl: string
  productUrl: string
  /** The URL of a satellite view, with {lat} and {lng}. */
  satelliteViewUrlTemplate: string
  streetTiles: TileLayer
  satelliteTiles: TileLayer
}
