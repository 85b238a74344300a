/*
 * Opens one form for two purposes, depending on whether an existing session is given. For an edit,
 * Stored loads the record by its id and passes it to the form function; for a new session that
 * function is called at once without a record. Either way PreparedForm supplies the remaining
 * props of SessionForm.
 */
import { useTranslation } from 'react-i18next'
import { Loaded } from '@/client/ui/loading/Loaded'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { SessionRecord } from '@/contract/sessions'
import { PreparedForm } from './form/PreparedForm'
import { SessionForm } from './form/SessionForm'
import { useSession } from './sessionService'

type Props = {
  open: boolean
  onClose: () => void
  /** The session to edit; null for a new one. */
  existingSession?: { id: string } | null
  onSubmitSuccess?: () => void
}

/** The session form in a dialog. It loads the session itself each time it opens. */
export function SessionFormGlass({ open, onClose, existingSession, onSubmitSuccess }: Props) {
  const { t } = useTranslation('sessions')
  // Saving informs the caller first and then closes the dialog, whereas cancelling just closes it.
  function leave() {
    onSubmitSuccess?.()
    onClose()
  }
  const form = (session?: SessionRecord) => (
    <PreparedForm session={session}>
      {(prepared) => (
        <SessionForm {...prepared} session={session} onSaved={leave} onCancel={onClose} />
      )}
    </PreparedForm>
  )
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={
        existingSession
          ? t('list.tooltip.edit', 'Edit Session')
          : t('list.button.add', 'Add New Session')
      }
    >
      {existingSession ? <Stored id={existingSession.id}>{form}</Stored> : form()}
    </ResponsiveDialog>
  )
}

type StoredProps = { id: string; children: (session: SessionRecord) => React.ReactNode }

/**
 * A component of its own because hooks cannot be called conditionally: useSession runs here for an
 * edit and not at all for a new session.
 */
const Stored = ({ id, children }: StoredProps) => (
  <Loaded reads={useSession(id)} isFresh>
    {children}
  </Loaded>
)
