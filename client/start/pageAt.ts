import { adminPages, mainPages, type Page, publicPages } from '@/client/app/routes'

const pages = [...publicPages, ...mainPages, ...adminPages]

/** The route that matches an address. Used before React Router has been loaded. */
export function pageAt(path: string): Page | undefined {
  const found = pages.filter((page) =>
    new RegExp(`^${page.path.replaceAll(/:\w+/g, '[^/]+')}/?$`, 'i').test(path),
  )
  return found.find((page) => !page.path.includes(':')) ?? found[0]
}
