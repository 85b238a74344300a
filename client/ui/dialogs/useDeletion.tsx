import { type Query, type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from './ConfirmationDialog'
import { useOnce } from '../forms/useOnce'
import { useFailureText } from '../loading/failure'

type Options<Item> = {
  remove: (id: string) => Promise<unknown>
  /** The question; the name of what would go stands over it. */
  title: string
  message: (item: Item) => ReactNode
  nameOf?: (item: Item) => string
  confirm?: string
  /** It can be brought back: the button is not red. */
  isArchive?: boolean
  /** It leaves the lists before the server has answered, and comes back if that refuses. */
  isAtOnce?: boolean
  /** "Tire deleted", "Failed to delete tire". */
  deleted: string
  failed: string
  onDeleted?: (item: Item) => void
}

/**
 * On a slow line it would stand in the lists for seconds after it is gone. Gives back what puts the
 * lists as they were.
 */
async function dropFromLists(cache: QueryClient, id: string) {
  const isIt = (item: unknown) =>
    typeof item === 'object' && item !== null && 'id' in item && item.id === id
  const lists = {
    predicate: ({ state }: Query) => Array.isArray(state.data) && state.data.some(isIt),
  }
  await cache.cancelQueries(lists) // a late answer would bring it back
  const before = cache.getQueriesData<unknown[]>(lists)
  for (const [key, items] of before)
    cache.setQueryData(
      key,
      items?.filter((item) => !isIt(item)),
    )
  return () => {
    for (const [queryKey, items] of before) {
      cache.setQueryData(queryKey, items)
      void cache.invalidateQueries({ queryKey })
    }
  }
}

/** Deleting, the same everywhere: question, deletion, notice. `question` goes anywhere on the screen. */
export function useDeletion<Item extends { id: string }>({ remove, ...texts }: Options<Item>) {
  const { t } = useTranslation('common')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const [asked, setAsked] = useState<Item>()
  const once = useOnce()
  const cache = useQueryClient()
  const { mutateAsync, isPending, error, reset } = useMutation({
    async mutationFn(id: string) {
      const putBack = texts.isAtOnce && (await dropFromLists(cache, id))
      try {
        await remove(id)
      } catch (failure) {
        if (putBack) putBack()
        throw failure
      }
      if (!texts.isArchive && !putBack) await dropFromLists(cache, id)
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
      // the question stays, and says why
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
