/*
 * Maps the screen names used by the route table to components whose code is fetched on demand.
 * Each entry hands `lazyCode` a function around `import()`, so evaluating this object starts no
 * download; a static import of a screen would put its code into the bundle that loads this module.
 * The paths are written out as literals because a bundler has to see them to split the code. Some
 * names share a module: `SharedSetupDetail` and `SetupDetail` import the same file, which the
 * module system evaluates once, yet each name gets its own `lazyCode` result.
 */
import { lazyCode } from '@/client/ui/loading/lazyCode'

/** All screens, lazy-loaded. */
export const screens = {
  // Account
  LoginPage: lazyCode(() => import('@/client/features/account/signIn/LoginPage')),
  RegisterPage: lazyCode(() => import('@/client/features/account/signIn/RegisterPage')),
  ForgotPasswordPage: lazyCode(
    () => import('@/client/features/account/recovery/ForgotPasswordPage'),
  ),
  ResetPasswordPage: lazyCode(() => import('@/client/features/account/recovery/ResetPasswordPage')),
  EmailVerificationPage: lazyCode(
    () => import('@/client/features/account/verification/EmailVerificationPage'),
  ),
  ResendVerificationPage: lazyCode(
    () => import('@/client/features/account/verification/ResendVerificationPage'),
  ),
  OAuthCallbackPage: lazyCode(() => import('@/client/features/account/signIn/OAuthCallbackPage')),
  SettingsPageGlass: lazyCode(() => import('@/client/features/account/settings/SettingsPageGlass')),
  ProfilePage: lazyCode(() => import('@/client/features/account/profile/ProfilePage')),
  Documents: lazyCode(() => import('@/client/features/account/documents/Documents')),

  // Garage
  MotorcyclesPageGlass: lazyCode(
    () => import('@/client/features/garage/motorcycles/MotorcyclesPageGlass'),
  ),
  MotorcycleWizard: lazyCode(() => import('@/client/features/garage/motorcycles/MotorcycleWizard')),
  NewMotorcycle: lazyCode(() => import('@/client/features/garage/motorcycles/NewMotorcycle')),
  ViewMotorcycle: lazyCode(() => import('@/client/features/garage/motorcycles/ViewMotorcycle')),
  EditMotorcycle: lazyCode(() => import('@/client/features/garage/motorcycles/EditMotorcycle')),
  SetupsListPageGlass: lazyCode(
    () => import('@/client/features/garage/setups/SetupsListPageGlass'),
  ),
  NewSetup: lazyCode(() => import('@/client/features/garage/setups/NewSetup')),
  SetupDetail: lazyCode(() => import('@/client/features/garage/setups/SetupDetail')),
  EditSetup: lazyCode(() => import('@/client/features/garage/setups/EditSetup')),
  SetupComparison: lazyCode(() => import('@/client/features/garage/setups/SetupComparison')),
  Gearing: lazyCode(() => import('@/client/features/garage/gearing/Gearing')),
  GearAnalysis: lazyCode(() => import('@/client/features/garage/gearing/GearAnalysis')),

  // Garages that riders share
  SharedGarageDashboard: lazyCode(
    () => import('@/client/features/garage/shared/SharedGarageDashboard'),
  ),
  SharedMotorcycleDetail: lazyCode(
    () => import('@/client/features/garage/motorcycles/ViewMotorcycle'),
  ),
  SharedMotorcycleEdit: lazyCode(
    () => import('@/client/features/garage/motorcycles/EditMotorcycle'),
  ),
  SharedSetupDetail: lazyCode(() => import('@/client/features/garage/setups/SetupDetail')),

  // Tracks
  TracksPageGlass: lazyCode(() => import('@/client/features/tracks/list/TracksPageGlass')),
  NewTrack: lazyCode(() => import('@/client/features/tracks/form/NewTrack')),
  TrackDetail: lazyCode(() => import('@/client/features/tracks/detail/TrackDetail')),
  EditTrack: lazyCode(() => import('@/client/features/tracks/form/EditTrack')),
  TrackCornerNotes: lazyCode(() => import('@/client/features/tracks/notes/TrackCornerNotes')),
  TrackCornerNotesPrint: lazyCode(
    () => import('@/client/features/tracks/notes/TrackCornerNotesPrint'),
  ),
  TrackPersonalBests: lazyCode(() => import('@/client/features/tracks/bests/TrackPersonalBests')),
  OfficialTrackEdit: lazyCode(() => import('@/client/features/tracks/official/OfficialTrackEdit')),

  // Sessions
  SessionList: lazyCode(() => import('@/client/features/sessions/list/SessionList')),
  SessionWizard: lazyCode(() => import('@/client/features/sessions/wizard/SessionWizard')),
  NewSession: lazyCode(() => import('@/client/features/sessions/form/NewSession')),
  SessionDetail: lazyCode(() => import('@/client/features/sessions/detail/SessionDetail')),
  EditSession: lazyCode(() => import('@/client/features/sessions/form/EditSession')),
  SharedSessionDetail: lazyCode(() => import('@/client/features/sessions/detail/SessionDetail')),
  SessionComparison: lazyCode(
    () => import('@/client/features/sessions/comparison/SessionComparison'),
  ),

  // Tires
  TiresListPageGlass: lazyCode(
    () => import('@/client/features/tires/inventory/TiresListPageGlass'),
  ),
  NewTire: lazyCode(() => import('@/client/features/tires/inventory/NewTire')),
  TireDetail: lazyCode(() => import('@/client/features/tires/inventory/TireDetail')),
  EditTire: lazyCode(() => import('@/client/features/tires/inventory/EditTire')),
  TireComparison: lazyCode(() => import('@/client/features/tires/catalogue/TireComparison')),
  TireTempChart: lazyCode(() => import('@/client/features/tires/catalogue/TireTempChart')),
  TireWizard: lazyCode(() => import('@/client/features/tires/wizard/TireWizard')),
  TireAnalytics: lazyCode(() => import('@/client/features/tires/analytics/TireAnalytics')),

  // Events and checklists
  EventList: lazyCode(() => import('@/client/features/events/list/EventList')),
  AddEvent: lazyCode(() => import('@/client/features/events/form/AddEvent')),
  EventDetail: lazyCode(() => import('@/client/features/events/detail/EventDetail')),
  EditEvent: lazyCode(() => import('@/client/features/events/form/EditEvent')),
  RemoteEventDetail: lazyCode(() => import('@/client/features/events/available/RemoteEventDetail')),
  EventCalendar: lazyCode(() => import('@/client/features/events/calendar/EventCalendar')),
  Checklist: lazyCode(() => import('@/client/features/events/checklist/Checklist')),
  SharedEventDetail: lazyCode(() => import('@/client/features/events/detail/EventDetail')),
  SharedChecklists: lazyCode(() => import('@/client/features/events/checklist/SharedChecklists')),

  // Maintenance and spare parts
  MaintenancePageGlass: lazyCode(
    () => import('@/client/features/maintenance/page/MaintenancePageGlass'),
  ),
  SparePartsPage: lazyCode(() => import('@/client/features/spareParts/inventory/SparePartsPage')),
  SparePartFormPage: lazyCode(() => import('@/client/features/spareParts/form/SparePartFormPage')),
  SparePartDetailPage: lazyCode(
    () => import('@/client/features/spareParts/detail/SparePartDetailPage'),
  ),
  PartsDemand: lazyCode(() => import('@/client/features/spareParts/demand/PartsDemand')),

  // Dashboard and analytics
  Dashboard: lazyCode(() => import('@/client/features/dashboard/home/Dashboard')),
  Analytics: lazyCode(() => import('@/client/features/analytics/page/Analytics')),
  WeatherImpact: lazyCode(() => import('@/client/features/analytics/weather/WeatherImpact')),
  SparePartsAnalyticsPage: lazyCode(
    () => import('@/client/features/analytics/inventory/SparePartsAnalyticsPage'),
  ),

  // Telemetry and onboard video
  TelemetrySessionList: lazyCode(
    () => import('@/client/features/telemetry/list/TelemetrySessionList'),
  ),
  TelemetrySessionDetail: lazyCode(
    () => import('@/client/features/telemetry/detail/TelemetrySessionDetail'),
  ),
  TelemetrySessionEdit: lazyCode(
    () => import('@/client/features/telemetry/edit/TelemetrySessionEdit'),
  ),
  OnboardStudio: lazyCode(() => import('@/client/features/telemetry/studio/OnboardStudio')),
  OnboardOverlay: lazyCode(() => import('@/client/features/telemetry/overlay/OnboardOverlay')),

  // Data sharing and the mechanic's workspace
  MechanicDashboard: lazyCode(() => import('@/client/features/sharing/home/MechanicDashboard')),
  MyRidersPage: lazyCode(() => import('@/client/features/sharing/riders/MyRidersPage')),
  RiderDetailPage: lazyCode(() => import('@/client/features/sharing/rider/RiderDetailPage')),
  DataSharing: lazyCode(() => import('@/client/features/sharing/screen/DataSharing')),

  // Teams, tasks and the team calendar
  TeamManagerDashboard: lazyCode(
    () => import('@/client/features/teams/dashboard/TeamManagerDashboard'),
  ),
  TeamPageGlass: lazyCode(() => import('@/client/features/teams/team/TeamPageGlass')),
  TeamMembers: lazyCode(() => import('@/client/features/teams/members/TeamMembers')),
  TeamInvitations: lazyCode(() => import('@/client/features/teams/invitations/TeamInvitations')),
  TaskList: lazyCode(() => import('@/client/features/teams/tasks/TaskList')),
  TaskDetail: lazyCode(() => import('@/client/features/teams/tasks/TaskDetail')),
  TeamResources: lazyCode(() => import('@/client/features/teams/resources/TeamResources')),
  TeamCalendar: lazyCode(() => import('@/client/features/teams/calendar/TeamCalendar')),
  CalendarEventDetail: lazyCode(
    () => import('@/client/features/teams/calendar/CalendarEventDetail'),
  ),

  // Race strategy
  SprintRaceList: lazyCode(() => import('@/client/features/sprint/list/SprintRaceList')),
  SprintRaceWizard: lazyCode(() => import('@/client/features/sprint/wizard/SprintRaceWizard')),
  SprintRaceDetail: lazyCode(() => import('@/client/features/sprint/detail/SprintRaceDetail')),
  SprintRaceEdit: lazyCode(() => import('@/client/features/sprint/wizard/SprintRaceEdit')),
  EnduranceRaceList: lazyCode(() => import('@/client/features/endurance/list/EnduranceRaceList')),
  EnduranceRaceWizard: lazyCode(
    () => import('@/client/features/endurance/wizard/EnduranceRaceWizard'),
  ),
  EnduranceRaceDetail: lazyCode(
    () => import('@/client/features/endurance/race/EnduranceRaceDetail'),
  ),
  EnduranceRaceEdit: lazyCode(() => import('@/client/features/endurance/wizard/EnduranceRaceEdit')),
  EnduranceRaceLive: lazyCode(() => import('@/client/features/endurance/live/EnduranceRaceLive')),
  EnduranceRaceAnalysis: lazyCode(
    () => import('@/client/features/endurance/analysis/EnduranceRaceAnalysis'),
  ),

  // Messages and coaching
  Messaging: lazyCode(() => import('@/client/features/messages/Messaging')),
  AICoach: lazyCode(() => import('@/client/features/aiCoach/questions/AICoach')),
  RaceReady: lazyCode(() => import('@/client/features/raceReady/RaceReady')),

  // Administration
  Admin: lazyCode(() => import('@/client/features/admin/Admin')),
  FeatureFlagTest: lazyCode(() => import('./FeatureFlagTest')),
}

/**
 * Derived from the keys above, so the object is the single place where a screen is registered. A
 * route that names a key which does not exist fails type checking, and renaming a key points to
 * each route that still uses the old name. This depends on the inferred type of `screens`:
 * annotating it as a record with string keys would widen this type to any string, and misspelt
 * names in the routes would go unnoticed. To add a screen, add its entry here first and then use
 * the key in a route.
 */
export type ScreenName = keyof typeof screens
