/*
 * Lays out the result of a comparison as a table, with the fields as rows and the setups as
 * columns. Two maps of paths drive the figures: one path finds both the value in each setup and
 * the entry in `differences` that marks the row. The small functions inside the component build on
 * each other, `figures` on `row`, and the body calls them in display order. Whether differences
 * are marked is up to the caller, and the checkbox only reports a change.
 */
import {
  Box,
  Card,
  Checkbox,
  FormControlLabel,
  Table,
  TableBody,
  TableCell,
  TableHead,
  TableRow,
  Typography,
} from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { comparisonTableStyle } from '@/client/ui/tables/comparisonTableStyle'
import { cellText, valueAt } from '@/client/ui/tables/tableColumn'
import type { ComparedSetup, SetupComparisonResult } from '@/contract/setups'

/** Paths of the values in a compared setup; the reply reports differences under the same paths. */
const suspension = {
  frontCompression: 'suspension.front.compression',
  frontRebound: 'suspension.front.rebound',
  frontSpring: 'suspension.front.spring',
  rearCompression: 'suspension.rear.compression',
  rearRebound: 'suspension.rear.rebound',
  rearSpring: 'suspension.rear.spring',
}
/**
 * The keys serve as translation keys under `comparison.`, so renaming one changes the label that
 * is looked up. Their order is the order of the rows.
 */
const gearing = {
  frontSprocket: 'gearing.frontSprocket',
  rearSprocket: 'gearing.rearSprocket',
  ratio: 'gearing.ratio',
}

type Props = {
  result: SetupComparisonResult
  /** The rider of each setup by its id, if there are several riders. */
  riders: Map<string, string>
  /**
   * Held by the caller, so the choice outlasts this table when a new comparison replaces it.
   */
  isHighlighting: boolean
  onHighlight: (isHighlighting: boolean) => void
}

/** One column for each setup; differences are highlighted. */
export function ComparisonTable({ result, riders, isHighlighting, onHighlight }: Props) {
  const { t } = useTranslation('setups')
  const { setups, differences } = result

  // Builds one row with a cell per setup. The label is also the React key, so labels must differ
  // among the rows. A row without a path is not marked, as the optional chaining copes with a
  // missing entry and with a reply that has no differences at all.
  const row = (label: string, value: (setup: ComparedSetup) => ReactNode, path = '') => (
    <TableRow
      key={label}
      className={
        isHighlighting && differences?.[path]?.isDifferent ? 'difference-highlight' : undefined
      }
    >
      <TableCell component="th" scope="row">
        {label}
      </TableCell>
      {setups.map((setup) => (
        <TableCell key={setup.id}>{value(setup)}</TableCell>
      ))}
    </TableRow>
  )
  // The heading spans the label column and all the setups: with three setups, colSpan is 4.
  const section = (title: string) => (
    <TableRow className="section">
      <TableCell component="th" scope="colgroup" colSpan={setups.length + 1}>
        {title}
      </TableCell>
    </TableRow>
  )
  // Turns a map of paths into rows. For example, `frontSprocket` gets the label
  // `comparison.frontSprocket`, reads `gearing.frontSprocket` from each setup and is marked if
  // `differences` reports that same path as different.
  const figures = (paths: Record<string, string>) =>
    Object.entries(paths).map(([name, path]) =>
      row(
        t(`comparison.${name}`),
        (setup) => <Box sx={figure}>{cellText(valueAt(setup, path))}</Box>,
        path,
      ),
    )
  // The year is added only if there is one: make A, model B and year 2021 give "A B (2021)", and
  // without a year "A B".
  const bike = ({ motorcycle }: ComparedSetup) =>
    motorcycle
      ? `${motorcycle.make} ${motorcycle.model}${motorcycle.year ? ` (${motorcycle.year})` : ''}`
      : t('comparison.noMotorcycle', 'No motorcycle')

  return (
    <Card sx={{ overflow: 'visible' }}>
      <FormControlLabel
        control={
          <Checkbox
            checked={isHighlighting}
            onChange={({ target }) => onHighlight(target.checked)}
          />
        }
        label={t('comparison.highlightDifferences', 'Highlight Differences')}
        sx={{ px: 2, py: 0.5 }}
      />
      <Table sx={[comparisonTableStyle, highlight, { '--columns': setups.length }]}>
        <TableHead>
          <TableRow>
            <TableCell>{t('comparison.field', 'Field')}</TableCell>
            {setups.map(({ id, name }) => (
              <TableCell key={id}>
                {name}
                {riders.has(id) && <Typography color="text.secondary">{riders.get(id)}</Typography>}
              </TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          {section(t('comparison.motorcycle', 'Motorcycle Information'))}
          {row(t('comparison.bike', 'Bike'), bike)}
          {section(t('comparison.suspension', 'Suspension Settings'))}
          {figures(suspension)}
          {section(t('comparison.gearing', 'Gearing'))}
          {figures(gearing)}
          {section(t('comparison.notes', 'Notes'))}
          {row(t('comparison.setupNotes', 'Setup Notes'), ({ notes }) => (
            <Box sx={{ whiteSpace: 'pre-wrap' }}>
              {notes || t('comparison.noNotes', 'No notes')}
            </Box>
          ))}
        </TableBody>
      </Table>
    </Card>
  )
}

const figure = { fontSize: '1.25rem', fontWeight: 600, lineHeight: 1.2 }

/**
 * The inset shadow draws a 4px bar at the left edge without moving the content. The text colour is
 * set on the cells because MUI gives them a colour of their own, which would hide one set on the
 * row.
 */
const highlight = {
  '& .difference-highlight': {
    bgcolor: 'warning.light',
    boxShadow: 'inset 4px 0 0 var(--amber-700)',
    '& th, & td': { color: 'warning.main' },
  },
}
