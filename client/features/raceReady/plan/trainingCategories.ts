/*
 * Gives each training category the base colour for the chips of its exercises.
 */
import type { TrainingCategory } from '@/contract/raceReady'

export const categoryColours: Record<TrainingCategory, string> = {
  strength: '#ef4444',
  cardio: '#3b82f6',
  mobility: '#8b5cf6',
  hiit: '#f59e0b',
  sport_specific: '#10b981',
  mental: '#6366f1',
  recovery: '#14b8a6',
}
