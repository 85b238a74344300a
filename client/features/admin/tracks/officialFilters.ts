/*
 * Pairs each filter key with its menu label and a test that tells which tracks stay in the list.
 */
import { hasStartFinishLine, hasTrackOutline } from '@/client/features/tracks/trackCompleteness'
import type { Track } from '@/contract/tracks'

type Filter = { label: string; keeps: (track: Track) => boolean }

/** Filters for official tracks by missing data, in the order of the menu. */
export const officialFilters = {
  all: { label: 'All Tracks', keeps: () => true },
  complete: {
    label: 'Complete',
    // The counterpart of the three filters below: a track is complete exactly when none of them
    // would keep it. An empty country counts as missing.
    keeps: (track) => hasStartFinishLine(track) && hasTrackOutline(track) && !!track.country,
  },
  missing_sf: { label: 'Missing S/F Line', keeps: (track) => !hasStartFinishLine(track) },
  missing_outline: { label: 'Missing Outline', keeps: (track) => !hasTrackOutline(track) },
  missing_country: { label: 'Missing Country', keeps: (track) => !track.country },
} satisfies Record<string, Filter>

export type OfficialFilter = keyof typeof officialFilters
