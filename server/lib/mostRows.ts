/**
 * Of how many records one list consists at most, by their table, with the column that says whose list it is.
 * Nobody gets there by riding; without an end one person could keep the server busy for all others.
 */
export const mostRows: Record<string, [column: string, most: number] | undefined> = {
  motorcycle: ['ownerId', 200],
  setup: ['ownerId', 5000],
  tire: ['ownerId', 5000],
  sparePart: ['ownerId', 5000],
  maintenanceRecord: ['ownerId', 10_000],
  sparePartUsage: ['ownerId', 10_000],
  track: ['ownerId', 1000],
  session: ['ownerId', 20_000],
  telemetrySession: ['ownerId', 10_000],
  document: ['ownerId', 1000],
  event: ['ownerId', 2000],
  eventNote: ['eventId', 200],
  eventChecklistItem: ['eventId', 500],
  checklistItem: ['ownerId', 500],
  task: ['teamId', 20_000],
  taskNote: ['taskId', 500],
  calendarEvent: ['teamId', 5000],
  calendarNote: ['eventId', 200],
  sprintRace: ['teamId', 1000],
  sprintRider: ['raceId', 100],
  enduranceRace: ['teamId', 1000],
  enduranceRider: ['raceId', 100],
  stintPlan: ['raceId', 100],
}
