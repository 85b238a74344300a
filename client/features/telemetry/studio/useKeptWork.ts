/*
 * Builds a record from the desk and hands it to the store when sync point, sectors, offsets or
 * names have rested for 500 ms.
 */
import { useEffect, useEffectEvent } from 'react'
import type { Both, ComparisonRecord } from './comparison'
import { keptComparisons } from './comparison'
import type { Desk, LoadedVideo } from './desk'

/**
 * Narrows the type as well, so that callers can read both files without checking each side again.
 */
export const isPair = (files: Desk['files']): files is Both<LoadedVideo> =>
  Boolean(files.a && files.b)

export const toRecord = (files: Both<LoadedVideo>, desk: Desk): ComparisonRecord => ({
  videoNameA: files.a.name,
  videoNameB: files.b.name,
  videoSizeA: files.a.size,
  videoSizeB: files.b.size,
  nameA: desk.names.a,
  nameB: desk.names.b,
  syncPoint: desk.sync ?? null,
  sectors: desk.sectors,
  offA: desk.offsets.a,
  offB: desk.offsets.b,
  savedAt: new Date().toISOString(),
})

/** Keeps on the device what is done on the desk, half a second after the hand rests. */
export function useKeptWork(desk: Desk) {
  // An effect event sees the latest desk, so it needs no place in the dependencies below.
  const keep = useEffectEvent(() => {
    if (isPair(desk.files)) keptComparisons.keep(desk.files, toRecord(desk.files, desk))
  })
  const { sync, sectors, offsets, names, candidate, isChanged } = desk
  useEffect(() => {
    // Names or offsets alone are not stored; there must be a sync point or at least one sector. An
    // open candidate holds saving back until it is restored or dismissed.
    if (!isChanged || candidate || (!sync && sectors.length === 0)) return
    const timer = setTimeout(() => keep(), 500)
    // Each further change cancels the pending write, so a quick series of changes ends in a single
    // one.
    return () => clearTimeout(timer)
  }, [sync, sectors, offsets, names, candidate, isChanged])
}
