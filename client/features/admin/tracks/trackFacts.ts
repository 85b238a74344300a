import type { Track } from '@/contract/tracks'

/** As the riders' circuit list has it, to the nearest ten metres. */
export const lengthText = ({ length }: Pick<Track, 'length'>) =>
  length ? `${(length / 1000).toFixed(2)} km` : undefined
