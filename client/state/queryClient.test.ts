import { expect, test } from 'vitest'
import { Refused } from '@/client/api/call'
import { queryClient } from './queryClient'

test.each([
  ['a lost line leaves', new Error('Network Error'), 'success'],
  ['a refusal takes back', new Refused('Not found', { status: 404, data: {} }), 'error'],
])('%s what was read before', async (_case, error, status) => {
  const queryKey = ['setup', status]
  queryClient.setQueryData(queryKey, 'Brno hot')
  const queryFn = () => Promise.reject(error)
  const again = queryClient.fetchQuery({ queryKey, queryFn, staleTime: -1, retry: false })
  await expect(again).rejects.toBe(error)
  expect(queryClient.getQueryState(queryKey)).toMatchObject({ status, data: 'Brno hot' })
})
