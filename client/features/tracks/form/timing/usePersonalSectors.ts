/*
 * Merges the rider's stored sector lines with those still being saved, so that a new line is on
 * the map before the server has answered. Adding and clearing both work from this merged list, and
 * failures of either end in a notice instead of a rejected promise.
 */
import { useMemo } from 'react'
import { type GeoLine, toSector, toSectorLine } from '../../trackGeometry'
import { useFailureNotice } from '../useFailureNotice'
import {
  useDeleteSectorOverride,
  useSaveSectorOverride,
  useSectorOverride,
  useSectorsBeingSaved,
} from './sectorOverrideService'
import { nextOwnNumber } from './sectorNumbers'

/** The rider's own sector lines on a stored track. Each change is saved at once. */
export function usePersonalSectors(trackId = '') {
  const report = useFailureNotice()
  const reading = useSectorOverride(trackId)
  const override = reading.data
  const saving = useSectorsBeingSaved(trackId)
  const save = useSaveSectorOverride(trackId)
  const remove = useDeleteSectorOverride(trackId)

  const lines = useMemo(() => {
    // Official sectors are not the rider's, so they give an empty list here and are reported
    // through isOfficial.
    const stored = override?.source === 'own' ? override.sectors : []
    const sent = saving.flat()
    const isStored = ({ sectorNumber }: { sectorNumber: number }) =>
      stored.some((sector) => sector.sectorNumber === sectorNumber)
    // A stored line wins over a sent one with its number, so none appears twice: stored 1 and 2
    // with 2 and 3 being sent give 1, 2, 3.
    return [...stored, ...sent.filter((sector) => !isStored(sector))].map(toSectorLine)
  }, [override, saving])

  return {
    reading,
    lines,
    isOfficial: override?.source === 'official',
    isClearing: remove.isPending,

    add(line: GeoLine, shown: number) {
      // Counts lines being saved as taken, so two lines drawn quickly get different numbers.
      const taken = lines.map(({ sectorNumber }) => sectorNumber)
      const sectorNumber = nextOwnNumber(shown, taken)
      // Nothing is sent when all numbers are taken.
      if (sectorNumber)
        save
          .mutateAsync([{ ...toSector({ sectorNumber, line }), name: null }])
          .catch(report('Failed to upsert sector override'))
    },

    /** Deletes them one after the other; stops at the first error. */
    clear: () =>
      lines
        .reduce(
          (before, { sectorNumber }) => before.then(() => remove.mutateAsync(sectorNumber)),
          Promise.resolve(),
        )
        .catch(report('Failed to clear sector overrides')),
  }
}
