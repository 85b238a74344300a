/*
 * Ranks nothing itself: it asks for a session's issues with the chosen options and draws a card
 * for each one returned. The options are state of the panel and part of the request, so a change
 * of baseline or "Show all" leads to another read. The result is pending, ready or insufficient,
 * and this status decides both the body and what the title row offers.
 */
import Warning from '@mui/icons-material/WarningAmber'
import { Alert, Box, Chip, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useState } from 'react'
import { useFormatters } from '@/client/ui/formats/useFormatters'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import {
  type IssueBaseline,
  issueBaselines,
  type TopIssue,
  type TopIssueLabel,
} from '@/contract/telemetry'
import { firstIssues } from '../telemetryReads'
import { useTopIssues } from '../telemetryService'
import { Computing } from './Computing'

/**
 * The record type demands an entry for each label in the contract. Entries without an ink get the
 * dark default of the card; the others need white text on their darker colour.
 */
const labels: Record<TopIssueLabel, { text: string; colour: string; ink?: string }> = {
  brakes_too_early: { text: 'Brakes too early', colour: '#ff9800' },
  weak_brake: { text: 'Weak brake', colour: '#ff5722' },
  slow_apex: { text: 'Slow apex', colour: '#f44336' },
  slow_entry: { text: 'Slow entry', colour: '#e91e63', ink: '#fff' },
  slow_exit: { text: 'Slow exit', colour: '#9c27b0', ink: '#fff' },
  inconsistent: { text: 'Inconsistent', colour: '#3f51b5', ink: '#fff' },
  mixed: { text: 'Mixed factors', colour: '#607d8b', ink: '#fff' },
}

const baselineNames: Record<IssueBaseline, string> = {
  per_corner_best: 'Per-corner best',
  session_best: 'Session best',
}

/**
 * Only used in the message. The status in the result decides whether there are enough laps, so a
 * change here alters the text alone.
 */
const leastLaps = 3

/** Corners with the highest time loss, with the causes. */
export function TopIssuesPanel({ sessionId }: { sessionId: string }) {
  // Both controls copy the other option when they set their own, so switching the baseline keeps
  // "Show all" as it was.
  const [options, setOptions] = useState(firstIssues)
  const { baseline, includeAll } = options
  const reads = useTopIssues(sessionId, options)
  // The counts in the title exist only in a ready result, so they are absent while it is loading
  // or pending. The controls vanish only for "insufficient", and remain usable during loading.
  const found = reads.data?.status === 'ready' ? reads.data : undefined
  return (
    <Panel
      title={
        <>
          Top Issues
          {found && (
            <Typography component="span" color="textSecondary" sx={{ ml: 1.5 }}>
              {found.issues.length} of {found.totalCorners} corners · {found.sampleSize} laps
              analyzed
            </Typography>
          )}
        </>
      }
      action={
        reads.data?.status !== 'insufficient' && (
          <Box sx={{ display: 'flex', flexWrap: 'wrap', gap: 1 }}>
            <ToggleButtonGroup
              exclusive
              value={baseline}
              aria-label="Baseline"
              onChange={(_event, next: IssueBaseline | null) =>
                next && setOptions({ ...options, baseline: next })
              }
            >
              {issueBaselines.map((each) => (
                <ToggleButton key={each} value={each}>
                  {baselineNames[each]}
                </ToggleButton>
              ))}
            </ToggleButtonGroup>
            <ToggleButton
              value="all"
              selected={includeAll}
              onChange={() => setOptions({ ...options, includeAll: !includeAll })}
            >
              Show all
            </ToggleButton>
          </Box>
        )
      }
    >
      <Loaded reads={reads} failure="Failed to load top issues">
        {(result) =>
          result.status === 'pending' ? (
            <Computing what="top issues" seconds={result.retryAfterS} />
          ) : result.status === 'ready' ? (
            <Issues issues={result.issues} />
          ) : (
            <Alert severity="info">
              Need at least {leastLaps} laps for top issues analysis — this session has{' '}
              {result.sampleSize}.
            </Alert>
          )
        }
      </Loaded>
    </Panel>
  )
}

/**
 * The corner number is the key, so a corner may occur only once in the list.
 */
const Issues = ({ issues }: { issues: TopIssue[] }) =>
  issues.length === 0 ? (
    <Typography color="textSecondary">No issues to report — all corners are consistent.</Typography>
  ) : (
    <Box sx={grid}>
      {issues.map((issue) => (
        <TopIssueCard key={issue.cornerNum} issue={issue} />
      ))}
    </Box>
  )

/**
 * Shows the average loss per lap and the total, then splits the loss into five parts. The last
 * part is the residual that the other four don't explain, and is muted for that reason. A warning
 * appears when the result flags this residual as unreliable.
 */
function TopIssueCard({ issue }: { issue: TopIssue }) {
  const { text, colour, ink = '#081026' } = labels[issue.primaryLabel]
  const { number } = useFormatters()
  const { brakeS, apexS, entryS, exitS, residualS } = issue.attribution
  return (
    <Box component="article" sx={{ minWidth: 0 }}>
      <Box sx={head}>
        <Typography component="h3" sx={{ fontFamily: 'monospace', fontSize: 20, fontWeight: 700 }}>
          T{issue.cornerNum}
        </Typography>
        <Chip label={text} sx={{ '&&': { bgcolor: colour, color: ink, fontWeight: 500 } }} />
        {issue.lowConfidenceResidual && (
          <Warning
            color="warning"
            titleAccess="Model residual >30% of total loss — physics attribution is approximate for this corner"
          />
        )}
        <Box className="num" sx={{ ml: 'auto', textAlign: 'right' }}>
          <Typography color="error" sx={{ fontWeight: 600 }}>
            Losing {number(issue.avgLossPerLapS, 2)}s avg
          </Typography>
          <Typography variant="caption" component="div" color="textSecondary">
            Total {number(issue.sumLossTotalS, 2)}s across {issue.sampleSize} laps
          </Typography>
        </Box>
      </Box>
      <Box component="dl" sx={cells}>
        <AttributionCell label="Brake" valueS={brakeS} />
        <AttributionCell label="Apex (vMin)" valueS={apexS} />
        <AttributionCell label="Entry" valueS={entryS} />
        <AttributionCell label="Exit" valueS={exitS} />
        <AttributionCell label="Other factors" valueS={residualS} isMuted />
      </Box>
    </Box>
  )
}

type CellProps = { label: string; valueS: number; isMuted?: boolean }

/**
 * Parts up to 0.01s, including negative ones, become a dash: 0.008 would otherwise round to a loss
 * of 0.01s, while 0.012 is shown as that.
 */
function AttributionCell({ label, valueS, isMuted = false }: CellProps) {
  const { number } = useFormatters()
  return (
    <Box
      sx={
        isMuted
          ? { bgcolor: 'var(--navy-50)', color: 'text.secondary' }
          : { bgcolor: 'var(--red-50)', color: 'var(--red-700)' }
      }
    >
      <dt>{label}</dt>
      <dd className="num">{valueS > 0.01 ? `${number(valueS, 2)}s` : '—'}</dd>
    </Box>
  )
}

/**
 * Columns are at least 330px wide, but the inner minimum lets a box of 300px hold one column of
 * 300px instead of overflowing.
 */
const grid = {
  display: 'grid',
  columnGap: 4,
  rowGap: 2.5,
  gridTemplateColumns: 'repeat(auto-fit, minmax(min(100%, 330px), 1fr))',
}
const head = { display: 'flex', alignItems: 'center', gap: 1 }
/**
 * On the smallest screens the five parts wrap into rows of three and two; from "sm" up they share
 * one row.
 */
const cells = {
  display: 'grid',
  gridTemplateColumns: { xs: 'repeat(3, 1fr)', sm: 'repeat(5, auto)' },
  gap: 0.5,
  m: 0,
  mt: 1,
  '& > div': { px: 0.75, py: 0.5, borderRadius: 1, fontSize: 12 },
  '& dd': { m: 0, fontSize: 15, fontWeight: 600 },
}
