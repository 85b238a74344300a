/*
 * Offers two actions on the whole list, which differ only in their request and texts and share one
 * button component. A press opens a question, confirming it starts the request, and the count in
 * the reply becomes the notice. Each button has its own dialog and request state, so one action
 * does not disable the other.
 */
import { Button } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import { useFailureText } from '@/client/ui/loading/failureText'
import { checklistService } from '../checklistService'

/** Actions for the whole checklist: remove duplicates and untick all items. */
export function ListActions() {
  const { t } = useTranslation('checklists')
  return (
    <>
      <ListAction
        run={checklistService.cleanup}
        text={t('buttonCleanup', 'Cleanup Duplicates')}
        running={t('buttonCleaning', 'Cleaning...')}
        question={t(
          'cleanupConfirm',
          'Are you sure you want to remove duplicate items (case-insensitive)? This cannot be undone.',
        )}
        done={(count) =>
          count > 0
            ? t('cleanupSuccess', 'Removed {{count}} duplicate items.', { count })
            : t('cleanupSuccessNone', 'No duplicates found.')
        }
        failed={t('cleanupErrorPrefix', 'Failed to cleanup duplicates: ')}
      />
      <ListAction
        run={checklistService.reset}
        text={t('buttonReset', 'Reset Checks')}
        running={t('buttonResetting', 'Resetting...')}
        question={t('resetConfirm', 'Are you sure you want to reset all items to unchecked?')}
        done={(count) => t('resetSuccess', 'Reset {{count}} items.', { count })}
        failed={t('resetErrorPrefix', 'Failed to reset checklist: ')}
      />
    </>
  )
}

type Props = Record<'text' | 'running' | 'question' | 'failed', string> & {
  run: () => Promise<{ count: number }>
  /**
   * Turns the count from the reply into the notice, so that an action can word zero differently:
   * cleanup says "No duplicates found." for 0 and "Removed 3 duplicate items." for 3.
   */
  done: (count: number) => string
}

function ListAction({ text, running, question, run, done, failed }: Props) {
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // Separate from isPending: the dialog is open before the request and closed while it runs.
  const [isAsking, setAsking] = useState(false)
  const { mutate, isPending } = useMutation({
    mutationFn: run,
    onSuccess: ({ count }) => enqueueSnackbar(done(count), { variant: 'success' }),
    onError: (error) => enqueueSnackbar(textOf(error, failed), { variant: 'error' }),
  })
  // While the request runs, the button is disabled and shows the running text, so the action
  // cannot be started twice. Its normal text is also the title and the confirm button of the
  // dialog.
  return (
    <>
      <Button variant="outlined" disabled={isPending} onClick={() => setAsking(true)}>
        {isPending ? running : text}
      </Button>
      {isAsking && (
        <ConfirmationDialog
          open
          title={text}
          message={question}
          confirmText={text}
          isDestructive
          onClose={() => setAsking(false)}
          onConfirm={() => {
            // Closing first leaves the button visible with its running text, and a failure appears
            // as a notice instead of inside the dialog.
            setAsking(false)
            mutate()
          }}
        />
      )}
    </>
  )
}
