import { type FastifyInstance } from 'fastify'
import { adminAnalyticsRoutes } from './admin/adminAnalyticsRoutes'
import { adminAnalyticsStore } from './admin/adminAnalyticsStore'
import { adminTeamRoutes } from './admin/adminTeamRoutes'
import { adminTeamStore } from './admin/adminTeamStore'
import { aiCoachRoutes } from './aiCoach/aiCoachRoutes'
import { coach as coachDesk } from './aiCoach/coach'
import { raceResults, racesOf } from './aiCoach/raceResults'
import { raceSheets } from './aiCoach/raceSheets'
import { riderNotes } from './aiCoach/riderNotes'
import { rateLimit } from './lib/rateLimit'
import { textModel } from './lib/textModel'
import { analyticsRoutes } from './analytics/analyticsRoutes'
import { analyticsStore } from './analytics/analyticsStore'
import { inventoryRoutes, maintenanceCostRoutes, partCostRoutes } from './analytics/costRoutes'
import { calendarNoteRoutes } from './calendar/calendarNoteRoutes'
import { calendarRoutes } from './calendar/calendarRoutes'
import { participantRoutes } from './calendar/participantRoutes'
import { checklistRoutes } from './checklist/checklistRoutes'
import { liveRoutes } from './enduranceRaces/liveRoutes'
import { planRoutes } from './enduranceRaces/planRoutes'
import { raceRoutes } from './enduranceRaces/raceRoutes'
import { raceParts } from './enduranceRaces/raceParts'
import { raceWeatherRoutes } from './enduranceRaces/raceWeatherRoutes'
import { availableEventRoutes, eventRoutes } from './events/eventRoutes'
import { eventChecklistRoutes } from './events/eventChecklistRoutes'
import { eventEquipmentRoutes } from './events/eventEquipmentRoutes'
import { maintenanceRecordRoutes, maintenanceRoutes } from './maintenance/maintenanceRoutes'
import { conversationRoutes, messageRoutes } from './messages/messageRoutes'
import { motorcycleRoutes } from './motorcycles/motorcycleRoutes'
import { raceReadyRoutes } from './raceReady/raceReadyRoutes'
import { screenshotRoutes } from './screenshots/screenshotRoutes'
import { textReader } from './screenshots/textReader'
import { sessionRoutes } from './sessions/sessionRoutes'
import { comparisonRoutes, setupRoutes } from './setups/setupRoutes'
import { packingRoutes } from './packing/packingRoutes'
import { trackHabits } from './packing/trackHabits'
import { asRead } from './sharing/asRead'
import { sharedChecklistRoutes } from './sharing/sharedChecklistRoutes'
import { sharedEventListRoutes, sharedEventRoutes } from './sharing/sharedEventRoutes'
import {
  sharedGarageListRoutes,
  sharedMotorcycleRoutes,
  sharedSetupRoutes,
} from './sharing/sharedGarageRoutes'
import { sharedRecords } from './sharing/sharedRecords'
import { sharedSessionListRoutes, sharedSessionRoutes } from './sharing/sharedSessionRoutes'
import { sharing } from './sharing/sharing'
import { sharingRoutes } from './sharing/sharingRoutes'
import { mechanicRestockRoutes, restockRoutes } from './spareParts/restockRoutes'
import { sparePartRoutes } from './spareParts/sparePartRoutes'
import { usageRoutes } from './spareParts/usageRoutes'
import { specsRoutes } from './specs/specsRoutes'
import { sprintRaceRoutes } from './sprintRaces/sprintRaceRoutes'
import { sprintRaceStore } from './sprintRaces/sprintRaceStore'
import { homeRoutes, statsRoutes } from './stats/statsRoutes'
import { statsStore } from './stats/statsStore'
import { attachmentRoutes } from './tasks/attachmentRoutes'
import { taskNoteRoutes } from './tasks/taskNoteRoutes'
import { taskRoutes } from './tasks/taskRoutes'
import { memberRoutes } from './teams/memberRoutes'
import { teamInvitationRoutes } from './teams/teamInvitationRoutes'
import { teamRoutes } from './teams/teamRoutes'
import { teamParts } from './teams/teamParts'
import { sourceRoutes, telemetryRoutes } from './telemetry/telemetryRoutes'
import { tireCatalogueRoutes, tireRoutes } from './tires/tireRoutes'
import { adminTrackRoutes } from './tracks/adminTrackRoutes'
import { cornerNoteRoutes } from './tracks/cornerNoteRoutes'
import { geometryRoutes } from './tracks/geometryRoutes'
import { trackRoutes } from './tracks/trackRoutes'
import { trackSearchRoutes } from './tracks/trackSearchRoutes'
import { weatherRoutes } from './weather/weatherRoutes'
import type { InvitationMails } from './mail/invitationMails'
import type { Stores, World } from './stores'
import type { Access } from './lib/access'
import type { router } from './lib/router'

type Mount = ReturnType<typeof router>['mount']

/** What the routes of all families share. */
export type Shared = World & {
  mount: Mount
  access: Access
  stores: Stores
  api: FastifyInstance
  mailInvitation: InvitationMails
}

function garageCalls({ mount, access, database, clock, stores }: Shared) {
  const { setups, motorcycles, records, usages, parts, costs, accounts } = stores
  mount(motorcycleRoutes(motorcycles, asRead(accounts)), 'motorcycles')
  mount(setupRoutes(setups, asRead(accounts)), 'setups')
  mount(comparisonRoutes(setups, access))
  mount(specsRoutes)
  mount(maintenanceRecordRoutes(records), 'maintenance')
  mount(maintenanceRoutes(records, stores.settings), 'maintenance')
  mount(maintenanceCostRoutes(costs, clock), 'maintenance')
  mount(sparePartRoutes(parts, usages), 'spareParts')
  mount(restockRoutes(stores.restocking), 'spareParts')
  mount(inventoryRoutes(costs), 'spareParts')
  mount(usageRoutes(database, { records, usages }), 'sparePartUsage')
  mount(partCostRoutes(costs), 'sparePartUsage')
}

function trackCalls({ mount, clock, stores }: Shared) {
  const { tracks, cornerNotes, geometry, recordings, sources, officialTracks } = stores
  const { settings, weather } = stores
  mount(trackRoutes(tracks, recordings), 'tracks')
  mount(cornerNoteRoutes(tracks, cornerNotes), 'tracks')
  mount(geometryRoutes(geometry, recordings), 'tracks')
  mount(telemetryRoutes(recordings, sources), 'telemetry')
  mount(sourceRoutes(sources), 'telemetrySources')
  mount(weatherRoutes({ tracks, settings, weather, clock }), 'weather')
  mount(trackSearchRoutes(officialTracks))
  mount(adminTrackRoutes(officialTracks))
}

function sessionCalls({ mount, api, database, clock, stores }: Shared) {
  mount(tireCatalogueRoutes)
  mount(tireRoutes(stores.tires, asRead(stores.accounts)), 'tires')
  mount(sessionRoutes(stores.sessions), 'sessions')
  mount(analyticsRoutes(analyticsStore(database)), 'sessions')
  mount(statsRoutes(statsStore(database, clock), stores.settings), 'sessions')
  const screenshots = textReader()
  api.addHook('onClose', () => screenshots.close())
  const nameOf = (id: string) => stores.accounts.get(id)?.name ?? ''
  mount(screenshotRoutes(screenshots, nameOf), 'sessions')
}

function eventCalls({ mount, database, config, clock, jobs, stores }: Shared) {
  const { events, eventNotes, equipment, eventChecklist, checklist } = stores
  mount(availableEventRoutes(clock))
  mount(eventRoutes(events, eventNotes), 'events')
  mount(eventEquipmentRoutes(equipment), 'events')
  mount(eventChecklistRoutes(eventChecklist), 'events')
  mount(checklistRoutes(checklist), 'checklists')
  const packing = { ...stores, habits: trackHabits(database), clock }
  mount(packingRoutes(packing, textModel(config.ai, jobs.stopping)), 'events')
  mount(homeRoutes(stores))
  mount(raceReadyRoutes(stores.training, textModel(config.ai, jobs.stopping)))
}

/** Conversations between users, and with the coach. */
function messageCalls({ mount, access, database, config, clock, jobs, ...shared }: Shared) {
  const { stores, mailInvitation } = shared
  const { conversations, messages, eventNotes } = stores
  const team = teamParts(database, clock, { fileLimit: config.documentsMb, mailInvitation })
  const coach = coachDesk({
    database,
    jobs,
    access,
    conversations,
    messages,
    eventNotes,
    stores: {
      ...stores,
      clock,
      tasks: team.tasks,
      calendar: team.calendar,
      invitedTo: team.participants.list,
      teamOf(userId) {
        const own = team.memberships.of(userId)
        return own ? team.members.active(own.teamId) : []
      },
      notesOf: riderNotes(database),
      resultsOf: raceResults(database),
      racesOf: racesOf(database),
      raceSheetsOf: raceSheets(database),
    },
    askModel: textModel(config.ai, jobs.stopping),
  })
  mount(aiCoachRoutes(coach))
  mount(conversationRoutes(conversations))
  mount(messageRoutes(conversations, messages, coach, rateLimit(clock)))
}

/** Grants, and the records that riders share with their mechanics. */
function sharingCalls({ mount, access, database, clock, stores, mailInvitation }: Shared) {
  const { accounts, sessions, events, checklist } = stores
  const shares = sharing(database, clock, { accounts, mailInvitation })
  const shared = sharedRecords(shares, accounts)
  const garage = { ...stores, sharing: shares, shared }
  mount(sharingRoutes(shares))
  mount(mechanicRestockRoutes(stores.restocking, shares))
  mount(sharedGarageListRoutes(garage, clock))
  mount(sharedMotorcycleRoutes(garage), 'motorcycles')
  mount(sharedSetupRoutes(garage), 'setups')
  mount(sharedSessionListRoutes(shared, sessions))
  mount(sharedSessionRoutes(shared, sessions), 'sessions')
  mount(sharedEventListRoutes(shared, events))
  mount(sharedEventRoutes(shared, events), 'events')
  mount(sharedChecklistRoutes({ access, sharing: shares, checklist }))
}

function teamCalls({ mount, access, database, config, clock, stores, mailInvitation }: Shared) {
  const team = teamParts(database, clock, { fileLimit: config.documentsMb, mailInvitation })
  mount(teamRoutes(team))
  mount(memberRoutes(team))
  mount(teamInvitationRoutes(team))
  mount(adminTeamRoutes(adminTeamStore(database, clock, team.members)))
  mount(taskRoutes(team))
  mount(taskNoteRoutes(team.tasks, team.taskNotes))
  mount(attachmentRoutes(team))
  mount(calendarRoutes(team))
  mount(participantRoutes(team))
  mount(calendarNoteRoutes(team.calendar, team.calendarNotes))
  const sprintRaces = sprintRaceStore(database, clock)
  mount(sprintRaceRoutes({ memberships: team.memberships, sprintRaces, access }))
  const races = raceParts(database, clock, { ...team, sessions: stores.sessions, access })
  mount(raceRoutes(races))
  mount(planRoutes(races))
  mount(liveRoutes(races))
  mount(raceWeatherRoutes(races, stores.weather))
}

/** Statistics for administrators. */
function figureCalls({ mount, database, clock }: Shared) {
  mount(adminAnalyticsRoutes(adminAnalyticsStore(database, clock)))
}

export const families = [
  garageCalls,
  trackCalls,
  sessionCalls,
  eventCalls,
  messageCalls,
  sharingCalls,
  teamCalls,
  figureCalls,
]
