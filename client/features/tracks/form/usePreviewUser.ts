import { env } from '@/client/api/env'
import { useAuth } from '@/client/api/useAuth'

/** Whether the user has access to preview features, such as the corner editor. */
export function usePreviewUser() {
  const email = useAuth().user?.email?.toLowerCase()
  return Boolean(email && env().previewUserEmails?.includes(email))
}
