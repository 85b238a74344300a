/*
 * Sorts corners by one column, leaving the direction of the order to the shared row sorter.
 */
import { sortRows, type TableOrder } from '@/client/ui/tables/tableOrder'
import type { TelemetryCorner } from '@/contract/telemetry'

export type CornerColumn =
  | 'number'
  | 'direction'
  | 'entrySpeed'
  | 'apexSpeed'
  | 'exitSpeed'
  | 'maxLean'
  | 'maxGLateral'
  | 'radius'

/** Lean angles are compared without their sign, which stands for the side. */
export const sortedCorners = (
  corners: TelemetryCorner[],
  { column, isDescending }: TableOrder<CornerColumn>,
) =>
  sortRows(corners, isDescending, (one, other) => {
    if (column === 'direction') return one.direction.localeCompare(other.direction)
    // A lean of -48 comes after 45, as 48 - 45 is positive.
    if (column === 'maxLean') return Math.abs(one.maxLean) - Math.abs(other.maxLean)
    // Only numeric columns get here, so subtraction works.
    return one[column] - other[column]
  })
