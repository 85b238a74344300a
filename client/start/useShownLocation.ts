import { useEffect, useState } from 'react'
import { useLocation } from 'react-router'
import { getReady, isReady } from './ready'

/** How long the previous screen stays visible while the next one loads, in milliseconds. */
const patience = 250

/**
 * The location to render. While the code and texts of the next screen are loading, this is still
 * the previous location, so that the page does not flicker. After a short delay it switches anyway,
 * and a loading indicator shows.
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
