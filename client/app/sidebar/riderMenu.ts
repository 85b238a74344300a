/*
 * Builds the menu of a rider from one function per group, each of which takes what it needs from
 * the same `MenuData`. The events entry and the analytics and tools groups are exported because
 * the team manager's menu includes them too, so a change to them shows in both menus. Entries for
 * preview users are spread into their lists and leave no gap for others.
 */
import type { Menu, MenuData, MenuEntry, MenuGroup } from './menu'

/**
 * The group builders are constants defined further down. That works because they are called only
 * when a menu is built, after the module has loaded.
 */
export const riderMenu = (data: MenuData): Menu => ({
  standalone: [{ id: 'dashboard', label: data.t('dashboard', 'Dashboard'), path: '/dashboard' }],
  groups: [garage(data), racing(data), analytics(data), tools(data)],
})

/**
 * Tires and its first sub-item share a label but need different ids, since the id serves as React
 * key and as key of the submenu state. The parent has no path: a click on it cannot lead to a
 * screen, so the list of tires has an entry of its own.
 */
const garage = ({ t }: MenuData): MenuGroup => ({
  id: 'garage',
  label: t('myGarage', 'My Garage'),
  items: [
    { id: 'motorcycles', label: t('motorcycles', 'My Motorcycles'), path: '/motorcycles' },
    { id: 'setups', label: t('setups', 'Setups'), path: '/setups' },
    { id: 'gearing', label: t('gearing', 'Gearing Support'), path: '/gearing' },
    {
      id: 'tires',
      label: t('tires', 'Tires'),
      subItems: [
        { id: 'tires-list', label: t('tires', 'Tires'), path: '/tires' },
        {
          id: 'tire-comparison',
          label: t('tireComparison', 'Tire Comparison'),
          path: '/tire-comparison',
        },
        {
          id: 'tire-temp-chart',
          label: t('tireTempChart', 'Tire Temp Chart'),
          path: '/tire-temp-chart',
        },
        { id: 'tire-wizard', label: t('tireWizard', 'Tire Wizard'), path: '/tire-wizard' },
      ],
    },
    { id: 'spare-parts', label: t('spareParts', 'Spare Parts'), path: '/spare-parts' },
    { id: 'maintenance', label: t('maintenance', 'Maintenance'), path: '/maintenance' },
  ],
})

/**
 * Without the preview flag the Sessions submenu holds a single entry. `/telemetry/sessions` does
 * not begin with `/sessions`, so the two entries are never highlighted for the same screen.
 */
const racing = ({ t, isPreviewUser }: MenuData): MenuGroup => ({
  id: 'racing',
  label: t('racing', 'Racing'),
  items: [
    {
      id: 'sessions',
      label: t('sessions', 'Sessions'),
      subItems: [
        { id: 'manual-sessions', label: t('manualSessions', 'Manual Sessions'), path: '/sessions' },
        ...previewOnly(isPreviewUser, {
          id: 'dizuzo-sessions',
          label: t('dizuzoSessions', 'Dizuzo Sessions'),
          path: '/telemetry/sessions',
        }),
      ],
    },
    events(t),
    { id: 'tracks', label: t('tracks', 'Tracks'), path: '/tracks' },
  ],
})

/**
 * `/events/calendar` also lies below `/events`. Within a submenu `activePaths` keeps only the
 * longest match, so the calendar is highlighted without the list, while `/events/7` highlights the
 * list.
 */
export const events = (t: MenuData['t']): MenuEntry => ({
  id: 'events',
  label: t('events', 'Events'),
  subItems: [
    { id: 'events-list', label: t('events', 'Events'), path: '/events' },
    {
      id: 'events-calendar',
      label: t('eventsCalendar', 'Events Calendar'),
      path: '/events/calendar',
    },
  ],
})

/**
 * These entries are not in a submenu, so the rule of the longest match does not apply: at
 * `/analytics/tires` both Overview and Tire Performance are highlighted. Moving them into a
 * submenu would change that.
 */
export const analytics = ({ t }: MenuData): MenuGroup => ({
  id: 'analytics',
  label: t('analytics', 'Analytics'),
  items: [
    { id: 'analytics-overview', label: t('analyticsOverview', 'Overview'), path: '/analytics' },
    { id: 'track-pbs', label: t('trackPBs', 'Track Personal Bests'), path: '/analytics/tracks' },
    {
      id: 'tire-analytics',
      label: t('tireAnalytics', 'Tire Performance'),
      path: '/analytics/tires',
    },
    {
      id: 'session-comparison',
      label: t('sessionComparison', 'Session Comparison'),
      path: '/analytics/sessions',
    },
    {
      id: 'weather-impact',
      label: t('weatherImpact', 'Weather Impact'),
      path: '/analytics/weather',
    },
  ],
})

/**
 * The overlay entry keeps its place between its neighbours when it is present. The count of
 * invitations is passed on as it is, including 0.
 */
export const tools = ({ t, isPreviewUser, invitationCount }: MenuData): MenuGroup => ({
  id: 'tools',
  label: t('tools', 'Tools'),
  items: [
    { id: 'ai-coach', label: t('aiCoach', 'AI Racing Coach'), path: '/ai-coach' },
    { id: 'race-ready', label: t('raceReady', 'Zivi Ziziv'), path: '/race-ready' },
    { id: 'onboard-studio', label: t('onboardStudio', 'Dovozoz Orirar'), path: '/onboard-studio' },
    ...previewOnly(isPreviewUser, {
      id: 'onboard-overlay',
      label: t('onboardOverlay', 'Overlay Tool'),
      path: '/onboard-overlay',
    }),
    { id: 'checklists', label: t('checklists', 'Checklists'), path: '/checklist' },
    { id: 'documents', label: t('documents', 'My Documents'), path: '/documents' },
    {
      id: 'data-sharing',
      label: t('dataSharing', 'Data Sharing'),
      path: '/sharing',
      badge: invitationCount,
    },
    { id: 'messages', label: t('messages', 'Messages'), path: '/messages' },
  ],
})

/**
 * Returns a list so that callers can spread it: one entry or none, never an `undefined` that the
 * menu would have to skip.
 */
const previewOnly = (isPreviewUser: boolean, entry: MenuEntry) => (isPreviewUser ? [entry] : [])
