import type { MouseEvent } from 'react'

// a disabled button lets the press through to what lies beneath it: the whole row of actions keeps it
const controls =
  'a, button, input, select, textarea, label, [role="button"], [role="menuitem"], .row-actions'

/** A control inside keeps its press to itself; so does a dialog that was opened from inside. */
function isOwn({ target, currentTarget }: MouseEvent<HTMLElement>) {
  if (!(target instanceof Element) || !currentTarget.contains(target)) return false
  const control = target.closest(controls)
  return !control || !currentTarget.contains(control)
}

/**
 * Lets a whole row or card be pressed. It must hold a link or a button that does the same: that is the
 * way in for the keyboard and for screen readers.
 */
export const pressable = (onPress: (() => void) | undefined) =>
  onPress && {
    onClick: (event: MouseEvent<HTMLElement>) => {
      if (isOwn(event)) onPress()
    },
  }
