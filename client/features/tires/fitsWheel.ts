import type { Tire } from '@/contract/tires'

export type Wheel = 'Front' | 'Rear'

/** Whether a tire can be used on this wheel; without a stated orientation it fits both. */
export const fitsWheel =
  (wheel: Wheel) =>
  ({ status, orientation }: Pick<Tire, 'status' | 'orientation'>) =>
    status !== 'Retired' && (!orientation || orientation === 'Universal' || orientation === wheel)
