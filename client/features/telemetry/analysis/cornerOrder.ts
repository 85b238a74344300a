import type { TelemetryCorner } from '@/contract/telemetry'

export type CornerSortKey =
  | 'number'
  | 'direction'
  | 'entrySpeed'
  | 'apexSpeed'
  | 'exitSpeed'
  | 'maxLean'
  | 'maxGLateral'
  | 'radius'

export type CornerOrder = { by: CornerSortKey; isDescending: boolean }

/** Lean counts by how far, not to which side. Equal corners keep their places both ways. */
export function sortedCorners(corners: TelemetryCorner[], { by, isDescending }: CornerOrder) {
  const way = isDescending ? -1 : 1
  return corners.toSorted((one, other) => {
    if (by === 'direction') return way * one.direction.localeCompare(other.direction)
    if (by === 'maxLean') return way * (Math.abs(one.maxLean) - Math.abs(other.maxLean))
    return way * (one[by] - other[by])
  })
}

/** A second press on the same column turns the order round. */
export const nextOrder = (order: CornerOrder, by: CornerSortKey): CornerOrder => ({
  by,
  isDescending: order.by === by && !order.isDescending,
})
