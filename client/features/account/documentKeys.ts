/**
 * Builds query keys from general to specific, so that invalidating a shorter key also reaches the
 * longer ones: ['documents'] covers ['documents', 'detail', '7'].
 */
export const documentQueryKeys = {
  all: ['documents'] as const,
  list: () => [...documentQueryKeys.all, 'list'] as const,
  details: () => [...documentQueryKeys.all, 'detail'] as const,
  detail: (id: string) => [...documentQueryKeys.details(), id] as const,
}
