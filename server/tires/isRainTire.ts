import type { Tire } from '@/contract/tires'

/** Makers call tires for the rain by either name. */
export const isRainTire = ({ type }: Pick<Tire, 'type'>) => type === 'Rain' || type === 'Wet'
