/*
 * Shows tracks as table rows or as cards, each with a button that unfolds the drawing of the
 * track. The id of the opened track is the one piece of state, and the arrow button and the detail
 * both compare against it. Both layouts use the same arrow, detail and actions, so they behave
 * alike.
 */
import Flag from '@mui/icons-material/FlagOutlined'
import Timeline from '@mui/icons-material/Timeline'
import { Chip } from '@mui/material'
import { visuallyHidden } from '@mui/utils'
import { type ReactNode, useState } from 'react'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import type { TableColumn } from '@/client/ui/tables/tableColumn'
import { OpenButton } from '../OpenButton'
import { DrawnOnTrack } from './DrawnOnTrack'
import { factColumns } from './factColumns'
import { FactMark } from './FactMark'
import { Named } from './Named'
import { lengthText } from './lengthText'
import type { ReviewedTrack } from './TrackList'
import { TrackMarks } from './TrackMarks'

type Props<Row> = {
  tracks: Row[]
  empty: string
  /**
   * Adds the columns about the rider, which are left out by default.
   */
  hasCreators?: boolean
  actionsOf: (track: Row) => ReactNode
}

export function TrackTable<Row extends ReviewedTrack>(props: Props<Row>) {
  const { tracks, empty, hasCreators = false, actionsOf } = props
  // Holds one id, so opening a second track closes the first. Undefined means that all are closed.
  const [opened, setOpened] = useState<string>()
  // A click on the opened track clears the id, a click on another one replaces it.
  const arrow = ({ id, name }: Row) => (
    <OpenButton
      label={`Details of ${name}`}
      isOpen={id === opened}
      onClick={() => setOpened(id === opened ? undefined : id)}
    />
  )
  // Gives false for a track that is not opened, so DrawnOnTrack is rendered for the opened one
  // alone.
  const detailOf = (track: Row) => track.id === opened && <DrawnOnTrack track={track} />

  // The flag isOfCreator marks columns that make sense only for tracks of riders. The filter below
  // drops them unless hasCreators is set.
  const columns: (TableColumn<Row> & { isOfCreator?: boolean })[] = [
    {
      id: 'opened',
      label: <span style={visuallyHidden}>Details</span>,
      format: (_, track) => arrow(track),
    },
    {
      id: 'name',
      label: 'Track Name',
      format: (_, { name, layout }) => <Named name={name} more={layout} />,
    },
    {
      id: 'user',
      label: 'Creator',
      isOfCreator: true,
      // With a name, the email goes along as the additional text. Without one, the email takes the
      // place of the name and is not repeated.
      format: (_, { user }) => (
        <Named name={user?.name || user?.email || 'Unknown'} more={user?.name && user.email} />
      ),
    },
    ...factColumns,
    {
      id: 'sectors',
      label: 'Sectors',
      align: 'center',
      format: (_, track) => <SectorChip {...track} />,
    },
    {
      id: 'outline',
      label: 'Outline',
      align: 'center',
      format: (_, track) => <OutlineChip {...track} />,
    },
    {
      id: '_count.sessions',
      label: 'Sessions',
      align: 'center',
      isOfCreator: true,
      // A track that comes without counts shows 0.
      format: (_, { _count }) => <span className="num">{_count?.sessions ?? 0}</span>,
    },
    { id: 'actions', label: 'Actions', align: 'right', format: (_, track) => actionsOf(track) },
  ]

  // The subtitle of a card skips missing parts, so no stray separators appear: layout Long, no
  // country, a length of 5403 and no owner give "Long · 5.40 km".
  return (
    <ResponsiveTable
      data={tracks}
      emptyMessage={empty}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      columns={columns.filter(({ isOfCreator }) => hasCreators || !isOfCreator)}
      detailOf={detailOf}
      renderCard={(track) => (
        <MobileCard
          title={track.name}
          subtitle={[track.layout, track.country, lengthText(track), track.user?.name]
            .filter(Boolean)
            .join(' · ')}
          actions={
            <>
              {arrow(track)}
              {actionsOf(track)}
            </>
          }
        >
          <TrackMarks track={track} />
          {detailOf(track)}
        </MobileCard>
      )}
    />
  )
}

/**
 * No sectors give the mark for an unknown fact instead of a chip that reads 0.
 */
const SectorChip = ({ sectors }: Pick<ReviewedTrack, 'sectors'>) =>
  sectors.length ? (
    <Chip
      size="small"
      variant="outlined"
      color="warning"
      icon={<Flag />}
      label={sectors.length}
      title="Sectors"
    />
  ) : (
    <FactMark isKnown={false} />
  )

/**
 * A count of 0 is treated like a missing one and gets the mark, not "0 pts".
 */
const OutlineChip = ({ outlinePoints }: Pick<ReviewedTrack, 'outlinePoints'>) =>
  outlinePoints ? (
    <Chip
      size="small"
      variant="outlined"
      icon={<Timeline />}
      label={`${outlinePoints} pts`}
      title="Outline"
    />
  ) : (
    <FactMark isKnown={false} />
  )
