/*
 * Draws the menu from the entries it is given and reports clicks through `onNavigate` and
 * `onLogout`; it does not change the address itself. What is expanded lives in two places: groups
 * in `useCollapsedGroups`, which keeps them in `localStorage`, and submenus in a state of this
 * component, which is lost when it unmounts. The highlighted paths are computed anew from
 * `currentPath` on each render. After a change of path or a click that expands something, the
 * helpers below move the scroll position of the `nav`.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Logo } from '@/client/ui/theme/Logo'
import type { User } from '@/contract/auth'
import { activePaths, leadsTo } from './activeEntry'
import { useCollapsedGroups } from './collapsedGroups'
import type { Menu, MenuEntry } from './menu'
import { MenuItem } from './MenuItem'
import { SidebarFooter } from './SidebarFooter'

type Props = Menu & {
  profile: User | null
  currentPath: string
  onNavigate: (path: string) => void
  onLogout: () => void
}

/**
 * The menu of a role, with groups and submenus that expand, and the signed-in user in the footer.
 */
export function Sidebar({ standalone, groups, profile, currentPath, onNavigate, onLogout }: Props) {
  const { t } = useTranslation('navigation')
  const { collapsed, toggle } = useCollapsedGroups(groups, currentPath)
  const entriesInMenu = allEntries({ standalone, groups })
  const active = activePaths(entriesInMenu, currentPath)
  // Evaluated on the first render only: a later change of `currentPath` reveals its group, but
  // leaves the submenus as they are.
  const [openSubmenus, setOpenSubmenus] = useState(() => initiallyOpen(entriesInMenu, currentPath))

  const menu = useRef<HTMLElement>(null)
  // An effect, because the current entry must be in the DOM before it can be measured.
  useEffect(() => {
    if (menu.current) scrollToCurrent(menu.current)
  }, [currentPath])

  // Submenu state is keyed by the id of the entry across all groups, so two entries with one id
  // would expand together.
  const list = (entries: MenuEntry[]) => (
    <ul>
      {entries.map((entry) => (
        <MenuItem
          key={entry.id}
          entry={entry}
          active={active}
          isOpen={!!openSubmenus[entry.id]}
          onToggle={(button) => {
            setOpenSubmenus({ ...openSubmenus, [entry.id]: !openSubmenus[entry.id] })
            scrollToExpanded(button)
          }}
          onNavigate={onNavigate}
        />
      ))}
    </ul>
  )

  return (
    <>
      <div className="sidebar-brand">
        <Logo />
      </div>
      <nav ref={menu} className="sidebar-menu" aria-label={t('appTitle', 'Dovezido')}>
        {list(standalone)}
        {groups.map(({ id, label, items }) => (
          <section key={id}>
            <button
              type="button"
              className="menu-group"
              aria-expanded={!collapsed[id]}
              onClick={({ currentTarget }) => {
                toggle(id)
                scrollToExpanded(currentTarget)
              }}
            >
              {label}
              <ExpandMore className={collapsed[id] ? 'menu-chevron aside' : 'menu-chevron'} />
            </button>
            {!collapsed[id] && list(items)}
          </section>
        ))}
      </nav>
      <SidebarFooter profile={profile} onNavigate={onNavigate} onLogout={onLogout} />
    </>
  )
}

/** Scrolls only the menu: `scrollIntoView` would also scroll the page behind a closed drawer. */
function scrollToCurrent(menu: HTMLElement) {
  const current = menu.querySelector('[aria-current=page]')?.getBoundingClientRect()
  const { top, bottom } = menu.getBoundingClientRect()
  // Centres the entry, but only if part of it is out of view. With a menu from 100 to 500 and an
  // entry from 600 to 640, it scrolls by (1240 - 600) / 2 = 320, which moves the middle of the
  // entry from 620 to 300.
  if (current && (current.top < top || current.bottom > bottom))
    menu.scrollTop += (current.top + current.bottom - top - bottom) / 2
}

/**
 * A group or submenu that expands at the bottom of the menu would be hidden: scrolls it into view.
 */
function scrollToExpanded(button: HTMLElement) {
  // The click handler runs before React has rendered the new list, so the height is measured in
  // the next frame.
  requestAnimationFrame(() => {
    const menu = button.closest('.sidebar-menu')
    const expanded = button.parentElement?.getBoundingClientRect()
    if (!menu || !expanded) return
    const { top, bottom } = menu.getBoundingClientRect()
    // The smaller distance keeps the heading visible. In a menu from 100 to 500, a group from 450
    // to 700 scrolls by 200 and shows its end; one from 300 to 900 also scrolls by 200, not 400,
    // and its heading stops at the top edge.
    if (expanded.bottom > bottom)
      menu.scrollTop += Math.min(expanded.bottom - bottom, expanded.top - top)
  })
}

/**
 * Submenus stay nested here, since `activePaths` needs to know which entries share one.
 */
const allEntries = ({ standalone, groups }: Menu) => [
  ...standalone,
  ...groups.flatMap(({ items }) => items),
]

/** At first, only the submenus that contain the current screen are expanded. */
function initiallyOpen(entries: MenuEntry[], currentPath: string): Record<string, boolean> {
  const parents = entries.filter((entry) => entry.subItems && leadsTo(entry, currentPath))
  return Object.fromEntries(parents.map(({ id }) => [id, true]))
}
