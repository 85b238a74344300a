import { useEffect, useState } from 'react'
import { startOfHour } from './trackHours'

const currentHour = () => startOfHour(Date.now())

/** When the running hour began. A phone that wakes up in the paddock follows within seconds. */
export function useCurrentHour() {
  const [hour, setHour] = useState(currentHour)
  useEffect(() => {
    const timer = setInterval(() => setHour(currentHour()), 15_000)
    return () => clearInterval(timer)
  }, [])
  return hour
}
