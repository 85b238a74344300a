import { onDemand } from '@/client/ui/loading/onDemand'

/** All screens, lazy-loaded. */
export const screens = {
  // Account
  LoginPage: onDemand(() => import('@/client/features/account/signIn/LoginPage')),
  RegisterPage: onDemand(() => import('@/client/features/account/signIn/RegisterPage')),
  ForgotPasswordPage: onDemand(
    () => import('@/client/features/account/recovery/ForgotPasswordPage'),
  ),
  ResetPasswordPage: onDemand(() => import('@/client/features/account/recovery/ResetPasswordPage')),
  EmailVerificationPage: onDemand(
    () => import('@/client/features/account/verification/EmailVerificationPage'),
  ),
  ResendVerificationPage: onDemand(
    () => import('@/client/features/account/verification/ResendVerificationPage'),
  ),
  OAuthCallbackPage: onDemand(() => import('@/client/features/account/signIn/OAuthCallbackPage')),
  SettingsPageGlass: onDemand(() => import('@/client/features/account/settings/SettingsPageGlass')),
  ProfilePage: onDemand(() => import('@/client/features/account/profile/ProfilePage')),
  Documents: onDemand(() => import('@/client/features/account/documents/Documents')),

  // Garage
  MotorcyclesPageGlass: onDemand(
    () => import('@/client/features/garage/motorcycles/MotorcyclesPageGlass'),
  ),
  MotorcycleWizard: onDemand(() => import('@/client/features/garage/motorcycles/MotorcycleWizard')),
  NewMotorcycle: onDemand(() => import('@/client/features/garage/motorcycles/NewMotorcycle')),
  ViewMotorcycle: onDemand(() => import('@/client/features/garage/motorcycles/ViewMotorcycle')),
  EditMotorcycle: onDemand(() => import('@/client/features/garage/motorcycles/EditMotorcycle')),
  SetupsListPageGlass: onDemand(
    () => import('@/client/features/garage/setups/SetupsListPageGlass'),
  ),
  NewSetup: onDemand(() => import('@/client/features/garage/setups/NewSetup')),
  SetupDetail: onDemand(() => import('@/client/features/garage/setups/SetupDetail')),
  EditSetup: onDemand(() => import('@/client/features/garage/setups/EditSetup')),
  SetupComparison: onDemand(() => import('@/client/features/garage/setups/SetupComparison')),
  Gearing: onDemand(() => import('@/client/features/garage/gearing/Gearing')),
  GearAnalysis: onDemand(() => import('@/client/features/garage/gearing/GearAnalysis')),

  // Garages that riders share
  SharedGarageDashboard: onDemand(
    () => import('@/client/features/garage/shared/SharedGarageDashboard'),
  ),
  SharedMotorcycleDetail: onDemand(
    () => import('@/client/features/garage/motorcycles/ViewMotorcycle'),
  ),
  SharedMotorcycleEdit: onDemand(
    () => import('@/client/features/garage/motorcycles/EditMotorcycle'),
  ),
  SharedSetupDetail: onDemand(() => import('@/client/features/garage/setups/SetupDetail')),

  // Tracks
  TracksPageGlass: onDemand(() => import('@/client/features/tracks/list/TracksPageGlass')),
  NewTrack: onDemand(() => import('@/client/features/tracks/form/NewTrack')),
  TrackDetail: onDemand(() => import('@/client/features/tracks/detail/TrackDetail')),
  EditTrack: onDemand(() => import('@/client/features/tracks/form/EditTrack')),
  TrackCornerNotes: onDemand(() => import('@/client/features/tracks/notes/TrackCornerNotes')),
  TrackCornerNotesPrint: onDemand(
    () => import('@/client/features/tracks/notes/TrackCornerNotesPrint'),
  ),
  TrackPersonalBests: onDemand(() => import('@/client/features/tracks/bests/TrackPersonalBests')),
  OfficialTrackEdit: onDemand(() => import('@/client/features/tracks/official/OfficialTrackEdit')),

  // Sessions
  SessionList: onDemand(() => import('@/client/features/sessions/list/SessionList')),
  SessionWizard: onDemand(() => import('@/client/features/sessions/wizard/SessionWizard')),
  NewSession: onDemand(() => import('@/client/features/sessions/form/NewSession')),
  SessionDetail: onDemand(() => import('@/client/features/sessions/detail/SessionDetail')),
  EditSession: onDemand(() => import('@/client/features/sessions/form/EditSession')),
  SharedSessionDetail: onDemand(() => import('@/client/features/sessions/detail/SessionDetail')),
  SessionComparison: onDemand(
    () => import('@/client/features/sessions/comparison/SessionComparison'),
  ),

  // Tires
  TiresListPageGlass: onDemand(
    () => import('@/client/features/tires/inventory/TiresListPageGlass'),
  ),
  NewTire: onDemand(() => import('@/client/features/tires/inventory/NewTire')),
  TireDetail: onDemand(() => import('@/client/features/tires/inventory/TireDetail')),
  EditTire: onDemand(() => import('@/client/features/tires/inventory/EditTire')),
  TireComparison: onDemand(() => import('@/client/features/tires/catalogue/TireComparison')),
  TireTempChart: onDemand(() => import('@/client/features/tires/catalogue/TireTempChart')),
  TireWizard: onDemand(() => import('@/client/features/tires/wizard/TireWizard')),
  TireAnalytics: onDemand(() => import('@/client/features/tires/analytics/TireAnalytics')),

  // Events and checklists
  EventList: onDemand(() => import('@/client/features/events/list/EventList')),
  AddEvent: onDemand(() => import('@/client/features/events/form/AddEvent')),
  EventDetail: onDemand(() => import('@/client/features/events/detail/EventDetail')),
  EditEvent: onDemand(() => import('@/client/features/events/form/EditEvent')),
  RemoteEventDetail: onDemand(() => import('@/client/features/events/available/RemoteEventDetail')),
  EventCalendar: onDemand(() => import('@/client/features/events/calendar/EventCalendar')),
  Checklist: onDemand(() => import('@/client/features/events/checklist/Checklist')),
  SharedEventDetail: onDemand(() => import('@/client/features/events/detail/EventDetail')),
  SharedChecklists: onDemand(() => import('@/client/features/events/checklist/SharedChecklists')),

  // Maintenance and spare parts
  MaintenancePageGlass: onDemand(
    () => import('@/client/features/maintenance/page/MaintenancePageGlass'),
  ),
  SparePartsPage: onDemand(() => import('@/client/features/spareParts/inventory/SparePartsPage')),
  SparePartFormPage: onDemand(() => import('@/client/features/spareParts/form/SparePartFormPage')),
  SparePartDetailPage: onDemand(
    () => import('@/client/features/spareParts/detail/SparePartDetailPage'),
  ),
  PartsDemand: onDemand(() => import('@/client/features/spareParts/demand/PartsDemand')),

  // Dashboard and analytics
  Dashboard: onDemand(() => import('@/client/features/dashboard/home/Dashboard')),
  Analytics: onDemand(() => import('@/client/features/analytics/page/Analytics')),
  WeatherImpact: onDemand(() => import('@/client/features/analytics/weather/WeatherImpact')),
  SparePartsAnalyticsPage: onDemand(
    () => import('@/client/features/analytics/inventory/SparePartsAnalyticsPage'),
  ),

  // Telemetry and onboard video
  TelemetrySessionList: onDemand(
    () => import('@/client/features/telemetry/list/TelemetrySessionList'),
  ),
  TelemetrySessionDetail: onDemand(
    () => import('@/client/features/telemetry/detail/TelemetrySessionDetail'),
  ),
  TelemetrySessionEdit: onDemand(
    () => import('@/client/features/telemetry/edit/TelemetrySessionEdit'),
  ),
  OnboardStudio: onDemand(() => import('@/client/features/telemetry/studio/OnboardStudio')),
  OnboardOverlay: onDemand(() => import('@/client/features/telemetry/overlay/OnboardOverlay')),

  // Data sharing and the mechanic's workspace
  MechanicDashboard: onDemand(() => import('@/client/features/sharing/home/MechanicDashboard')),
  MyRidersPage: onDemand(() => import('@/client/features/sharing/riders/MyRidersPage')),
  RiderDetailPage: onDemand(() => import('@/client/features/sharing/rider/RiderDetailPage')),
  DataSharing: onDemand(() => import('@/client/features/sharing/screen/DataSharing')),

  // Teams, tasks and the team calendar
  TeamManagerDashboard: onDemand(
    () => import('@/client/features/teams/dashboard/TeamManagerDashboard'),
  ),
  TeamPageGlass: onDemand(() => import('@/client/features/teams/team/TeamPageGlass')),
  TeamMembers: onDemand(() => import('@/client/features/teams/members/TeamMembers')),
  TeamInvitations: onDemand(() => import('@/client/features/teams/invitations/TeamInvitations')),
  TaskList: onDemand(() => import('@/client/features/teams/tasks/TaskList')),
  TaskDetail: onDemand(() => import('@/client/features/teams/tasks/TaskDetail')),
  TeamResources: onDemand(() => import('@/client/features/teams/resources/TeamResources')),
  TeamCalendar: onDemand(() => import('@/client/features/teams/calendar/TeamCalendar')),
  CalendarEventDetail: onDemand(
    () => import('@/client/features/teams/calendar/CalendarEventDetail'),
  ),

  // Race strategy
  SprintRaceList: onDemand(() => import('@/client/features/sprint/list/SprintRaceList')),
  SprintRaceWizard: onDemand(() => import('@/client/features/sprint/wizard/SprintRaceWizard')),
  SprintRaceDetail: onDemand(() => import('@/client/features/sprint/detail/SprintRaceDetail')),
  SprintRaceEdit: onDemand(() => import('@/client/features/sprint/wizard/SprintRaceEdit')),
  EnduranceRaceList: onDemand(() => import('@/client/features/endurance/list/EnduranceRaceList')),
  EnduranceRaceWizard: onDemand(
    () => import('@/client/features/endurance/wizard/EnduranceRaceWizard'),
  ),
  EnduranceRaceDetail: onDemand(
    () => import('@/client/features/endurance/race/EnduranceRaceDetail'),
  ),
  EnduranceRaceEdit: onDemand(() => import('@/client/features/endurance/wizard/EnduranceRaceEdit')),
  EnduranceRaceLive: onDemand(() => import('@/client/features/endurance/live/EnduranceRaceLive')),
  EnduranceRaceAnalysis: onDemand(
    () => import('@/client/features/endurance/analysis/EnduranceRaceAnalysis'),
  ),

  // Messages and coaching
  Messaging: onDemand(() => import('@/client/features/messages/Messaging')),
  AICoach: onDemand(() => import('@/client/features/aiCoach/questions/AICoach')),
  RaceReady: onDemand(() => import('@/client/features/raceReady/RaceReady')),

  // Administration
  Admin: onDemand(() => import('@/client/features/admin/Admin')),
  FeatureFlagTest: onDemand(() => import('./FeatureFlagTest')),
}

export type ScreenName = keyof typeof screens
