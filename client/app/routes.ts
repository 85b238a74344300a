/*
 * Describes the addresses of the client as plain data, in lists for visitors without a session,
 * for the sidebar layout and for administrators. An entry holds a path pattern plus a screen name,
 * a pair of names for the interface modes, or a redirect target. Names stand in place of
 * components, and the import below is for types only, so reading the table pulls in no screen
 * code. `gated` adds a notice to a group of entries while the table is built, `screenOf` turns an
 * entry into one name, and `isPublic` tells whether an entry belongs to the first list.
 */
import type { ScreenName } from './screens'

/**
 * The part that screens and redirects have in common. `reset` need not be the route's own address:
 * `/setups/:id` goes back to `/setups`, because reopening a broken record would probably fail
 * again, whereas `/gearing` opens itself. `boundary` tells apart two uses of one screen: `Gearing`
 * is logged as `SharedGearing` under `/shared/gearing-support`, and under its own name at
 * `/gearing`. `gate` is the text to show, not the name of a flag, and a route without it does not
 * depend on the flag for teams.
 */
type Route = {
  path: string
  /**
   * Gives the screen an error boundary of its own. Its "Try Again" button opens this address.
   * Without it, an error of the screen replaces the whole page.
   */
  reset?: string
  /** The name of the error boundary in the console. Default: the name of the screen. */
  boundary?: string
  /** Shown instead of the screen while the feature flag for teams is off. */
  gate?: string
}

/** Some addresses show another screen in each interface mode. */
type Shown = Route & ({ screen: ScreenName } | { simple: ScreenName; standard: ScreenName })

/** A route with its screen, or a redirect. */
export type Page = Shown | (Route & { redirect: string })

/**
 * Picks the screen for an entry that is not a redirect; the parameter type makes callers sort out
 * redirects first. An entry with `screen` ignores the mode. For the others only the exact value
 * `standard` selects the standard screen, so null or an unknown mode falls back to the simple one.
 * For `/motorcycles/new`, `standard` gives `NewMotorcycle`, while null and `simple` both give
 * `MotorcycleWizard`. The `in` check also narrows the union, which is why the last line may read
 * `standard` and `simple` without a cast.
 */
export function screenOf(page: Shown, uiMode: string | null) {
  if ('screen' in page) return page.screen
  return uiMode === 'standard' ? page.standard : page.simple
}

/**
 * Puts the same notice on a group of routes, so that it is written once per group. Each route is
 * copied and `gate` is set after the spread, so it would replace a notice the route already had.
 * `/tasks`, for example, ends up with its path, the screen `TaskList`, the reset address `/team`
 * and the task notice. The copies are what `mainPages` contains, and they are made once, when the
 * module loads. Code that compares routes by identity therefore has to take them from the list,
 * and must not call this function again for a lookup.
 */
const gated = (gate: string, pages: Page[]) => pages.map((page) => ({ ...page, gate }))

/** Routes that need no session. */
export const publicPages: Page[] = [
  { path: '/login', screen: 'LoginPage' },
  { path: '/register', screen: 'RegisterPage' },
  { path: '/forgot-password', screen: 'ForgotPasswordPage' },
  { path: '/reset-password', screen: 'ResetPasswordPage' },
  { path: '/auth/reset-password/:token', screen: 'ResetPasswordPage' },
  { path: '/verify-email', screen: 'EmailVerificationPage' },
  { path: '/auth/verify-email/:token', screen: 'EmailVerificationPage' },
  { path: '/resend-verification', screen: 'ResendVerificationPage' },
  { path: '/auth/resend-verification', screen: 'ResendVerificationPage' },
  { path: '/oauth/callback', screen: 'OAuthCallbackPage' },
  { path: '/feature-test', screen: 'FeatureFlagTest' },
]

/**
 * Looks for the object itself in the list, not for an equal path. The argument has to be an entry
 * taken from `publicPages`, as a route lookup returns it; a spread copy of the login route would
 * count as not public. Undefined, the result of a lookup that found nothing, gives false as well,
 * so an unknown address is treated like one that needs a session. A new public address only has to
 * be added to the list above, and nothing here changes.
 */
export const isPublic = (page?: Page) => !!page && publicPages.includes(page)

/**
 * Routes with the sidebar layout, for signed-in users. Their order does not matter: `/new` ranks
 * above `/:id`.
 */
export const mainPages: Page[] = [
  // Mechanic workspace and views of shared data
  { path: '/mechanic/dashboard', screen: 'MechanicDashboard' },
  { path: '/mechanic/riders', screen: 'MyRidersPage' },
  { path: '/mechanic/riders/:riderId', screen: 'RiderDetailPage' },
  { path: '/shared/garage', screen: 'SharedGarageDashboard' },
  { path: '/shared/motorcycles', screen: 'MotorcyclesPageGlass' },
  { path: '/shared/motorcycles/:id', screen: 'SharedMotorcycleDetail' },
  { path: '/shared/motorcycles/:id/edit', screen: 'SharedMotorcycleEdit' },
  { path: '/shared/setups', screen: 'SetupsListPageGlass' },
  { path: '/shared/setups/:id', screen: 'SharedSetupDetail' },
  { path: '/shared/setups/compare', screen: 'SetupComparison' },
  { path: '/shared/sessions', screen: 'SessionList' },
  { path: '/shared/sessions/:id', screen: 'SharedSessionDetail' },
  { path: '/shared/events', screen: 'EventList' },
  { path: '/shared/events/:id', screen: 'SharedEventDetail' },
  { path: '/shared/checklists', screen: 'SharedChecklists' },
  {
    path: '/shared/gearing-support',
    screen: 'Gearing',
    boundary: 'SharedGearing',
    reset: '/shared/motorcycles',
  },

  // Home, account and communication
  { path: '/dashboard', screen: 'Dashboard', reset: '/dashboard' },
  {
    path: '/team-manager/dashboard',
    screen: 'TeamManagerDashboard',
    reset: '/team-manager/dashboard',
  },
  { path: '/settings', screen: 'SettingsPageGlass' },
  { path: '/profile', screen: 'ProfilePage' },
  { path: '/documents', screen: 'Documents', reset: '/documents' },
  { path: '/sharing', screen: 'DataSharing', reset: '/sharing' },
  { path: '/messages', screen: 'Messaging', reset: '/messages' },
  { path: '/ai-coach', screen: 'AICoach', reset: '/ai-coach' },
  { path: '/race-ready', screen: 'RaceReady', reset: '/dashboard' },

  // Garage
  { path: '/motorcycles', screen: 'MotorcyclesPageGlass' },
  {
    path: '/motorcycles/new',
    simple: 'MotorcycleWizard',
    standard: 'NewMotorcycle',
    reset: '/motorcycles',
  },
  { path: '/motorcycles/:id', screen: 'ViewMotorcycle', reset: '/motorcycles' },
  { path: '/motorcycles/:id/edit', screen: 'EditMotorcycle', reset: '/motorcycles' },
  { path: '/setups', screen: 'SetupsListPageGlass' },
  { path: '/setups/new', screen: 'NewSetup', reset: '/setups' },
  { path: '/setups/:id', screen: 'SetupDetail', reset: '/setups' },
  { path: '/setups/:id/edit', screen: 'EditSetup', reset: '/setups' },
  { path: '/setups/compare', screen: 'SetupComparison', reset: '/setups' },
  { path: '/gearing', screen: 'Gearing', reset: '/gearing' },
  { path: '/gear-analysis', screen: 'GearAnalysis', reset: '/gear-analysis' },

  // Tracks
  { path: '/tracks', screen: 'TracksPageGlass' },
  { path: '/tracks/new', screen: 'NewTrack', reset: '/tracks' },
  { path: '/tracks/:id', screen: 'TrackDetail', reset: '/tracks' },
  { path: '/tracks/:id/edit', screen: 'EditTrack', reset: '/tracks' },
  { path: '/tracks/:id/notes', screen: 'TrackCornerNotes', reset: '/tracks' },
  { path: '/tracks/:id/notes/print', screen: 'TrackCornerNotesPrint', reset: '/tracks' },

  // Sessions, telemetry and onboard video
  { path: '/sessions', screen: 'SessionList', reset: '/sessions' },
  { path: '/sessions/new', simple: 'SessionWizard', standard: 'NewSession', reset: '/sessions' },
  { path: '/sessions/:id', screen: 'SessionDetail', reset: '/sessions' },
  { path: '/sessions/:id/edit', screen: 'EditSession', reset: '/sessions' },
  { path: '/telemetry/sessions', screen: 'TelemetrySessionList', reset: '/dashboard' },
  {
    path: '/telemetry/sessions/:id',
    screen: 'TelemetrySessionDetail',
    reset: '/telemetry/sessions',
  },
  {
    path: '/telemetry/sessions/:id/edit',
    screen: 'TelemetrySessionEdit',
    reset: '/telemetry/sessions',
  },
  { path: '/onboard-studio', screen: 'OnboardStudio', reset: '/dashboard' },
  { path: '/onboard-overlay', screen: 'OnboardOverlay', reset: '/dashboard' },

  // Tires
  { path: '/tires', screen: 'TiresListPageGlass' },
  { path: '/tires/new', screen: 'NewTire', reset: '/tires' },
  { path: '/tires/:id', screen: 'TireDetail', reset: '/tires' },
  { path: '/tires/:id/edit', screen: 'EditTire', reset: '/tires' },
  { path: '/tire-comparison', screen: 'TireComparison', reset: '/tire-comparison' },
  { path: '/tire-temp-chart', screen: 'TireTempChart', reset: '/tire-temp-chart' },
  { path: '/tire-wizard', screen: 'TireWizard', reset: '/tire-wizard' },
  { path: '/tires/analytics', redirect: '/analytics/tires' },

  // Events and checklists
  { path: '/events', screen: 'EventList' },
  { path: '/events/new', screen: 'AddEvent', reset: '/events' },
  { path: '/events/:id', screen: 'EventDetail', reset: '/events' },
  { path: '/events/:id/edit', screen: 'EditEvent', reset: '/events' },
  { path: '/events/available', screen: 'RemoteEventDetail', reset: '/events' },
  { path: '/events/calendar', screen: 'EventCalendar', reset: '/events/calendar' },
  { path: '/checklist', screen: 'Checklist', reset: '/checklist' },

  // Maintenance and spare parts
  { path: '/maintenance', screen: 'MaintenancePageGlass' },
  { path: '/spare-parts', screen: 'SparePartsPage' },
  { path: '/spare-parts/inventory', screen: 'SparePartsPage' },
  { path: '/spare-parts/new', screen: 'SparePartFormPage' },
  { path: '/spare-parts/:id', screen: 'SparePartDetailPage' },
  { path: '/spare-parts/:id/edit', screen: 'SparePartFormPage' },
  { path: '/spare-parts/parts-demand', screen: 'PartsDemand', reset: '/spare-parts/inventory' },
  { path: '/spare-parts/analytics', screen: 'SparePartsAnalyticsPage' },

  // Analytics
  { path: '/analytics', screen: 'Analytics', reset: '/analytics' },
  { path: '/analytics/tires', screen: 'TireAnalytics', reset: '/analytics/tires' },
  { path: '/analytics/tracks', screen: 'TrackPersonalBests', reset: '/analytics/tracks' },
  { path: '/analytics/sessions', screen: 'SessionComparison', reset: '/analytics/sessions' },
  { path: '/analytics/weather', screen: 'WeatherImpact', reset: '/analytics/weather' },

  // Teams, tasks and team calendar
  ...gated('Team management features are coming soon!', [
    { path: '/team', screen: 'TeamPageGlass', boundary: 'Team', reset: '/team' },
    { path: '/team/members', screen: 'TeamMembers', reset: '/team/members' },
    { path: '/team/invitations', screen: 'TeamInvitations', reset: '/team/invitations' },
  ]),
  ...gated('Task management features are coming soon!', [
    { path: '/tasks', screen: 'TaskList', reset: '/team' },
    { path: '/tasks/:taskId', screen: 'TaskDetail', reset: '/team' },
  ]),
  ...gated('Team resources features are coming soon!', [
    { path: '/teams/:teamId/resources', screen: 'TeamResources', reset: '/team' },
  ]),
  ...gated('Team calendar features are coming soon!', [
    { path: '/team/calendar', screen: 'TeamCalendar', reset: '/team/calendar' },
    { path: '/team/calendar/:eventId', screen: 'CalendarEventDetail', reset: '/team/calendar' },
  ]),

  // Race strategy
  ...gated('Sprint race features are coming soon!', [
    { path: '/team/sprint-races', screen: 'SprintRaceList', reset: '/team/sprint-races' },
    { path: '/team/sprint-races/new', screen: 'SprintRaceWizard', reset: '/team/sprint-races' },
    { path: '/team/sprint-races/:id', screen: 'SprintRaceDetail', reset: '/team/sprint-races' },
    { path: '/team/sprint-races/:id/edit', screen: 'SprintRaceEdit', reset: '/team/sprint-races' },
  ]),
  ...gated('Endurance race features are coming soon!', [
    { path: '/endurance-races', screen: 'EnduranceRaceList', reset: '/endurance-races' },
    { path: '/endurance-races/new', screen: 'EnduranceRaceWizard', reset: '/endurance-races' },
    { path: '/endurance-races/:id', screen: 'EnduranceRaceDetail', reset: '/endurance-races' },
    { path: '/endurance-races/:id/edit', screen: 'EnduranceRaceEdit', reset: '/endurance-races' },
    { path: '/endurance-races/:id/live', screen: 'EnduranceRaceLive', reset: '/endurance-races' },
    {
      path: '/endurance-races/:id/analysis',
      screen: 'EnduranceRaceAnalysis',
      reset: '/endurance-races',
    },
  ]),
]

/** Routes with the layout for administrators. */
export const adminPages: Page[] = [
  { path: '/admin', screen: 'Admin', reset: '/admin' },
  { path: '/admin/tracks/:id/edit', screen: 'OfficialTrackEdit', reset: '/admin' },
]
