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

/** The menu of one role, with its groups and lists to open, above the signed-in person. */
export function Sidebar({ standalone, groups, profile, currentPath, onNavigate, onLogout }: Props) {
  const { t } = useTranslation('navigation')
  const { collapsed, toggle } = useCollapsedGroups(groups, currentPath)
  const entriesInMenu = allEntries({ standalone, groups })
  const active = activePaths(entriesInMenu, currentPath)
  const [openLists, setOpenLists] = useState(() => listsOnTheWay(entriesInMenu, currentPath))

  const menu = useRef<HTMLElement>(null)
  useEffect(() => {
    if (menu.current) showMarked(menu.current)
  }, [currentPath])

  const list = (entries: MenuEntry[]) => (
    <ul>
      {entries.map((entry) => (
        <MenuItem
          key={entry.id}
          entry={entry}
          active={active}
          isOpen={!!openLists[entry.id]}
          onToggle={(button) => {
            setOpenLists({ ...openLists, [entry.id]: !openLists[entry.id] })
            showOpened(button)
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
                showOpened(currentTarget)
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

/** Moves the menu alone: the browser's own way would move the page behind a closed drawer, too. */
function showMarked(menu: HTMLElement) {
  const marked = menu.querySelector('[aria-current=page]')?.getBoundingClientRect()
  const { top, bottom } = menu.getBoundingClientRect()
  if (marked && (marked.top < top || marked.bottom > bottom))
    menu.scrollTop += (marked.top + marked.bottom - top - bottom) / 2
}

/** What opens at the foot of the menu would open out of sight. */
function showOpened(button: HTMLElement) {
  requestAnimationFrame(() => {
    const menu = button.closest('.sidebar-menu')
    const opened = button.parentElement?.getBoundingClientRect()
    if (!menu || !opened) return
    const { top, bottom } = menu.getBoundingClientRect()
    if (opened.bottom > bottom) menu.scrollTop += Math.min(opened.bottom - bottom, opened.top - top)
  })
}

const allEntries = ({ standalone, groups }: Menu) => [
  ...standalone,
  ...groups.flatMap(({ items }) => items),
]

/** At first, a list that holds the current screen is open. */
function listsOnTheWay(entries: MenuEntry[], currentPath: string): Record<string, boolean> {
  const holders = entries.filter((entry) => entry.subItems && leadsTo(entry, currentPath))
  return Object.fromEntries(holders.map(({ id }) => [id, true]))
}
