/*
 * Checks what the shared query client does to its cache after a mutation. The mutations run on
 * bare observers without options for the cache, so the effect has to come from the client itself.
 */
import { MutationObserver } from '@tanstack/react-query'
import { expect, test } from 'vitest'
import { queryClient } from './queryClient'

test('after a write all that was read is stale, but for reference data', async () => {
  queryClient.setQueryData(['tracks'], ['Brno'])
  queryClient.setQueryData(['specs'], ['R6'])
  await new MutationObserver(queryClient, { mutationFn: async () => 'saved' }).mutate()
  const isStale = (key: string) => queryClient.getQueryState([key])?.isInvalidated
  expect([isStale('tracks'), isStale('specs')]).toEqual([true, true])
  const readAgain = () => Promise.resolve(['R1'])
  const specs = { queryKey: ['specs'], queryFn: readAgain, staleTime: 'static' as const }
  // The entry is invalidated, yet a static stale time prevents the read: the result is R6 from the
  // cache, not R1.
  expect(await queryClient.fetchQuery(specs)).toEqual(['R6'])
})

test('a deleted record is not asked for again by the screen that shows it', async () => {
  queryClient.setQueryData(['tires', 'detail', 'r1'], 'R1')
  queryClient.setQueryData(['tires', 'list'], ['R1'])
  const deletion = { mutationFn: async (_id: string) => {}, meta: { isDeletion: true } }
  // The id given to the mutation is also the last part of the detail key, whose entry must stay
  // valid while the list becomes stale.
  await new MutationObserver(queryClient, deletion).mutate('r1')
  const isStale = (...key: string[]) => queryClient.getQueryState(key)?.isInvalidated
  expect([isStale('tires', 'detail', 'r1'), isStale('tires', 'list')]).toEqual([false, true])
})
