/*
 * Imports entries of the official list and tracks the progress of each under its circuitKey. An
 * entry goes from idle to loading, then to the status the service returned or to error.
 */
import { useMutation } from '@tanstack/react-query'
import { useState } from 'react'
import { addFor } from '@/client/api/forTeam'
import type { OfficialTrack, OfficialTrackImportStatus } from '@/contract/tracks'
import { trackService } from '../trackService'

export type ImportState = 'idle' | 'loading' | 'error' | OfficialTrackImportStatus

/** Entries of the official list have no id. */
export const circuitKey = ({ Circuit, Location }: OfficialTrack) => `${Circuit}-${Location}`

/** Imports official tracks. Several imports can run at the same time. */
export function useImport(forTeam?: string) {
  const [states, setStates] = useState<Partial<Record<string, ImportState>>>({})
  const { mutateAsync } = useMutation({ mutationFn: trackService.addOfficial })

  async function add(circuit: OfficialTrack) {
    // The update works on the latest map, so imports that finish close together do not overwrite
    // each other's state.
    const mark = (state: ImportState) =>
      setStates((all) => ({ ...all, [circuitKey(circuit)]: state }))
    mark('loading')
    try {
      // With a team, the entry is copied and wrapped by addFor; without one it is sent as it is.
      mark((await mutateAsync(forTeam ? addFor(forTeam, { ...circuit }) : circuit)).status)
    } catch (error) {
      console.error('Error adding track:', error)
      mark('error')
    }
  }

  return {
    stateOf: (circuit: OfficialTrack) => states[circuitKey(circuit)] ?? 'idle',
    // The promise can be dropped because add catches a failed import itself.
    add: (circuit: OfficialTrack) => void add(circuit),
  }
}
