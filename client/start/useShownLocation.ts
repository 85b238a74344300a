import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { getReady, isReady } from './ready'

/** How long the last screen may stay, in milliseconds. */
const patience = 250

/**
 * Where we are, as far as it can be shown: while the code and the texts of a screen are on their way the last one stays
 * for a moment, so that the page does not flash. Only then comes the sign of loading.
 */
export function useShownLocation() {
  const location = useLocation()
  const [shown, setShown] = useState(location)
  const { pathname } = location
  const canShow = location === shown || isReady(pathname)
  if (canShow && location !== shown) setShown(location)

  useEffect(() => {
    if (canShow) return
    let isLeft = false
    const show = () => isLeft || setShown(location)
    const timer = setTimeout(show, patience)
    void getReady(pathname).then(show)
    return () => {
      isLeft = true
      clearTimeout(timer)
    }
  }, [canShow, location, pathname])

  return canShow ? location : shown
}
