import { letPass } from '@/client/ui/forms/unsaved'

/**
 * Leaves the page for another of ours: everything starts anew there, and nobody is asked any more.
 * Tests put their own in its place.
 */
export const loadPage = (path: string) =>
  letPass(() => {
    window.location.assign(path)
    return new Promise(() => {})
  })
