import type { Session } from '@/contract/sessions'
import { ComparisonTable } from './ComparisonTable'
import { SessionPicker } from './SessionPicker'

type Props = { sessions: Session[]; picked: string[]; onPick: (ids: string[]) => void }

/** The session picker, and a table of the selected sessions in the order of the list. */
export function ComparisonPanel({ sessions, picked, onPick }: Props) {
  const compared = sessions.filter(({ id }) => picked.includes(id))
  return (
    <>
      <SessionPicker {...{ sessions, picked, onPick }} />
      {compared.length > 0 && <ComparisonTable sessions={compared} />}
    </>
  )
}
