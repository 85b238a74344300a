import { useWatch } from 'react-hook-form'
import { newId } from '@/client/api/newId'
import type { LapDraft } from '@/contract/sessions'
import { useSeveralSessions } from './useSeveralSessions'
import type { SessionForm } from './useSessionForm'
import { useTimingFile } from './useTimingFile'

type Options = {
  form: SessionForm
  onSaved: () => void
  onFault?: () => void
}

/** Manages the laps in the form, and their import from a timing file. */
export function useLapImport({ form, onSaved, onFault }: Options) {
  const laps = useWatch({ control: form.control, name: 'laps' })

  const setLaps = (next: LapDraft[]) =>
    form.setValue(
      'laps',
      next.map((lap) => ({ id: newId(), ...lap })),
    )

  /** Laps from a file replace typed ones. */
  function takeLaps(next: LapDraft[]) {
    setLaps(next)
    form.setValue('timedLaps', '')
    form.setValue('bestLap', '')
    form.clearErrors(['timedLaps', 'bestLap'])
  }

  /**
   * Stored laps are replaced only after the new file was parsed: a wrong file must not delete them.
   */
  function clear() {
    if (form.isNew) form.setValue('laps', [])
  }

  const file = useTimingFile({
    onStart: clear,
    onSession: (session) => takeLaps(session.laps),
  })
  const several = useSeveralSessions({ form, file, onSaved, onFault })
  return { laps, setLaps, file, several }
}

export type LapImport = ReturnType<typeof useLapImport>
