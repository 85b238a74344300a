import type { TFunction } from 'i18next'

export type MenuEntry = {
  /** Also names its icon. */
  id: string
  label: string
  /** An entry that only holds others has none. */
  path?: string
  /** Where its screens lie, if not below its path. */
  root?: string
  subItems?: MenuEntry[]
  badge?: number
}
export type MenuGroup = { id: string; label: string; items: MenuEntry[] }

/** The standalone entries stand above the groups. */
export type Menu = { standalone: MenuEntry[]; groups: MenuGroup[] }

/** What a menu depends on. */
export type MenuFacts = {
  /** Texts of the namespace `navigation`. */
  t: TFunction<'navigation'>
  isPreviewUser: boolean
  teamId: string | undefined
  invitationCount: number
}
