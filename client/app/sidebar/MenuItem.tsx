/*
 * Renders one row of the sidebar menu as a button and, for an unfolded entry, its subentries
 * through the same component. It keeps no state: the parent says what is active and open, and
 * clicks are reported back through the callbacks. Subentries are always given `isOpen` as false,
 * so the menu unfolds one level, and a deeper one would stay closed.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { isActive } from './activeEntry'
import type { MenuEntry } from './menu'
import { menuIcons } from './menuIcons'
import { usePreload } from './usePreload'

type Props = {
  entry: MenuEntry
  /** The result of `activePaths`. */
  active: string[]
  /** Whether the submenu is expanded. */
  isOpen: boolean
  /**
   * Called for an entry with subentries, even if it also has a path. It receives the clicked
   * button, so the parent can work with its element.
   */
  onToggle: (button: HTMLElement) => void
  /**
   * Called for an entry without subentries that has a path. With neither, a click does nothing.
   */
  onNavigate: (path: string) => void
}

/** A menu entry with its submenu. */
export function MenuItem({ entry, active, isOpen, onToggle, onNavigate }: Props) {
  const { id, label, path, subItems, badge } = entry
  // An id without an icon is fine; the row then shows its label alone.
  const Icon = menuIcons[id]
  // Decides the highlight only. `aria-current` is stricter and needs the entry's own path to equal
  // the first active path, so a highlighted parent is not announced as the current page.
  const isOn = isActive(entry, active)

  // Called even when `path` is undefined, because a hook may not be skipped between renders.
  usePreload(path)

  return (
    <li>
      <button
        type="button"
        className={isOn ? 'menu-entry on' : 'menu-entry'}
        aria-current={path && path === active[0] ? 'page' : undefined}
        aria-expanded={subItems ? isOpen : undefined}
        onClick={({ currentTarget }) =>
          subItems ? onToggle(currentTarget) : path && onNavigate(path)
        }
      >
        {Icon && <Icon />}
        <span className="menu-label">{label}</span>
        {!!badge && <span className="menu-badge">{badge}</span>}
        {subItems && <ExpandMore className={isOpen ? 'menu-chevron up' : 'menu-chevron'} />}
      </button>
      {subItems && isOpen && (
        <ul className="menu-sublist">
          {subItems.map((item) => (
            <MenuItem
              key={item.id}
              entry={item}
              active={active}
              isOpen={false}
              onToggle={onToggle}
              onNavigate={onNavigate}
            />
          ))}
        </ul>
      )}
    </li>
  )
}
