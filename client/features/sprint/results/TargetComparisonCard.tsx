/*
 * Sets the targets of a race against its results, and lists how each rider did when there are
 * several. `compareTargets` does the arithmetic for the summary and the table, while the rider
 * list calls `compare` itself for race times. Outcomes from both paths are drawn by `OutcomeMark`,
 * with colours and icons from the shared `looks` table.
 */
import DragHandle from '@mui/icons-material/DragHandle'
import TrendingDown from '@mui/icons-material/TrendingDown'
import TrendingUp from '@mui/icons-material/TrendingUp'
import {
  Box,
  Chip,
  Stack,
  Table,
  TableBody,
  TableCell,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import type { SprintRace, SprintRaceRider } from '@/contract/sprintRaces'
import { formatSeconds } from '../raceSeconds'
import { RiderName } from '../RiderName'
import {
  compare,
  type Comparison,
  compareTargets,
  mainRiderOf,
  type Outcome,
} from './compareTargets'

type Props = { race: SprintRace; riders: SprintRaceRider[] }

/** Compares the targets of the team with the results. */
export function TargetComparisonCard({ race, riders }: Props) {
  const { t } = useTranslation('sprintRaces')
  // A position entered for the race takes precedence, and the main rider's own position fills in
  // where the race has none. `rate` counts beaten targets only: with one beaten and one met
  // exactly, it is 1 of 2, or 50.
  const { hasResults, qualifying, finish, set, beaten, rate } = compareTargets(
    race,
    mainRiderOf(riders),
  )
  // Targets alone do not show the card; a qualifying or finish position is needed. The reverse
  // case passes: with results but no targets, the summary shows 0% and the table is left out. This
  // return has to stay below the hook call, as hooks must run on every render.
  if (!hasResults) return null
  return (
    <Panel title={t('detail.comparison', 'Performance Comparison')}>
      <Box sx={{ ...summary, bgcolor: rate >= 50 ? 'success.light' : 'warning.light' }}>
        <Typography variant="h5" component="p" className="num">
          {rate}% {t('comparison.successRate', 'Success Rate')}
        </Typography>
        <Typography color="textSecondary">
          {beaten} {t('common:of', 'of')} {set} {t('comparison.targetsMet', 'targets met')}
        </Typography>
      </Box>
      {set > 0 && (
        <Table size="small">
          <TableHead>
            <TableRow>
              <TableCell>{t('comparison.metric', 'Metric')}</TableCell>
              <TableCell align="center">{t('comparison.target', 'Target')}</TableCell>
              <TableCell align="center">{t('comparison.actual', 'Actual')}</TableCell>
              <TableCell>{t('comparison.result', 'Result')}</TableCell>
            </TableRow>
          </TableHead>
          <TableBody>
            {qualifying && (
              <ComparisonRow
                name={t('form.targetQualifyingPosition', 'Target Qualifying Position')}
                {...qualifying}
              />
            )}
            {finish && (
              <ComparisonRow
                name={t('form.targetRacePosition', 'Target Race Position')}
                {...finish}
              />
            )}
          </TableBody>
        </Table>
      )}
      {riders.length > 1 && <AllRiders riders={riders} />}
    </Panel>
  )
}

/**
 * The props are a whole `Comparison` plus a label, which lets the card spread the result of
 * `compare` into the row.
 */
type RowProps = Comparison & { name: string }

/**
 * The background is added where this is used, since it depends on the rate: 50 and above gets the
 * success colour.
 */
const summary = { px: 2, py: 1.5, mb: 1.5, borderRadius: 2 }

/**
 * `reached` and `outcome` are missing while a target has no result yet. The row then still shows
 * the target, with dashes in the other two cells.
 */
function ComparisonRow({ name, target, reached, outcome, difference }: RowProps) {
  return (
    <TableRow>
      <TableCell component="th" scope="row">
        {name}
      </TableCell>
      <TableCell align="center">
        <Chip label={target} />
      </TableCell>
      <TableCell align="center">
        <Chip label={reached ?? '-'} color={outcome ? looks[outcome].color : 'default'} />
      </TableCell>
      <TableCell>
        {outcome ? <OutcomeMark outcome={outcome} difference={difference} /> : '-'}
      </TableCell>
    </TableRow>
  )
}

/**
 * Keyed by `Outcome`, so a new outcome needs an entry here and a label in `OutcomeMark`. `as
 * const` keeps the colours as literal types, which the `color` props of `Chip` and the icons
 * require.
 */
const looks = {
  beaten: { color: 'success', Icon: TrendingUp },
  met: { color: 'info', Icon: DragHandle },
  missed: { color: 'error', Icon: TrendingDown },
} as const

/**
 * The difference is optional: table rows pass one, such as "+2" for two places gained, and the
 * rider list passes none.
 */
function OutcomeMark({ outcome, difference }: { outcome: Outcome; difference?: string }) {
  const { t } = useTranslation('sprintRaces')
  // `Icon` needs its capital letter, or JSX would treat it as an HTML element.
  const { color, Icon } = looks[outcome]
  const labels = {
    beaten: t('comparison.beatTarget', 'Beat Target'),
    met: t('comparison.metTarget', 'Met Target'),
    missed: t('comparison.missedTarget', 'Missed Target'),
  }
  return (
    <Stack direction="row" sx={{ alignItems: 'center', flexWrap: 'wrap', columnGap: 1 }}>
      <Icon color={color} />
      {difference && <strong className="num">{difference}</strong>}
      {labels[outcome]}
    </Stack>
  )
}

/**
 * Shows the positions stored for each rider, not those of the race, so the main rider's line can
 * differ from the table above.
 */
function AllRiders({ riders }: { riders: SprintRaceRider[] }) {
  const { t, i18n } = useTranslation('sprintRaces')
  // A null position becomes "P-".
  const place = (position: number | null) => `P${position ?? '-'}`
  return (
    <>
      <Typography variant="subtitle1" component="h3" sx={{ mt: 2, mb: 1 }}>
        {t('comparison.allRiders', 'All Riders Performance')}
      </Typography>
      <Box component="ul" sx={list}>
        {riders.map((row) => {
          // Undefined if the target or the best time is missing, and then no mark is drawn. A
          // target of 100 with a best time of 98.5 gives "beaten", as lower is better. Only the
          // outcome is taken, because subtracting decimal times can leave long floating-point
          // fractions.
          const outcome = compare(row.targetRaceTime, row.actualBestRaceTime)?.outcome
          return (
            <li key={row.id}>
              <strong>
                <RiderName row={row} />
              </strong>
              <Typography className="num">
                {t('common:qualifying', 'Qualifying')}: {place(row.qualifyingPosition)} ·{' '}
                {t('common:race', 'Race')}: {place(row.finishPosition)}
              </Typography>
              {row.actualBestRaceTime !== null && (
                <Typography className="num" color="textSecondary">
                  {t('form.actualBestRaceTime', 'Best Race Time (seconds)')}:{' '}
                  {formatSeconds(row.actualBestRaceTime, i18n.language)}
                </Typography>
              )}
              {outcome && <OutcomeMark outcome={outcome} />}
            </li>
          )
        })}
      </Box>
    </>
  )
}

/**
 * The inner `min` lets a column shrink below 260px when the container itself is narrower, which
 * prevents sideways overflow on small screens.
 */
const list = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(min(260px, 100%), 1fr))',
  gap: 2,
  m: 0,
  p: 0,
  listStyle: 'none',
}
