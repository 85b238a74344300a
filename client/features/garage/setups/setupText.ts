/*
 * Turns parts of a setup into display text; sprockets 15 and 46 become "15 / 46".
 */
import type { Setup } from '@/contract/setups'
import { motorcycleName } from '../motorcycleName'

export const motorcycleOf = ({ motorcycle }: Pick<Setup, 'motorcycle'>) =>
  motorcycle ? motorcycleName(motorcycle) : undefined

export const sprockets = ({ sprocketFront, sprocketRear }: Setup) =>
  `${sprocketFront} / ${sprocketRear}`
