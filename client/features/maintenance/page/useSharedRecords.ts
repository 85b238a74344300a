/*
 * Runs one query per shared motorcycle, folds the results into a single query state and joins each
 * record with its motorcycle, which supplies the names and the write permission for its row. The
 * motorcycles passed in drive both steps: they decide which queries run and they provide the
 * joined fields.
 */
import { useQueries, type UseQueryResult } from '@tanstack/react-query'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { personName } from '@/client/features/garage/owners'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { MaintenanceRecord } from '@/contract/maintenance'
import type { SharedMotorcycle } from '@/contract/sharing'
import { maintenanceRecordQueryKeys } from '../maintenanceKeys'
import { maintenanceRecordService } from '../maintenanceRecordService'
import type { ListedRecord } from './MaintenanceRecordTable'

/** Combines several queries. If some fail, the records of the others are shown. */
function asOne(reads: UseQueryResult<MaintenanceRecord[]>[]): QueryState<MaintenanceRecord[]> {
  const failed = reads.filter(({ error }) => error)
  // The length check matters for an empty list: 0 === 0 would count as a failure, and `failed[0]!`
  // would have nothing to read.
  const hasFailed = reads.length > 0 && failed.length === reads.length
  // One pending query holds back the whole list, so it doesn't grow piece by piece on the first
  // load.
  const isWaiting = reads.some(({ isPending }) => isPending)
  return {
    data: isWaiting || hasFailed ? undefined : reads.flatMap(({ data }) => data ?? []),
    error: hasFailed ? failed[0]!.error : null,
    isFetching: reads.some(({ isFetching }) => isFetching),
    isFetchedAfterMount: reads.every(({ isFetchedAfterMount }) => isFetchedAfterMount),
    refetch: () => Promise.all(reads.map(({ refetch }) => refetch())),
  }
}

/** The records of several motorcycles in one list, newest first. */
export function useSharedRecords(motorcycles: SharedMotorcycle[]): QueryState<ListedRecord[]> {
  const records = useQueries({
    queries: motorcycles.map(({ id }) => ({
      queryKey: maintenanceRecordQueryKeys.byMotorcycle(id),
      queryFn: () => maintenanceRecordService.ofMotorcycle(id),
    })),
    combine: asOne,
  })
  const listed = records.data?.flatMap((record) => {
    const motorcycle = motorcycles.find(({ id }) => id === record.motorcycleId)
    // The empty array makes `flatMap` drop a record whose motorcycle isn't in the list.
    return motorcycle
      ? {
          ...record,
          motorcycleName: motorcycleName(motorcycle),
          riderName: personName(motorcycle.rider),
          mayWrite: !!motorcycle.mechanicPermissions.canAddMaintenance,
        }
      : []
  })
  return { ...records, data: listed?.toSorted((a, b) => Date.parse(b.date) - Date.parse(a.date)) }
}
