import type { ClientEnv } from '@/contract/api'
import { coachAccount } from './coachAccount'

/** Every setting of the server. All are optional; the README says what each is for. */
export function readConfig(env: Record<string, string | undefined>) {
  const database = env['DATABASE'] || 'data.sqlite'
  const port = Number(env['PORT'] || 3000)
  return {
    database,
    port,
    host: env['HOST'] || '127.0.0.1',
    /** Where people open the application; links in mails begin with it. */
    publicUrl: (env['PUBLIC_URL'] || `http://localhost:${port}`).replace(/\/$/, ''),
    /** The origin of the pages, when they are served from another one than the API. */
    pageOrigin: env['PAGE_ORIGIN'] || undefined,
    /** Whether one proxy stands before us, which adds the sender's address to `x-forwarded-for`. */
    behindProxy: env['BEHIND_PROXY'] === 'true',
    /** Signs the tokens; without it the server makes one and keeps it beside the database. */
    secret: env['SECRET'] || undefined,
    admin: {
      email: env['ADMIN_EMAIL'] || undefined,
      password: env['ADMIN_PASSWORD'] || undefined,
    },
    smtpUrl: env['SMTP_URL'] || undefined,
    mailFrom: env['MAIL_FROM'] || 'Dovezido <no-reply@localhost>',
    /** How many megabytes the documents of one account may take up. */
    documentsMb: Number(env['DOCUMENTS_MB'] || 100),
    /** The same for the recordings of one account. */
    recordingsMb: Number(env['RECORDINGS_MB'] || 5000),
    weather: weatherService(env),
    /** A text model that speaks chat completions; without an address the coach computes his answers. */
    ai: {
      url: (env['AI_URL'] ?? '').replace(/\/$/, ''),
      model: env['AI_MODEL'] ?? '',
      key: env['AI_KEY'] ?? '',
    },
    client: clientEnv(env),
  }
}

export type Config = ReturnType<typeof readConfig>

/** One's own service also has the past years, unless they are said to be elsewhere. */
function weatherService(env: Record<string, string | undefined>) {
  const { WEATHER_URL: url, WEATHER_ARCHIVE_URL: archiveUrl } = env
  const bare = (address: string) => address.replace(/\/$/, '')
  return {
    url: bare(url ?? 'https://api.open-meteo.com'),
    archiveUrl: bare(archiveUrl || (url ?? 'https://archive-api.open-meteo.com')),
    attribution: env['WEATHER_ATTRIBUTION'] ?? 'Open-Meteo.com (CC BY 4.0)',
  }
}

const openStreetMap = '© OpenStreetMap contributors'
const streets = 'https://tile.openstreetmap.org/{z}/{x}/{y}.png'
const imagery =
  'https://server.arcgisonline.com/ArcGIS/rest/services/World_Imagery/MapServer/tile/{z}/{y}/{x}'

const clientEnv = (env: Record<string, string | undefined>): ClientEnv => ({
  API_BASE_URL: env['API_BASE_URL'] || '/api',
  previewUserEmails: (env['PREVIEW_USER_EMAILS'] ?? '')
    .toLowerCase()
    .split(/[\s,]+/)
    .filter(Boolean),
  aiCoachAccountId: coachAccount.id,
  aiCoachEmailPrefix: coachAccount.email,
  termsUrl: env['TERMS_URL'] ?? '',
  privacyUrl: env['PRIVACY_URL'] ?? '',
  supportUrl: env['SUPPORT_URL'] ?? '',
  productUrl: env['PRODUCT_URL'] ?? '',
  satelliteViewUrlTemplate: env['SATELLITE_VIEW_URL'] ?? '',
  streetTiles: {
    url: env['STREET_TILES'] || streets,
    attribution: env['STREET_TILES_ATTRIBUTION'] ?? openStreetMap,
  },
  satelliteTiles: {
    url: env['SATELLITE_TILES'] || imagery,
    attribution: env['SATELLITE_TILES_ATTRIBUTION'] ?? 'Imagery © Esri and its suppliers',
  },
})
