/*
 * Checks when `Loaded` hides cached data after a write. The test holds back each reply by hand, so
 * it can look at the screen while a request is still running.
 */
import { MutationObserver, useQuery } from '@tanstack/react-query'
import { expect, test } from 'vitest'
import { queryClient } from '@/client/state/queryClient'
import { openPart } from '@/test/openPart'
import { Loaded } from './Loaded'

const queryKey = ['names']

function Names({ read }: { read: () => Promise<string[]> }) {
  const reads = useQuery({ queryKey, queryFn: read })
  return (
    <Loaded reads={reads} empty="None yet">
      {(names) => names.join()}
    </Loaded>
  )
}

test('on a slow connection, a list from before the last write is not shown', async () => {
  const save = { mutationFn: async () => 'Brno', meta: { isEntry: true } }
  // The empty list is cached before the write, so it is outdated when the component mounts.
  queryClient.setQueryData(queryKey, [])
  await new MutationObserver(queryClient, save).mutate()
  // Each call of `read` replaces this, so it answers the latest request only.
  let reply = (_names: string[]) => {} // resolves the running request
  const read = () => new Promise<string[]>((resolve) => (reply = resolve))
  const page = await openPart(<Names read={read} />)
  expect(page.getByText('None yet').query()).toBeNull()
  reply([])
  await expect.element(page.getByText('None yet')).toBeVisible()

  // Not awaited, because the empty text has to vanish while the list is loading again.
  void new MutationObserver(queryClient, save).mutate()
  await expect.element(page.getByText('None yet')).not.toBeInTheDocument()
  reply(['Brno'])
  await expect.element(page.getByText('Brno')).toBeVisible()

  // visible data stay visible while they are loaded again after the next write
  await new MutationObserver(queryClient, save).mutate()
  expect(page.getByText('Brno').query()).not.toBeNull()
})
