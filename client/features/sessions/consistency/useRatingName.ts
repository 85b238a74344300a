/*
 * Gives a consistency rating its translated name and its palette colour, both looked up by the
 * same four keys.
 */
import { useTranslation } from 'react-i18next'
import type { ConsistencyRating } from '@/contract/consistency'

/**
 * Callers append `.main`, as in `success.main`, so each value has to be a palette name.
 */
export const ratingColours = {
  excellent: 'success',
  good: 'info',
  average: 'warning',
  poor: 'error',
} as const

export function useRatingName() {
  const { t } = useTranslation('analytics')
  const names = {
    excellent: t('consistency.rating.excellent', 'Excellent'),
    good: t('consistency.rating.good', 'Good'),
    average: t('consistency.rating.average', 'Average'),
    poor: t('consistency.rating.poor', 'Needs Work'),
  }
  return (rating: ConsistencyRating) => names[rating]
}
