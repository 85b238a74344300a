/*
 * Keeps the points whose age is at most the span's number of days.
 */
import type { LapProgressionPoint } from '@/contract/analytics'
import type { Span } from './frequencyBars'

const dayMs = 86_400_000
const days = { '6months': 180, '1year': 365, all: Infinity }

/**
 * The limit itself is included, and the order is kept.
 */
export const recentPoints = (points: LapProgressionPoint[], span: Span, now = new Date()) =>
  points.filter(({ date }) => now.getTime() - Date.parse(date) <= days[span] * dayMs)
