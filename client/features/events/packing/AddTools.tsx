/*
 * Offers three ways to fill the checklist of an event. A typed name is added straight through the
 * service, the copy button runs a mutation that reports its result in a snackbar, and the suggest
 * button opens a dialog that does its own loading and adding. The items come in as a prop and are
 * used only to decide on the hint and to tell the dialog what is listed already.
 */
import Add from '@mui/icons-material/Add'
import { Alert, Button, Stack } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { stored } from '@/client/api/stored'
import { useFailureText } from '@/client/ui/loading/failureText'
import type { ChecklistCategory, EventChecklistItem } from '@/contract/events'
import { AddItem } from '../checklist/AddItem'
import { eventChecklistService } from './eventChecklistService'
import { PackingSuggestionsDialog } from './PackingSuggestionsDialog'

type Props = { eventId: string; category: ChecklistCategory; items: EventChecklistItem[] }

/** Adds items to the checklist: typed, copied from the general checklist, or suggested. */
export function AddTools({ eventId, category, items }: Props) {
  const { t } = useTranslation('packing')
  // The dialog is mounted only while this is true, so each opening starts with a fresh selection
  // and the names listed at that moment.
  const [isAsking, setAsking] = useState(false)
  const copying = useCopyOwn(eventId)
  // Files the typed item under the panel's category. Nothing is caught here: if the service
  // refuses, the promise rejects and `AddItem` has to deal with it. The `created` status is
  // returned only after the server has accepted the item.
  async function add({ name }: { name: string }) {
    await eventChecklistService(eventId).add({ name, category })
    return { status: 'created' as const }
  }
  return (
    <>
      <AddItem label={t('events:eventHub.checklist.newItemPlaceholder', 'Add item...')} add={add} />
      <Stack direction="row" sx={row}>
        <Button
          variant="outlined"
          startIcon={<Add />}
          loading={copying.isPending}
          onClick={() => copying.mutate()}
        >
          {t('events:eventHub.checklist.copyFromChecklistButton', 'Copy from Checklist')}
        </Button>
        <Button variant="outlined" startIcon={<Add />} onClick={() => setAsking(true)}>
          {t('aiSuggest', 'AI Suggest')}
        </Button>
      </Stack>
      {items.length === 0 && <Hint />}
      {isAsking && (
        <PackingSuggestionsDialog
          eventId={eventId}
          listed={items.map(({ name }) => name)}
          onClose={() => setAsking(false)}
        />
      )}
    </>
  )
}

/** On small phones the two buttons wrap. */
const row = { flexWrap: 'wrap', gap: 1, mb: 1, '& > *': { flexGrow: { xs: 1, sm: 0 } } }

function useCopyOwn(eventId: string) {
  const { t } = useTranslation('events')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  return useMutation({
    mutationFn: eventChecklistService(eventId).copyOwn,
    // The number comes from the server's reply, so a reply with `created: 3` reads "3 items
    // copied".
    onSuccess: ({ created }) =>
      enqueueSnackbar(t('eventHub.checklist.copied', '{{count}} items copied', { count: created })),
    onError: (error) =>
      enqueueSnackbar(
        textOf(error, t('eventHub.checklist.copyError', 'Failed to copy your checklist')),
        { variant: 'error' },
      ),
  })
}

/**
 * Dismissals are stored in the browser under this key; renaming it would bring the hint back for
 * everyone who closed it.
 */
const hintKey = 'dovezido_ai_pack_hint_dismissed'

function forgetHint() {
  try {
    localStorage.setItem(hintKey, '1')
  } catch {
    // storage is disabled: the hint appears again on the next page load
  }
}

/**
 * Appears only while the checklist is empty and the hint has not been dismissed in this browser.
 */
function Hint() {
  const { t } = useTranslation('packing')
  // The initializer function reads the storage once per mount, not on each render. Any value other
  // than '1' leaves the hint visible.
  const [isDismissed, setDismissed] = useState(() => stored(hintKey) === '1')
  if (isDismissed) return null
  // Both steps are needed: the state hides the hint now, since writing to the storage causes no
  // render, and the stored mark keeps it hidden on later mounts.
  function dismiss() {
    setDismissed(true)
    forgetHint()
  }
  return (
    <Alert severity="info" onClose={dismiss} closeText={t('common:button.close', 'Close')}>
      {t(
        'emptyStateHint',
        'New: try the AI Suggest button above to generate a personalized checklist for this event.',
      )}
    </Alert>
  )
}
