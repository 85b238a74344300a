import type { Tire } from '@/contract/tires'

export type Wheel = 'Front' | 'Rear'

/** What can be ridden on this wheel; a tire that says nothing of it may go on either. */
export const fitsWheel =
  (wheel: Wheel) =>
  ({ status, orientation }: Pick<Tire, 'status' | 'orientation'>) =>
    status !== 'Retired' && (!orientation || orientation === 'Universal' || orientation === wheel)
