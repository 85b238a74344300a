/*
 * Chooses between a spinner, an empty message, cards and `DataTable` for the same rows. The window
 * width decides which columns are left out and which view comes first, and `useView` lets the
 * user's choice override that view. Both views draw only the rows that `useInfiniteScroll`
 * returns, and its end element follows them in the same positioned box.
 */
import GridView from '@mui/icons-material/GridView'
import TableRows from '@mui/icons-material/TableRows'
import {
  Box,
  CircularProgress,
  IconButton,
  Paper,
  Stack,
  type SxProps,
  type Theme,
  Typography,
  useMediaQuery,
} from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { DataTable } from './DataTable'
import type { TableColumn } from './tableColumn'
import { useInfiniteScroll } from './useInfiniteScroll'

type View = 'table' | 'card'
type Props<Row> = {
  /** In display order: the table neither sorts nor paginates. */
  data: Row[]
  columns: TableColumn<Row>[]
  keyExtractor: (row: Row, index: number) => string | number
  /**
   * Shows the spinner in place of everything else, even if there are rows already.
   */
  loading?: boolean
  emptyMessage?: string
  /** Renders a row as a card. Phones show cards instead of the table. */
  renderCard?: (row: Row, index: number) => ReactNode
  /**
   * Has no effect without `renderCard`, as there is no second view then.
   */
  enableViewToggle?: boolean
  /**
   * Phones ignore this if there is a `renderCard`, and start with cards.
   */
  defaultView?: View
  /**
   * Reaches only the table; a card has to handle its own clicks.
   */
  onRowClick?: (row: Row) => void
  /**
   * Widths in pixels at which the next larger layout starts: with `mobile: 600`, a window of 600
   * px is no longer a phone.
   */
  breakpoints?: { mobile: number; tablet: number }
  elevation?: number
  stickyHeader?: boolean
  rowSx?: (row: Row) => SxProps<Theme>
  /** The details below an expanded table row. Cards show their details themselves. */
  detailOf?: (row: Row) => ReactNode
}

/** A table on wide screens and a list of cards on phones, with infinite scroll. */
export function ResponsiveTable<Row>({
  data,
  columns,
  keyExtractor,
  loading = false,
  emptyMessage = 'No data available',
  renderCard,
  enableViewToggle = true,
  defaultView = 'table',
  breakpoints = { mobile: 600, tablet: 960 },
  elevation = 1,
  ...table
}: Props<Row>) {
  // The 0.05 keeps the limit itself out but lets fractional widths in: 599.5 px still counts as a
  // phone, 600 px does not.
  const isPhone = useMediaQuery(`(max-width:${breakpoints.mobile - 0.05}px)`)
  const isTablet = useMediaQuery(`(max-width:${breakpoints.tablet - 0.05}px)`)
  // The hooks have to run before the early returns below, since React needs the same hooks in the
  // same order on each render.
  const { rendered, end } = useInfiniteScroll(data)
  const [view, setView] = useView(isPhone, renderCard && isPhone ? 'card' : defaultView)

  if (loading)
    return (
      <Stack sx={{ alignItems: 'center', p: 4 }}>
        <CircularProgress />
      </Stack>
    )
  if (data.length === 0)
    return (
      <Paper elevation={elevation} sx={{ p: 4, textAlign: 'center' }}>
        <Typography color="textSecondary">{emptyMessage}</Typography>
      </Paper>
    )

  // Without `renderCard` the table is drawn even if the view is 'card'.
  const isCards = renderCard && view === 'card'
  // With the default limits a phone also matches the tablet query, so `tabletHidden` columns are
  // missing there too.
  const visible = columns.filter(
    ({ mobileHidden, tabletHidden }) => !(isPhone && mobileHidden) && !(isTablet && tabletHidden),
  )
  return (
    <>
      {renderCard && enableViewToggle && <ViewToggle view={view} onChange={setView} />}
      <Box sx={{ position: 'relative' }}>
        {isCards ? (
          <Stack spacing={1.5}>
            {rendered.map((row, index) => (
              <div key={keyExtractor(row, index)}>{renderCard(row, index)}</div>
            ))}
          </Stack>
        ) : (
          <DataTable
            {...table}
            {...{ data: rendered, keyExtractor, elevation }}
            columns={visible}
          />
        )}
        {end}
      </Box>
    </>
  )
}

/** The user's choice is reset when the window changes between phone and desktop width. */
function useView(isPhone: boolean, defaultView: View) {
  // The choice is stored with the width class it was made in and counts only there. Cards picked
  // on a desktop give way to the default on a phone, and show again once the window is wide,
  // unless another choice was made in between.
  const [choice, setChoice] = useState<{ view: View; isPhone: boolean }>()
  const view = choice?.isPhone === isPhone ? choice.view : defaultView
  return [view, (next: View) => setChoice({ view: next, isPhone })] as const
}

type ToggleProps = { view: View; onChange: (view: View) => void }

/**
 * Holds no state: the pressed button follows `view`, and a click only reports the name of the
 * wanted view.
 */
function ViewToggle({ view, onChange }: ToggleProps) {
  const { t } = useTranslation('common')
  const options = [
    { name: 'table', title: t('ariaLabel.tableView', 'Table view'), Icon: TableRows },
    { name: 'card', title: t('ariaLabel.cardView', 'Card view'), Icon: GridView },
  ] as const
  return (
    <Stack direction="row" className="no-print" sx={{ justifyContent: 'flex-end', mb: 1 }}>
      {options.map(({ name, title, Icon }) => (
        <IconButton
          key={name}
          size="small"
          aria-label={title}
          aria-pressed={view === name}
          color={view === name ? 'primary' : 'default'}
          onClick={() => onChange(name)}
        >
          <Icon fontSize="small" />
        </IconButton>
      ))}
    </Stack>
  )
}
