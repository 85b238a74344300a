import { useCallback, useContext, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from './ConfirmationDialog'
import { type Unsaved, UnsavedContext } from '../forms/unsaved'

/**
 * Asks before something that would close a form over what was entered in it. `tell` is the value of the
 * `UnsavedContext` around the form; `question` goes anywhere on the screen.
 */
export function useLeaving() {
  const { t } = useTranslation('common')
  const unsaved = useRef<Unsaved>('nothing')
  const [goal, setGoal] = useState<{ go: () => void }>()
  const tellAround = useContext(UnsavedContext)
  const tell = useCallback(
    (now: Unsaved) => {
      unsaved.current = now
      tellAround(now) // who leaves the screen leaves the dialog on it, too
    },
    [tellAround],
  )
  function leave(go: () => void) {
    if (unsaved.current === 'being sent') return
    if (unsaved.current === 'changes') setGoal({ go })
    else go()
  }
  const question = (
    <ConfirmationDialog
      open={!!goal}
      title={t('discard.title', 'Discard changes?')}
      message={t('discard.message', 'What you entered here has not been saved.')}
      confirmText={t('discard.confirm', 'Discard')}
      isDestructive
      onConfirm={() => {
        setGoal(undefined)
        unsaved.current = 'nothing'
        goal?.go()
      }}
      onClose={() => setGoal(undefined)}
    />
  )
  return { tell, leave, question, hasChanges: () => unsaved.current === 'changes' }
}
