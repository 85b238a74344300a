import { useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { messageKeys } from '../messageKeys'

/** What somebody typed and has not sent: it waits while he looks elsewhere, and ends with the session. */
export function useUnsent(conversationId: string) {
  const cache = useQueryClient()
  const key = messageKeys.unsent(conversationId)
  const [text, setText] = useState(() => cache.getQueryData<string>(key) ?? '')
  const change = (next: string) => {
    setText(next)
    cache.setQueryData(key, next)
  }
  return [text, change] as const
}
