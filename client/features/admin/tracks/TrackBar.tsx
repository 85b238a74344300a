/*
 * Lays out the bar above a track list: search and filters, the match count and a button that reads
 * the list again. On wide screens the count and a labelled button share the end of the bar. On a
 * phone the button shrinks to an icon and the count moves to its own line below.
 */
import Refresh from '@mui/icons-material/Refresh'
import { Button, IconButton, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { QueryState } from '@/client/ui/loading/queryState'
import { useIsPhone } from '@/client/ui/theme/breakpoints'

type Props = {
  search: { label: string; value: string; onChange: (text: string) => void }
  /** Text with the number of tracks that match the filter. */
  count: string
  /**
   * Just the refetch is asked for, so a query of any row type fits.
   */
  reads: Pick<QueryState<unknown>, 'refetch'>
  children?: ReactNode
  activeCount?: number
}

/** Filter bar of a track list, with the number of matches. */
export function TrackBar({ count, reads, ...filter }: Props) {
  const isPhone = useIsPhone()
  // Drops the result of the refetch, so the click handler returns nothing.
  const refresh = () => void reads.refetch()
  const left = (
    <Typography component="output" color="textSecondary" className="num">
      {count}
    </Typography>
  )
  if (!isPhone)
    return (
      <FilterBar
        {...filter}
        end={
          <Stack direction="row" sx={{ alignItems: 'center', gap: 2 }}>
            {left}
            <Button variant="outlined" startIcon={<Refresh />} onClick={refresh}>
              Refresh
            </Button>
          </Stack>
        }
      />
    )
  return (
    <>
      <FilterBar
        {...filter}
        end={
          <IconButton aria-label="Refresh" onClick={refresh}>
            <Refresh />
          </IconButton>
        }
      />
      <Stack sx={{ mb: 1 }}>{left}</Stack>
    </>
  )
}
