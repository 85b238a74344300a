import { leaveWithoutAsking } from '@/client/ui/forms/unsavedChanges'

/**
 * Opens another page of the application with a full page load, without asking about unsaved changes.
 * Tests replace this function.
 */
export const loadPage = (path: string) =>
  leaveWithoutAsking(() => {
    window.location.assign(path)
    return new Promise(() => {})
  })
