/*
 * Builds display strings from a setup; makeAndModel yields undefined when the setup has no
 * motorcycle.
 */
import type { Setup } from '@/contract/setups'

export const makeAndModel = ({ motorcycle }: Pick<Setup, 'motorcycle'>) =>
  motorcycle ? `${motorcycle.bikeMake} ${motorcycle.bikeModel}` : undefined

export const sprockets = ({ sprocketFront, sprocketRear }: Setup) =>
  `${sprocketFront} / ${sprocketRear}`
