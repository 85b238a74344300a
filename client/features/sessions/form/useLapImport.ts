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

/** The laps in the form, and the timing file that they may come from. */
export function useLapImport({ form, onSaved, onFault }: Options) {
  const laps = useWatch({ control: form.control, name: 'laps' })

  const setLaps = (next: LapDraft[]) =>
    form.setValue(
      'laps',
      next.map((lap) => ({ id: newId(), ...lap })),
    )

  /** A file takes the place of what was typed. */
  function takeLaps(next: LapDraft[]) {
    setLaps(next)
    form.setValue('timedLaps', '')
    form.setValue('bestLap', '')
    form.clearErrors(['timedLaps', 'bestLap'])
  }

  /** Laps that are stored stay until others have been read: a wrong file must not cost them. */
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
