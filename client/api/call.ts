import type { Envelope, Outcome, PathParams } from '@/contract/api'
import type { AdminAnalyticsApi, AdminTeamsApi, AdminUsersApi } from '@/contract/admin'
import type { AdminTracksApi } from '@/contract/adminTracks'
import type { AiCoachApi } from '@/contract/aiCoach'
import type {
  AnalyticsApi,
  InventoryApi,
  MaintenanceCostsApi,
  PartCostsApi,
} from '@/contract/analytics'
import type { AuthApi } from '@/contract/auth'
import type { CalendarApi, CalendarNotesApi, EventParticipantsApi } from '@/contract/calendar'
import type { ChecklistApi, SharedChecklistsApi } from '@/contract/checklist'
import type { DocumentsApi } from '@/contract/documents'
import type { EnduranceRacesApi, LiveRaceApi, RacePlanApi } from '@/contract/enduranceRaces'
import type {
  AvailableEventsApi,
  EventChecklistApi,
  EventEquipmentApi,
  EventsApi,
  SharedEventsApi,
} from '@/contract/events'
import type { HealthApi } from '@/contract/health'
import type { MaintenanceApi, MaintenanceRecordsApi } from '@/contract/maintenance'
import type { ConversationsApi, MessagesApi } from '@/contract/messages'
import type { MotorcyclesApi } from '@/contract/motorcycles'
import type { PackingApi } from '@/contract/packing'
import type { RaceReadyApi } from '@/contract/raceReady'
import type { ScreenshotsApi } from '@/contract/screenshots'
import type { SessionsApi, SharedSessionsApi } from '@/contract/sessions'
import type { SettingsApi } from '@/contract/settings'
import type { SetupsApi } from '@/contract/setups'
import type { SharedRecordsApi, SharingApi } from '@/contract/sharing'
import type {
  MechanicRestockApi,
  RestockApi,
  SparePartsApi,
  SparePartUsageApi,
} from '@/contract/spareParts'
import type { SpecsApi } from '@/contract/specs'
import type { SprintRacesApi } from '@/contract/sprintRaces'
import type { HomeApi, StatsApi } from '@/contract/stats'
import type { TaskAttachmentsApi, TaskNotesApi, TasksApi } from '@/contract/tasks'
import type { TeamInvitationsApi, TeamMembersApi, TeamsApi } from '@/contract/teams'
import type { TelemetryApi, TelemetrySourcesApi } from '@/contract/telemetry'
import type { TiresApi } from '@/contract/tires'
import type { CornerNotesApi, TrackGeometryApi, TracksApi, TrackSearchApi } from '@/contract/tracks'
import type { UsersApi } from '@/contract/users'
import type { RaceWeatherApi, WeatherApi } from '@/contract/weather'
import { noteEntry } from '@/client/state/lastEntry'
import { apiClient } from './apiClient'
import { teamOf } from './forTeam'
import { isCreate, withKey } from './idempotencyKey'
import { queryString } from './queryString'
import type { Answer, ApiRequest } from './send'

/** All routes of the API. Add the contract of a new family here. */
export type Api = AdminAnalyticsApi &
  AdminTeamsApi &
  AdminTracksApi &
  AdminUsersApi &
  AiCoachApi &
  AnalyticsApi &
  AuthApi &
  AvailableEventsApi &
  CalendarApi &
  CalendarNotesApi &
  ChecklistApi &
  ConversationsApi &
  CornerNotesApi &
  DocumentsApi &
  EnduranceRacesApi &
  EventChecklistApi &
  EventEquipmentApi &
  EventParticipantsApi &
  EventsApi &
  HealthApi &
  HomeApi &
  InventoryApi &
  LiveRaceApi &
  MaintenanceApi &
  MaintenanceCostsApi &
  MaintenanceRecordsApi &
  MechanicRestockApi &
  MessagesApi &
  MotorcyclesApi &
  PackingApi &
  PartCostsApi &
  RacePlanApi &
  RaceReadyApi &
  RaceWeatherApi &
  RestockApi &
  ScreenshotsApi &
  SessionsApi &
  SettingsApi &
  SetupsApi &
  SharedChecklistsApi &
  SharedEventsApi &
  SharedRecordsApi &
  SharedSessionsApi &
  SharingApi &
  SparePartsApi &
  SparePartUsageApi &
  SpecsApi &
  SprintRacesApi &
  StatsApi &
  TaskAttachmentsApi &
  TaskNotesApi &
  TasksApi &
  TeamInvitationsApi &
  TeamMembersApi &
  TeamsApi &
  TelemetryApi &
  TelemetrySourcesApi &
  TiresApi &
  TrackGeometryApi &
  TracksApi &
  TrackSearchApi &
  UsersApi &
  WeatherApi

type PathOf<Route> = Route extends `GET ${infer Path}` ? Path : never

export type ReadPath = PathOf<keyof Api>

/** The path of a GET request, with or without a query string. */
export type Read = ReadPath | `${ReadPath}?${string}`

/** What a call needs: its query and body, and a value for each `:name` in its path. */
export type Asked<Route extends keyof Api> = Omit<Api[Route], 'reply' | 'body'> &
  (Api[Route] extends { body: infer Body } ? { body: Body | FormData | Blob } : unknown) &
  (Route extends `${string}:${string}` ? { params: PathParams<Route> } : unknown)

/** The same with options for sending. */
type Input<Route extends keyof Api> = Asked<Route> &
  Pick<
    ApiRequest,
    'timeout' | 'via' | (Route extends `GET ${string}` ? 'rider' | 'isFile' : never)
  > & {
    /**
     * The idempotency key. Needed only if a create may be repeated after the page was closed; otherwise
     * it is set automatically.
     */
    key?: Route extends `POST ${string}` ? string : never
  }

/** The same without the types of a route. */
type AnyInput = Omit<ApiRequest, 'method' | 'path' | 'headers' | 'body'> & {
  query?: object
  body?: unknown
  params?: Record<string, string>
  key?: string
}

/** Sends a request that is typed by the contract: `call('GET /tires/:id', { params: { id } })`. */
export async function call<Route extends keyof Api>(
  route: Route,
  ...[input]: object extends Input<Route> ? [Input<Route>?] : [Input<Route>]
): Promise<Answer<Api[Route]['reply']>> {
  const { params = {}, query, body, key: ownKey, ...way }: AnyInput = input ?? {}
  const [method = '', path = ''] = route.split(' ')
  const named = path.replace(/:(\w+)/g, (_, name: string) => encodeURIComponent(params[name] ?? ''))
  const full = named + queryString({ ...query, forTeam: teamOf(body) })
  const isWritten = body instanceof FormData || body instanceof Blob // the browser sets their content type
  const send = (key?: string) =>
    apiClient({
      ...way,
      method,
      path: full,
      headers: {
        ...(body !== undefined && !isWritten && { 'Content-Type': 'application/json' }),
        ...(key && { 'Idempotency-Key': key }),
      },
      body: isWritten ? body : JSON.stringify(body),
    })
  const answer = await (isCreate(route) ? create(full, body, send, ownKey) : send())
  return answer as Answer<Api[Route]['reply']> // the server is typed by the same contract
}

async function create(
  path: string,
  body: unknown,
  send: (key: string) => Promise<Answer>,
  ownKey?: string,
) {
  const answer = await (ownKey ? send(ownKey) : withKey(path, body, send))
  if (answer.status < 400) noteEntry()
  return answer
}

/** The server refused the request. `message` is the server's text for the user. */
export class Refused extends Error {
  readonly status: number
  readonly reply: unknown

  constructor(message: string, { status, data }: Answer<unknown>) {
    super(message)
    this.status = status
    this.reply = data
  }
}

/**
 * Returns the body of a successful reply, and throws `Refused` for all others. Every write needs it, so
 * that no screen reports a refused change as saved.
 */
export function accepted<Reply>(answer: Answer<Reply>, fallback: string): Reply {
  const { success, message, error } = (answer.data ?? {}) as Partial<Outcome> // some replies have no envelope
  if (answer.status >= 400 || success === false)
    throw new Refused(message || error || fallback, answer)
  return answer.data
}

/** Returns `data` of a successful reply, and throws `Refused` for all others. */
export function dataOf<T>(answer: Answer<Envelope<T>>, fallback: string): T {
  const { data } = accepted(answer, fallback)
  if (data === undefined) throw new Refused(fallback, answer)
  return data
}

/** Like `accepted`, for DELETE: a record that no longer exists (404) counts as deleted. */
export function deleted(answer: Answer<unknown>, fallback: string) {
  if (answer.status !== 404) accepted(answer, fallback)
}
