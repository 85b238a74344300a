import { useEffect, useState } from 'react'
import { startOfHour } from './trackHours'

const currentHour = () => startOfHour(Date.now())

/** The start of the current hour. Updates within seconds after a phone wakes up. */
export function useCurrentHour() {
  const [hour, setHour] = useState(currentHour)
  useEffect(() => {
    const timer = setInterval(() => setHour(currentHour()), 15_000)
    return () => clearInterval(timer)
  }, [])
  return hour
}
