import { type Query, type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from './ConfirmationDialog'
import { useSingleFlight } from '../forms/useSingleFlight'
import { useFailureText } from '../loading/failureText'

type Options<Item> = {
  remove: (id: string) => Promise<unknown>
  title: string
  message: (item: Item) => ReactNode
  /** The record's name, shown above the message. */
  nameOf?: (item: Item) => string
  confirm?: string
  /** Archived records can be restored, so the button is not red. */
  isArchive?: boolean
  /**
   * Optimistic update: the record disappears from the lists before the server replies, and returns if
   * the request fails.
   */
  isOptimistic?: boolean
  /** "Tire deleted", "Failed to delete tire". */
  deleted: string
  failed: string
  onDeleted?: (item: Item) => void
}

/**
 * Removes a record from all cached lists, since loading them again takes seconds on a slow connection.
 * Returns a function that restores the lists.
 */
async function dropFromLists(cache: QueryClient, id: string) {
  const isItem = (item: unknown) =>
    typeof item === 'object' && item !== null && 'id' in item && item.id === id
  const lists = {
    predicate: ({ state }: Query) => Array.isArray(state.data) && state.data.some(isItem),
  }
  await cache.cancelQueries(lists) // their replies would still contain the record
  const before = cache.getQueriesData<unknown[]>(lists)
  for (const [key, items] of before)
    cache.setQueryData(
      key,
      items?.filter((item) => !isItem(item)),
    )
  return () => {
    for (const [queryKey, items] of before) {
      cache.setQueryData(queryKey, items)
      void cache.invalidateQueries({ queryKey })
    }
  }
}

/** Deletes a record after a confirmation, and shows a notice. Render `question`, the dialog, anywhere. */
export function useDeletion<Item extends { id: string }>({ remove, ...texts }: Options<Item>) {
  const { t } = useTranslation('common')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [asked, setAsked] = useState<Item>()
  const once = useSingleFlight()
  const cache = useQueryClient()
  const { mutateAsync, isPending, error, reset } = useMutation({
    async mutationFn(id: string) {
      const restoreLists = texts.isOptimistic && (await dropFromLists(cache, id))
      try {
        await remove(id)
      } catch (failure) {
        if (restoreLists) restoreLists()
        throw failure
      }
      if (!texts.isArchive && !restoreLists) await dropFromLists(cache, id)
    },
    meta: { isDeletion: !texts.isArchive },
  })

  async function confirm(item: Item) {
    try {
      await mutateAsync(item.id)
      enqueueSnackbar(texts.deleted, { variant: 'success' })
      setAsked(undefined)
      texts.onDeleted?.(item)
    } catch {
      // the dialog stays open and shows the error
    }
  }

  const question = asked && (
    <ConfirmationDialog
      open
      title={texts.title}
      message={
        <>
          {texts.nameOf && <strong style={{ display: 'block' }}>{texts.nameOf(asked)}</strong>}
          {texts.message(asked)}
        </>
      }
      confirmText={texts.confirm ?? t('button.delete', 'Delete')}
      isDestructive={!texts.isArchive}
      isLoading={isPending}
      error={error && textOf(error, texts.failed)}
      onConfirm={() => void once(() => confirm(asked))}
      onClose={() => setAsked(undefined)}
    />
  )
  const ask = (item: Item) => {
    reset()
    setAsked(item)
  }
  return { ask, question }
}
