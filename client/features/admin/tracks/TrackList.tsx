/*
 * Shows a hint and, once the rows are read, a searchable list of tracks in pages. Loaded hands the
 * rows to Found, which keeps the search text, filters the rows and then cuts out one page. The
 * order matters: the count and the pager cover all matches, while TrackTable gets just the rows of
 * the current page.
 */
import { Alert, LinearProgress } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { isFound } from '@/client/features/tracks/trackSearch'
import { Loaded } from '@/client/ui/loading/Loaded'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { UserCreatedTrack } from '@/contract/adminTracks'
import type { Track } from '@/contract/tracks'
import { TrackBar } from './TrackBar'
import { TrackTable } from './TrackTable'
import { useClientPagination } from './useClientPagination'

/** Tracks of riders come with their owner. */
export type ReviewedTrack = Track & Partial<Pick<UserCreatedTrack, 'user' | '_count'>>

type Props<Row> = {
  reads: QueryState<Row[]>
  /** Explains what to do in this list. */
  hint: string
  /**
   * Shown when there are no rows and no search text; a search without matches has its own message.
   */
  empty: string
  hasCreators?: boolean
  actionsOf: (track: Row) => ReactNode
}

/** Tracks that may become official. Each row expands to show the track's geometry. */
export const TrackList = <Row extends ReviewedTrack>({ hint, ...props }: Props<Row>) => (
  <>
    <Alert severity="info" sx={{ mb: 2 }}>
      {hint}
    </Alert>
    <Loaded
      reads={props.reads}
      failure="Failed to load user-created tracks"
      skeleton={<LinearProgress aria-label="User Tracks" />}
    >
      {(tracks) => <Found {...props} tracks={tracks} />}
    </Loaded>
  </>
)

type FoundProps<Row> = Omit<Props<Row>, 'hint'> & { tracks: Row[] }

function Found<Row extends ReviewedTrack>({ tracks, reads, empty, ...table }: FoundProps<Row>) {
  const [search, setSearch] = useState('')
  // Tracks without an owner pass undefined for the email and the name of the user.
  const found = tracks.filter(({ name, country, user }) =>
    isFound(search, [name, country, user?.email, user?.name]),
  )
  const { onPage, toFirst, pager } = useClientPagination(found)
  return (
    <>
      <TrackBar
        search={{
          label: 'Search by name, country...',
          value: search,
          // Each change of the text also returns to the first page. Otherwise someone on the third
          // page would land in the middle or at the end of the new matches.
          onChange(text) {
            setSearch(text)
            toFirst()
          },
        }}
        count={`${found.length} track(s)`}
        reads={reads}
      />
      <TrackTable
        {...table}
        tracks={onPage}
        empty={search ? 'No tracks match your search' : empty}
      />
      {pager}
    </>
  )
}
