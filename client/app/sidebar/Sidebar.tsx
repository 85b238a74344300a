import ExpandMore from '@mui/icons-material/ExpandMore'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Logo } from '@/client/ui/Logo'
import type { User } from '@/contract/auth'
import { leadsTo } from './activeEntry'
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
  const [openLists, setOpenLists] = useState(() =>
    listsOnTheWay({ standalone, groups }, currentPath),
  )

  const list = (entries: MenuEntry[]) => (
    <ul>
      {entries.map((entry) => (
        <MenuItem
          key={entry.id}
          entry={entry}
          currentPath={currentPath}
          isOpen={!!openLists[entry.id]}
          onToggle={() => setOpenLists({ ...openLists, [entry.id]: !openLists[entry.id] })}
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
      <nav className="sidebar-menu" aria-label={t('appTitle', 'Dovezido')}>
        {list(standalone)}
        {groups.map(({ id, label, items }) => (
          <section key={id}>
            <button
              type="button"
              className="menu-group"
              aria-expanded={!collapsed[id]}
              onClick={() => toggle(id)}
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

/** At first, a list that holds the current screen is open. */
function listsOnTheWay({ standalone, groups }: Menu, currentPath: string): Record<string, boolean> {
  const entries = [...standalone, ...groups.flatMap(({ items }) => items)]
  const holders = entries.filter((entry) => entry.subItems && leadsTo(entry, currentPath))
  return Object.fromEntries(holders.map(({ id }) => [id, true]))
}
