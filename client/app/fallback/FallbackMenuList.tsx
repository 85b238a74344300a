import ExpandLess from '@mui/icons-material/ExpandLess'
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Collapse, Divider, List, ListItemButton, ListItemIcon, ListItemText } from '@mui/material'
import { Fragment, useState } from 'react'
import type { FallbackEntry } from './fallbackMenu'

type Props = {
  menu: FallbackEntry[]
  onOpen: (path: string) => void
  /** Marks the screen at this address, and parts the entries by lines. */
  currentPath?: string
}

/** The entries of the menu; those that hold others open and close a list. */
export function FallbackMenuList({ menu, onOpen, currentPath }: Props) {
  const [openLists, setOpenLists] = useState<Record<string, boolean>>({})

  const isSelected = ({ path, submenu }: FallbackEntry) =>
    currentPath !== undefined &&
    (path ? path === currentPath : !!submenu?.some((entry) => entry.path === currentPath))

  const button = (entry: FallbackEntry) => {
    const { text, icon: Icon, path, submenu } = entry
    const open = submenu
      ? () => setOpenLists({ ...openLists, [text]: !openLists[text] })
      : () => path && onOpen(path)
    return (
      <ListItemButton selected={isSelected(entry)} onClick={open}>
        <ListItemIcon>{Icon && <Icon />}</ListItemIcon>
        <ListItemText primary={text} />
        {submenu && (openLists[text] ? <ExpandLess /> : <ExpandMore />)}
      </ListItemButton>
    )
  }

  return (
    <List component="div">
      {menu.map((entry, index) => (
        <Fragment key={`${entry.text} ${index}`}>
          {currentPath !== undefined && index > 0 && index < menu.length - 2 && <Divider />}
          {button(entry)}
          <Collapse in={!!entry.submenu && openLists[entry.text]} unmountOnExit>
            {entry.submenu?.map((item) => (
              <Fragment key={item.text}>{button(item)}</Fragment>
            ))}
          </Collapse>
        </Fragment>
      ))}
    </List>
  )
}
