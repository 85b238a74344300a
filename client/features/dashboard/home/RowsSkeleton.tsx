/*
 * Holds a panel's place with grey bars while its rows load.
 */
import { Skeleton } from '@mui/material'

export const RowsSkeleton = ({ rows }: { rows: number }) => (
  <div aria-busy="true">
    {Array.from({ length: rows }, (_, row) => (
      <Skeleton key={row} height={46} />
    ))}
  </div>
)
