import { useEffect, useRef } from 'react'
import { useSearchParams } from 'react-router'
import type { MaintenanceRecord } from '@/contract/maintenance'
import { useMaintenanceRecord } from '../maintenanceRecordService'

/**
 * Opens the record named in a link like `/maintenance?recordId=…`, and then removes the parameter.
 */
export function useLinkedRecord(open: (record: MaintenanceRecord) => void) {
  const [query, setQuery] = useSearchParams()
  const { data } = useMaintenanceRecord(query.get('recordId') ?? '')
  const latest = useRef(open)
  useEffect(() => {
    latest.current = open
  })
  useEffect(() => {
    if (!data) return
    latest.current(data)
    setQuery({}, { replace: true })
  }, [data, setQuery])
}
