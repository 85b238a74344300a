/** How a call went; every refusal answers in this shape. */
export type Outcome = {
  success: boolean
  message?: string
  error?: string
  csrfToken?: string
}

/** The body of most replies; a failure carries `message` or `error` in place of `data`. */
export type Envelope<T> = Outcome & { data?: T }

/** The values a path asks for: those of 'GET /tires/:id' are { id: string }. */
export type PathParams<Route> = Record<PathName<Route>, string>

type PathName<Route> = Route extends `${string}/:${infer Name}/${infer Rest}`
  ? Name | PathName<`/${Rest}`>
  : Route extends `${string}/:${infer Name}`
    ? Name
    : never

/** A ground that the maps draw on: an address with {z}, {x} and {y}, and whom to name for it. */
export type TileLayer = { url: string; attribution: string }

/** Settings of the installation, which the server hands to the page as `window.__ENV`. */
export type ClientEnv = {
  API_BASE_URL: string
  /** Who sees entries that are not open to everybody yet; lower case. */
  previewUserEmails: string[]
  /** The account that answers as the coach in messages. */
  aiCoachAccountId: string
  aiCoachEmailPrefix: string
  /** An address that is not set hides its link. */
  termsUrl: string
  privacyUrl: string
  supportUrl: string
  productUrl: string
  /** A page that shows a place from above, with {lat} and {lng} in its address. */
  satelliteViewUrlTemplate: string
  streetTiles: TileLayer
  satelliteTiles: TileLayer
}
