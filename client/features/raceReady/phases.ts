import type { TrainingPhaseName } from '@/contract/raceReady'

/** Icon and colour of each phase. */
export const phases: Record<TrainingPhaseName, { icon: string; colour: string }> = {
  base: { icon: '🏗️', colour: '#059669' },
  build: { icon: '📈', colour: '#2563eb' },
  taper: { icon: '⚡', colour: '#d97706' },
  race_week: { icon: '🏁', colour: '#dc2626' },
  recovery: { icon: '🧘', colour: '#7c3aed' },
}

/** Darkens a colour, for sufficient contrast of small text. */
export const inkOf = (colour: string) => `color-mix(in srgb, ${colour} 72%, #081026)`
export const tintOf = (colour: string, percent = 8) =>
  `color-mix(in srgb, ${colour} ${percent}%, transparent)`
