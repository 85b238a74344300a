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

test('on a slow line a list does not deny what was just entered', async () => {
  const save = { mutationFn: async () => 'Brno', meta: { isEntry: true } }
  queryClient.setQueryData(queryKey, [])
  await new MutationObserver(queryClient, save).mutate()
  let answer = (_names: string[]) => {} // of the read that runs
  const read = () => new Promise<string[]>((resolve) => (answer = resolve))
  const page = await openPart(<Names read={read} />)
  expect(page.getByText('None yet').query()).toBeNull()
  answer([])
  await expect.element(page.getByText('None yet')).toBeVisible()

  void new MutationObserver(queryClient, save).mutate()
  await expect.element(page.getByText('None yet')).not.toBeInTheDocument()
  answer(['Brno'])
  await expect.element(page.getByText('Brno')).toBeVisible()

  // on the screen already, it stays there while the next entry is being read
  await new MutationObserver(queryClient, save).mutate()
  expect(page.getByText('Brno').query()).not.toBeNull()
})
