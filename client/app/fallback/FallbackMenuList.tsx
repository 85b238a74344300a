/*
 * Renders the menu as a list with one level of submenus that fold out in place. An entry with a
 * submenu toggles it when clicked, while another one reports its path to the caller, which does
 * the navigating.
 */
import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Collapse, Divider, List, ListItemButton, ListItemIcon, ListItemText } from '@mui/material'
import { Fragment, useState } from 'react'
import type { FallbackEntry } from './fallbackMenu'

type Props = {
  menu: FallbackEntry[]
  onOpen: (path: string) => void
  /** Highlights the entry of this address, and adds dividers between the entries. */
  currentPath?: string
}

export function FallbackMenuList({ menu, onOpen, currentPath }: Props) {
  // Keyed by the text of the entry, so two entries with the same text would open and close
  // together.
  const [openSubmenus, setOpenSubmenus] = useState<Record<string, boolean>>({})

  // An entry without a path is highlighted when its submenu contains the current address, so the
  // place is visible even while folded.
  const isSelected = ({ path, submenu }: FallbackEntry) =>
    currentPath !== undefined &&
    (path ? path === currentPath : !!submenu?.some((entry) => entry.path === currentPath))

  const button = (entry: FallbackEntry) => {
    const { text, icon: Icon, path, submenu } = entry
    const open = submenu
      ? () => setOpenSubmenus({ ...openSubmenus, [text]: !openSubmenus[text] })
      : () => path && onOpen(path)
    return (
      <ListItemButton selected={isSelected(entry)} onClick={open}>
        <ListItemIcon>{Icon && <Icon />}</ListItemIcon>
        <ListItemText primary={text} />
        {submenu && (openSubmenus[text] ? <ExpandLess /> : <ExpandMore />)}
      </ListItemButton>
    )
  }

  // No divider stands before the first entry or the last two: of five entries, only the second and
  // third get one.
  return (
    <List component="div">
      {menu.map((entry, index) => (
        <Fragment key={`${entry.text} ${index}`}>
          {currentPath !== undefined && index > 0 && index < menu.length - 2 && <Divider />}
          {button(entry)}
          <Collapse in={!!entry.submenu && openSubmenus[entry.text]} unmountOnExit>
            {entry.submenu?.map((item) => (
              <Fragment key={item.text}>{button(item)}</Fragment>
            ))}
          </Collapse>
        </Fragment>
      ))}
    </List>
  )
}
