import { letPass } from '@/client/ui/forms/unsaved'

/**
 * Opens another page of the application with a full page load, without asking about unsaved changes.
 * Tests replace this function.
 */
export const loadPage = (path: string) =>
  letPass(() => {
    window.location.assign(path)
    return new Promise(() => {})
  })
