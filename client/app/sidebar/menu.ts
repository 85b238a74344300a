import type { TFunction } from 'i18next'

export type MenuEntry = {
  /** Also selects the icon, in `menuIcons`. */
  id: string
  label: string
  /** Entries that only expand a submenu have none. */
  path?: string
  /** The entry is active for all screens below this path. Default: `path`. */
  root?: string
  subItems?: MenuEntry[]
  badge?: number
}
export type MenuGroup = { id: string; label: string; items: MenuEntry[] }

/** The standalone entries are shown above the groups. */
export type Menu = { standalone: MenuEntry[]; groups: MenuGroup[] }

/** The data from which a menu is built. */
export type MenuData = {
  t: TFunction<'navigation'>
  isPreviewUser: boolean
  teamId: string | undefined
  invitationCount: number
}
