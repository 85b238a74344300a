import { adminPages, mainPages, type Page, publicPages } from '@/client/app/routes'

const pages = [...publicPages, ...mainPages, ...adminPages]

/** What the router will show at an address; it is asked long before the router itself has arrived. */
export function pageAt(path: string): Page | undefined {
  const found = pages.filter((page) =>
    new RegExp(`^${page.path.replaceAll(/:\w+/g, '[^/]+')}/?$`, 'i').test(path),
  )
  return found.find((page) => !page.path.includes(':')) ?? found[0]
}
