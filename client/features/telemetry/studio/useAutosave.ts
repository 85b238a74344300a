/*
 * Turns the studio state into a record once both videos are loaded, and writes it to local storage
 * after a pause in the changes.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Both, ComparisonRecord } from './comparisonRecord'
import { keptComparisons } from './comparisonRecord'
import type { StudioState, LoadedVideo } from './studioState'

export const isPair = (files: StudioState['files']): files is Both<LoadedVideo> =>
  Boolean(files.a && files.b)

/**
 * A missing sync point is written as null because JSON would drop undefined, and the schema
 * requires the key. The ISO time in savedAt sorts as text, which decides which records are kept.
 */
export const toRecord = (files: Both<LoadedVideo>, state: StudioState): ComparisonRecord => ({
  videoNameA: files.a.name,
  videoNameB: files.b.name,
  videoSizeA: files.a.size,
  videoSizeB: files.b.size,
  nameA: state.names.a,
  nameB: state.names.b,
  syncPoint: state.sync ?? null,
  sectors: state.sectors,
  offA: state.offsets.a,
  offB: state.offsets.b,
  savedAt: new Date().toISOString(),
})

/** Autosave: stores the comparison half a second after the last change (debounced). */
export function useAutosave(state: StudioState) {
  // Reads the state as it is when the timer fires, without making playback or speed a reason to
  // restart it.
  const keep = useEffectEvent(() => {
    if (isPair(state.files)) keptComparisons.keep(state.files, toRecord(state.files, state))
  })
  const { sync, sectors, offsets, names, candidate, isChanged } = state
  useEffect(() => {
    // While an earlier comparison is still on offer nothing is saved, since both share the key of
    // this pair.
    if (!isChanged || candidate || (!sync && sectors.length === 0)) return
    const timer = setTimeout(() => keep(), 500)
    return () => clearTimeout(timer)
  }, [sync, sectors, offsets, names, candidate, isChanged])
}
