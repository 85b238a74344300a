import type { EventQuestion } from '@/contract/aiCoach'
import type { EquipmentSet, EventPhase } from '@/contract/events'

type Prompt = {
  template: EventQuestion
  /** Translation key below `eventHub.aiCoach`. */
  key: string
  /** Whether the question is about the rider's last session at the track. */
  usesSession?: true
}

/** Suggested questions for each phase of an event. */
export const prompts: Record<EventPhase, Prompt[]> = {
  preparation: [
    { template: 'prepare_event', key: 'whatToFocus' },
    { template: 'event_setup', key: 'setupForConditions' },
    { template: 'event_tires_ready', key: 'tireCheck' },
  ],
  active: [
    { template: 'analyze_last_session', key: 'analyzeLastSession', usesSession: true },
    { template: 'what_to_adjust', key: 'whatToAdjust', usesSession: true },
    { template: 'compare_to_best', key: 'compareToBest', usesSession: true },
  ],
  completed: [
    { template: 'generate_debrief', key: 'generateDebrief' },
    { template: 'key_learnings', key: 'keyLearnings' },
    { template: 'focus_next', key: 'nextTimeFocus' },
  ],
}

/** After the event, the planned equipment is irrelevant. */
export const needsEquipment = (phase: EventPhase) => phase !== 'completed'

export const isEquipped = (set: EquipmentSet | null | undefined) =>
  !!set?.motorcycleId && !!(set.frontTireId || set.rearTireId)
