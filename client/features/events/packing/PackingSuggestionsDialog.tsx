/*
 * Fetches packing suggestions for an event, lets the user deselect some and adds the rest to the
 * checklist in one request. The body shows the groups, the waiting state or a failure, depending
 * on the query. The selection is kept as the list of names left out, and the groups read and
 * change it through `isChosen` and `choose`. The dialog closes itself after a successful add, and
 * stays open with its selection when adding fails.
 */
import { Alert, Button, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { checklistCategories } from '@/contract/events'
import type { PackingSuggestion } from '@/contract/packing'
import { eventChecklistService } from './eventChecklistService'
import { isOverloaded, usePackingSuggestions } from './packingService'
import { SuggestionGroup } from './SuggestionGroup'
import { Waiting } from './Waiting'

type Props = {
  eventId: string
  /** Names that are on the checklist when the dialog opens. */
  listed: string[]
  onClose: () => void
}

/** Suggested items to add to the checklist; all are selected at first. */
export function PackingSuggestionsDialog({ eventId, listed, onClose }: Props) {
  const { t } = useTranslation('packing')
  const { data, error, isFetching, refetch } = usePackingSuggestions(eventId)
  // Built once, when the dialog opens, so suggestions do not vanish from view if the checklist
  // changes meanwhile. Names are compared in lower case: "Helmet" on the list hides a suggested
  // "helmet".
  const [known] = useState(() => new Set(listed.map((name) => name.toLowerCase())))
  // Holds exclusions, so suggestions that arrive later start out selected without any further
  // step. Names serve as identity: two suggestions with the same name are selected and deselected
  // together.
  const [leftOut, setLeftOut] = useState<string[]>([])
  const { add, isAdding } = useAddAll(eventId, onClose)

  // Only a deselection counts as a change worth keeping; a dialog with everything still selected
  // has none.
  const leave = useUnsavedChanges(leftOut.length > 0, isAdding)

  // Empty until the data arrives, which also keeps the add button disabled during loading.
  const suggestions = data?.suggestions.filter(({ name }) => !known.has(name.toLowerCase())) ?? []
  const isChosen = ({ name }: PackingSuggestion) => !leftOut.includes(name)
  const chosen = suggestions.filter(isChosen)
  // Takes the given names out of the exclusions first and puts them back only when they are
  // unwanted, so no name is listed twice. With "Gloves" left out, deselecting Gloves and Tape
  // gives exactly those two; selecting both again gives an empty list.
  function choose(some: PackingSuggestion[], isWanted: boolean) {
    const names = some.map(({ name }) => name)
    const others = leftOut.filter((name) => !names.includes(name))
    setLeftOut(isWanted ? others : [...others, ...names])
  }

  // Data is tested before `isFetching`, so suggestions already loaded stay visible during a
  // refetch. Without data, a retry sets `isFetching` again and brings back the waiting state.
  // Items of a computed list are added with `isAiGenerated` false, since no AI proposed them.
  return (
    <ResponsiveDialog
      open
      title={t('modalTitle', 'AI Checklist Suggestions')}
      onClose={() => leave(onClose)}
      actions={
        <>
          <Button variant="outlined" disabled={isAdding} onClick={onClose}>
            {t('common:cancel', 'Cancel')}
          </Button>
          <Button
            variant="contained"
            loading={isAdding}
            disabled={chosen.length === 0}
            onClick={() =>
              add(
                chosen.map(({ name, category }) => ({
                  name,
                  category,
                  isAiGenerated: !data?.isComputed,
                })),
              )
            }
          >
            {`${t('addSelected', 'Add to checklist')} (${chosen.length})`}
          </Button>
        </>
      }
    >
      {data ? (
        <>
          {data.isComputed && (
            <Typography color="textSecondary" sx={{ mb: 1 }}>
              {t('computed', 'Worked out from your own records and the weather, without AI.')}
            </Typography>
          )}
          <Groups {...{ suggestions, isChosen, choose }} />
        </>
      ) : isFetching ? (
        <Waiting />
      ) : (
        <Failure error={error} onRetry={refetch} />
      )}
    </ResponsiveDialog>
  )
}

type GroupsProps = {
  suggestions: PackingSuggestion[]
  isChosen: (suggestion: PackingSuggestion) => boolean
  choose: (suggestions: PackingSuggestion[], isChosen: boolean) => void
}

/**
 * Passes `isChosen` and `choose` on untouched through `choice`. The order of `checklistCategories`
 * decides the order of the groups.
 */
function Groups({ suggestions, ...choice }: GroupsProps) {
  const { t } = useTranslation('packing')
  // Also reached when there were suggestions but all of them are on the checklist already.
  if (suggestions.length === 0)
    return <Alert severity="info">{t('noSuggestions', 'No suggestions available.')}</Alert>
  return checklistCategories.map((category) => {
    const some = suggestions.filter((suggestion) => suggestion.category === category)
    if (some.length === 0) return null
    return (
      <SuggestionGroup
        key={category}
        title={t(`category.${category}`)}
        suggestions={some}
        {...choice}
      />
    )
  })
}

/**
 * An overloaded model is shown as a warning that invites another try, any other failure as an
 * error. The query does not retry by itself, so the first failure ends up here.
 */
function Failure({ error, onRetry }: { error: unknown; onRetry: () => unknown }) {
  const { t } = useTranslation('packing')
  const textOf = useFailureText()
  if (!isOverloaded(error))
    return (
      <ErrorAlert
        error={textOf(error, t('errorGeneric', "Couldn't generate suggestions right now."))}
        onRetry={onRetry}
      />
    )
  return (
    <Alert
      severity="warning"
      action={
        <Button color="warning" onClick={() => void onRetry()}>
          {t('retry', 'Retry')}
        </Button>
      }
    >
      {t('aiTimeout', 'The AI is overloaded for this event. Please try again in a moment.')}
    </Alert>
  )
}

/**
 * Derived from the service, so a change to what `addAll` accepts shows up here as a type error.
 */
type Items = Parameters<ReturnType<typeof eventChecklistService>['addAll']>[0]['items']

/**
 * Sends the chosen items together and calls `onAdded` only on success.
 */
function useAddAll(eventId: string, onAdded: () => void) {
  const { t } = useTranslation('packing')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const { mutate, isPending } = useMutation({
    mutationFn: (items: Items) => eventChecklistService(eventId).addAll({ items }),
    // `count` is what the server says it created, not the number of items sent. A reply without a
    // number makes the service throw and ends in `onError`.
    onSuccess(count) {
      const text = t('addSuccess', '{{count}} items added to your event checklist', { count })
      enqueueSnackbar(text, { variant: 'success' })
      onAdded()
    },
    onError: (error) =>
      enqueueSnackbar(
        textOf(error, t('common:message.genericError', 'Something went wrong. Please try again.')),
        {
          variant: 'error',
        },
      ),
  })
  return { add: mutate, isAdding: isPending }
}
