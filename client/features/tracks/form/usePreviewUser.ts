import { env } from '@/client/api/env'
import { useAuth } from '@/client/api/useAuth'

/** Whether the signed-in person draws what is not open to everybody yet. */
export function usePreviewUser() {
  const email = useAuth().user?.email?.toLowerCase()
  return Boolean(email && env().previewUserEmails?.includes(email))
}
