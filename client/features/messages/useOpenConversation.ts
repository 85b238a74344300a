import { useEffect } from 'react'
import { useLocation, useNavigate, useSearchParams } from 'react-router'
import { useIsNarrow } from '@/client/ui/theme/breakpoints'

const kept = (state: unknown) =>
  typeof state === 'object' && state && 'openId' in state && typeof state.openId === 'string'
    ? state.openId
    : undefined

/**
 * The open conversation is part of the browser history, so that "back" returns to the list. A link
 * with a conversation id, as the coach creates it, opens the conversation and is replaced by a
 * clean address.
 */
export function useOpenConversation() {
  const navigate = useNavigate()
  const { state } = useLocation()
  const isNarrow = useIsNarrow()
  const [query] = useSearchParams()
  const named = query.get('conversationId')
  useEffect(() => {
    if (named) void navigate('/messages', { replace: true, state: { openId: named } })
  }, [named, navigate])

  return {
    openId: named ?? kept(state),
    open: (openId: string) => void navigate('/messages', { state: { openId }, replace: !isNarrow }),
    close: () => void navigate('/messages', { replace: true }),
  }
}
