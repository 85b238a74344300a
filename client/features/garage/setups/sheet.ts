import type { Setup } from '@/contract/setups'
import type { Shared } from '@/contract/sharing'

/** A setup of one's own, or of a rider who shares it. */
export type Sheet = Setup & Partial<Shared<object>>

export const makeAndModel = ({ motorcycle }: Pick<Setup, 'motorcycle'>) =>
  motorcycle ? `${motorcycle.bikeMake} ${motorcycle.bikeModel}` : undefined

export const sprockets = ({ sprocketFront, sprocketRear }: Setup) =>
  `${sprocketFront} / ${sprocketRear}`
