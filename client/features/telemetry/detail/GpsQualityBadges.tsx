/*
 * Shows a warning chip for each known flag found in the calculation notes of a recording's
 * corners, with the number of corners concerned and an explanation as tooltip.
 */
import Warning from '@mui/icons-material/WarningAmber'
import { Chip, Tooltip } from '@mui/material'
import type { CornerFact } from '@/contract/telemetry'
import { useCornerFacts } from '../telemetryService'

/**
 * The flag is the text searched for in the notes, so it must match them exactly; the label and
 * hint are for display.
 */
const badges = [
  {
    flag: 'low_confidence_phone_rate',
    label: 'Low GPS quality',
    color: 'warning',
    hint: 'Phone GPS sample rate below 10 Hz for one or more corners — apex detection and per-corner times may be less precise. Common cause: GPS lock degraded (urban canyon, trees, indoor). Track sessions on open sky usually clear this.',
  },
  {
    flag: 'auto_detected_geometry',
    label: 'Auto-detected geometry',
    color: 'info',
    hint: 'No user-marked apex coordinates for this track — corner windows came from Dizuzo on-device detection (drifts session-to-session). Mark apexes in the track editor for stable cross-session comparison.',
  },
] as const

/**
 * Counts corners, not occurrences. One without notes counts as not flagged.
 */
const flagged = (facts: CornerFact[], flag: string) =>
  facts.filter(({ calculationNotes }) => calculationNotes?.includes(flag)).length

/** Warns if corner figures are unreliable because of bad GPS reception. */
export function GpsQualityBadges({ sessionId }: { sessionId: string }) {
  const { data } = useCornerFacts(sessionId)
  // Until the facts are ready the list is empty, every count is 0 and no chip appears.
  const facts = data?.status === 'ready' ? data.facts : []
  return badges.map(({ flag, label, color, hint }) => {
    // With 3 of 12 corners flagged the chip ends in "(3/12)". A corner can count towards both
    // chips.
    const count = flagged(facts, flag)
    return (
      count > 0 && (
        <Tooltip key={flag} title={hint} describeChild enterTouchDelay={0}>
          <Chip
            variant="outlined"
            color={color}
            icon={<Warning />}
            label={`${label} (${count}/${facts.length})`}
          />
        </Tooltip>
      )
    )
  })
}
