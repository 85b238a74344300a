import { useQuery } from '@tanstack/react-query'
import { useTranslation } from 'react-i18next'
import { call, dataOf } from '@/client/api/call'
import { Unavailable } from '@/client/api/send'

const minute = 60_000

async function suggest(id: string, locale: string) {
  const answer = await call('GET /packing-suggestions/events/:id', {
    params: { id },
    query: { locale },
    timeout: 4 * minute,
  })
  return dataOf(answer, 'Failed to fetch packing suggestions')
}

/** A text model takes minutes, so the suggestions are cached and not refetched. */
export function usePackingSuggestions(eventId: string) {
  const language = useTranslation().i18n.language.slice(0, 2) || 'en'
  return useQuery({
    queryKey: ['packing-suggestions', eventId, language],
    queryFn: () => suggest(eventId, language),
    staleTime: ({ state }) => (state.data?.isComputed ? 0 : 'static'),
    gcTime: 5 * minute,
    retry: false,
  })
}

/** The text model is overloaded; trying again may help. */
export const isOverloaded = (error: unknown) =>
  error instanceof Unavailable && (error.reply as { code?: string }).code === 'AI_TIMEOUT'
