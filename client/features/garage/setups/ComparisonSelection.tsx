/*
 * Draws the candidate setups as cards with checkboxes, above a bar that starts the comparison.
 * Neither the selection nor the filter is held here: both come in as props, and changes go back
 * through onSelect and onFilter. The filter narrows the candidates first, the cards draw what is
 * left, and a tick hands the caller a new list of ids. That list then decides which boxes can
 * still be ticked and whether Compare is enabled, which takes at least two ids.
 */
import Person from '@mui/icons-material/Person'
import {
  Alert,
  Box,
  Button,
  Card,
  Checkbox,
  Chip,
  CircularProgress,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { stickyFooter } from '@/client/ui/theme/breakpoints'
import { motorcycleName } from '../motorcycleName'
import { personName } from '../owners'
import type { AnySetup } from '../setupService'
import { allSetups, passes, type SetupFilter, SetupFilters } from './SetupFilters'
import { useInfiniteScroll } from '@/client/ui/tables/useInfiniteScroll'

/**
 * Upper limit of a selection. The subtitle in SetupComparison names the same number in its text,
 * so the two must change together.
 */
const most = 4

type Props = {
  candidates: AnySetup[]
  /**
   * Shows the filters. Without them the user has no way to change the filter here, though it is
   * applied all the same.
   */
  isShared: boolean
  filter: SetupFilter
  onFilter: (filter: SetupFilter) => void
  /** Ids in the order of selection. */
  selected: string[]
  onSelect: (ids: string[]) => void
  onClear: () => void
  onCompare: () => void
  isComparing: boolean
  error: string | null
}

/** Selects two to four setups to compare. The buttons are sticky below a long list. */
export function ComparisonSelection({ candidates, isShared, selected, ...props }: Props) {
  const { t } = useTranslation('setups')
  const { filter, onFilter, onSelect, onClear, onCompare, isComparing, error } = props
  // Only the cards are narrowed. The filters still get all candidates, so their choices don't
  // shrink with the list, and `selected` is not narrowed either: the caller has to drop ids whose
  // cards a new filter hides. An empty result shows the same notice whether there were no
  // candidates or none passed.
  const shown = candidates.filter(passes(filter))

  return (
    <>
      <Card component="section" sx={head}>
        <Typography variant="h5" component="h2" sx={title}>
          {t('comparison.selectSetups', 'Select setups to compare')}
          {selected.length > 0 && (
            <Chip label={`${selected.length} ${t('comparison.selected', 'selected')}`} />
          )}
        </Typography>
        {isShared && (
          <>
            <SetupFilters
              setups={candidates}
              ofMotorcycles={candidates}
              filter={filter}
              onChange={onFilter}
            />
            {(filter.riderId || filter.motorcycleId) && (
              <Button onClick={() => onFilter(allSetups)}>
                {t('comparison.clearFilters', 'Clear Filters')}
              </Button>
            )}
          </>
        )}
      </Card>
      {shown.length === 0 && (
        <Alert severity="info">
          {t('comparison.noData', 'No setups available for comparison')}
        </Alert>
      )}
      <SetupCards
        key={filter.riderId + filter.motorcycleId} // resets the scrolling when the filter changes
        setups={shown}
        selected={selected}
        onSelect={onSelect}
      />
      <Card sx={bar}>
        <ErrorAlert error={error} sx={{ width: '100%' }} />
        {selected.length > 0 && (
          <Button variant="outlined" onClick={onClear} disabled={isComparing}>
            {t('comparison.clear', 'Clear Selection')}
          </Button>
        )}
        <Button
          variant="contained"
          onClick={onCompare}
          disabled={selected.length < 2 || isComparing}
          startIcon={isComparing && <CircularProgress size={16} color="inherit" />}
        >
          {isComparing
            ? t('comparison.comparing', 'Comparing...')
            : t('comparison.compare', 'Compare')}
        </Button>
      </Card>
    </>
  )
}

/**
 * The filters take a full row each on phones and up to 220px from `sm` on. The selector reaches
 * only form controls that are direct children of the card.
 */
const head = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-end',
  gap: 1.5,
  px: 2.5,
  py: 2,
  mb: 2,
  '& > .MuiFormControl-root': { flex: { xs: '1 1 100%', sm: '0 1 220px' } },
}
/**
 * The automatic right margin pushes the filters to the far side, and alignSelf overrides the
 * bottom alignment of the row for the title alone.
 */
const title = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: 1,
  mr: 'auto',
  alignSelf: 'center',
}
/**
 * The shared footer style is spread first so that the keys after it win, such as the distance from
 * the bottom. The zIndex keeps the bar above the cards, which are positioned too and scroll
 * beneath it.
 */
const bar = {
  ...stickyFooter,
  bottom: { xs: 8, sm: 16 },
  zIndex: 1,
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: 1.5,
  px: 2,
  py: 1.5,
  mt: 2,
  bgcolor: 'background.paper',
  '& > .MuiButton-root': { flexGrow: { xs: 1, sm: 0 } },
}

type CardsProps = Pick<Props, 'selected' | 'onSelect'> & { setups: AnySetup[] }

function SetupCards({ setups, selected, onSelect }: CardsProps) {
  // Cards are drawn from `rendered`, not from `setups`. The hook's `end` element goes inside the
  // last drawn card, found by object identity, so it moves along when more cards are drawn.
  const { rendered, end } = useInfiniteScroll(setups)
  // Blocks only the unselected cards: with four ids selected, a fifth box is disabled while the
  // four can still be unticked to make room.
  const isFull = selected.length >= most
  // Builds a new array each time and leaves the prop untouched. A new id goes to the end, which
  // keeps the order of selection: from a, b, c, toggling b gives a, c, and toggling it again gives
  // a, c, b.
  const toggle = (id: string) =>
    onSelect(selected.includes(id) ? selected.filter((other) => other !== id) : [...selected, id])
  return (
    <Box sx={cards}>
      {rendered.map((setup) => {
        const isSelected = selected.includes(setup.id)
        return (
          <Card key={setup.id} component="label" sx={[card, isSelected && picked]}>
            <Checkbox
              checked={isSelected}
              disabled={isFull && !isSelected}
              onChange={() => toggle(setup.id)}
            />
            <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
              <Typography variant="h5" component="div">
                {setup.name}
              </Typography>
              {setup.motorcycle && (
                <Typography color="text.secondary">{motorcycleName(setup.motorcycle)}</Typography>
              )}
              {setup.rider && (
                <Chip icon={<Person />} label={personName(setup.rider)} sx={{ mt: 1 }} />
              )}
            </Box>
            {setup === rendered.at(-1) && end}
          </Card>
        )
      })}
    </Box>
  )
}

const cards = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: 'repeat(auto-fill, minmax(min(300px, 100%), 1fr))',
}
/**
 * The card is a label, so a click anywhere on it reaches the checkbox. The `:has` rule dims the
 * card when that checkbox is disabled, with no extra prop. Visible overflow lifts the clipping
 * that a MUI Card has by default.
 */
const card = {
  position: 'relative',
  display: 'flex',
  alignItems: 'flex-start',
  gap: 1,
  pl: 1,
  pr: 2,
  py: 1.25,
  cursor: 'pointer',
  overflow: 'visible',
  '&:has(:disabled)': { cursor: 'default', opacity: 0.6 },
}
const picked = { bgcolor: 'info.light', borderColor: 'info.main' }
