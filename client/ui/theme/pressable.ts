import type { MouseEvent } from 'react'

// `.row-actions` is included because a click on a disabled button only reaches the element around it
const controls =
  'a, button, input, select, textarea, label, [role="button"], [role="menuitem"], .row-actions'

/**
 * Whether a click is meant for the row or card, not for a control inside it. Clicks in dialogs that were
 * opened from inside also arrive here, since React events bubble through portals.
 */
function isOwn({ target, currentTarget }: MouseEvent<HTMLElement>) {
  if (!(target instanceof Element) || !currentTarget.contains(target)) return false
  const control = target.closest(controls)
  return !control || !currentTarget.contains(control)
}

/**
 * Makes a whole row or card clickable. It must also contain a link or a button that does the same, for
 * keyboard and screen reader users.
 */
export const pressable = (onPress: (() => void) | undefined) =>
  onPress && {
    onClick: (event: MouseEvent<HTMLElement>) => {
      if (isOwn(event)) onPress()
    },
  }
