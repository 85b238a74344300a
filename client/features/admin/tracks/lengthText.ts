import type { Track } from '@/contract/tracks'

/** In kilometres with two decimals, like in the circuit list of the riders. */
export const lengthText = ({ length }: Pick<Track, 'length'>) =>
  length ? `${(length / 1000).toFixed(2)} km` : undefined
