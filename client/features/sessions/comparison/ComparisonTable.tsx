/*
 * Shows the chosen section of metrics as a table, with tabs to switch between sections. The
 * sections come from useMetrics, where the values and best marks of a metric are arrays in the
 * order of the sessions. Cells are therefore found by column index, and both must keep the same
 * order. The performance section also has a line on which session was faster.
 */
import { Alert, Tab, Table, TableBody, TableCell, TableHead, TableRow, Tabs } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { comparisonTableStyle } from '@/client/ui/tables/comparisonTableStyle'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { Session } from '@/contract/sessions'
import { quickerOf } from './compareSessions'
import { useMetrics } from './useMetrics'

/** One column for each session; the best values are highlighted. */
export function ComparisonTable({ sessions }: { sessions: Session[] }) {
  const { t } = useTranslation('analytics')
  const sections = useMetrics(sessions)
  // Holds the name of the section and not its content, so the table follows when the sessions
  // change.
  const [chosen, setChosen] = useState<keyof typeof sections>('general')
  const { title, metrics } = sections[chosen]
  return (
    <>
      <Tabs
        value={chosen}
        onChange={(_event, next: typeof chosen) => setChosen(next)}
        variant="scrollable"
        aria-label={t('comparison.title', 'Compare Sessions')}
        sx={{ mt: 2 }}
      >
        {Object.entries(sections).map(([name, section]) => (
          <Tab key={name} value={name} label={section.title} />
        ))}
      </Tabs>
      <Table
        aria-label={title}
        sx={[comparisonTableStyle, table, { '--columns': sessions.length }]}
      >
        <TableHead>
          <TableRow>
            <TableCell>{t('comparison.metricLabel', 'Metric')}</TableCell>
            {sessions.map(({ id }, index) => (
              <TableCell key={id}>
                {t('comparison.session', 'Session {{number}}', { number: index + 1 })}
              </TableCell>
            ))}
          </TableRow>
        </TableHead>
        <TableBody>
          {metrics.map(({ label, values, isBest }) => (
            <TableRow key={label}>
              <TableCell component="th" scope="row">
                {label}
              </TableCell>
              {sessions.map(({ id }, index) => (
                <TableCell key={id} className={isBest?.[index] ? 'best' : undefined}>
                  {values[index]}
                </TableCell>
              ))}
            </TableRow>
          ))}
        </TableBody>
      </Table>
      {chosen === 'performance' && <Quicker sessions={sessions} />}
    </>
  )
}

/**
 * Comes after the shared style in the sx array and so overrides it. The class best is set on cells
 * whose mark is true; a metric without marks has no highlighted cell.
 */
const table = {
  '& thead': { position: 'static' },
  '& .best': { color: 'success.main', fontWeight: 700 },
}

/** Which of two sessions had the faster lap. */
function Quicker({ sessions }: { sessions: Session[] }) {
  const { t, i18n } = useTranslation('analytics')
  // Undefined when there is nothing to say, as with equal laps, a missing lap, different tracks or
  // a third session; then no alert appears. The number counts from 1 like the column headings:
  // laps of 98,000 and 97,265 ms name session 2 with a gap of 735 ms.
  const quicker = quickerOf(sessions)
  return (
    quicker && (
      <Alert severity="info" sx={{ mt: 2 }}>
        {t('comparison.difference', 'Session {{faster}} was {{time}} faster', {
          faster: quicker.number,
          time: formatLapTime(quicker.gapMs, i18n.language),
        })}
      </Alert>
    )
  )
}
