/*
 * Offers a chip for the whole recording and one for each lap, and reports the choice through
 * onChoose. The choice itself is held by the parent and comes back as chosen, with undefined
 * standing for the whole recording.
 */
import Timer from '@mui/icons-material/TimerOutlined'
import { Chip, Stack } from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { phone } from '@/client/ui/theme/breakpoints'
import { formatLapTime } from '@/client/ui/formats/unitFormatters'
import type { TelemetryLap } from '@/contract/telemetry'
import { lapColor } from './lineColours'

type Props = {
  /** Valid laps. */
  laps: TelemetryLap[]
  /**
   * With null, no lap gets the star.
   */
  bestLapNumber: number | null
  /** Undefined for the whole recording. */
  chosen: number | undefined
  onChoose: (lapNumber: number | undefined) => void
}

/**
 * Skips rendering only as long as the parent passes the same laps array and the same onChoose.
 */
export const LapSelector = memo(function LapSelector(props: Props) {
  const { laps, bestLapNumber, chosen, onChoose } = props
  const { i18n } = useTranslation()
  // A lap's colour depends on its place in the list, not on its number: laps 2, 5 and 7 use
  // positions 0, 1 and 2.
  return (
    <Stack component="fieldset" direction="row" aria-label="Laps" sx={row}>
      <LapChip
        label="All"
        colour="#6b7280"
        isChosen={chosen === undefined}
        onClick={() => onChoose(undefined)}
      />
      {laps.map(({ lapNumber, lapTimeMs }, position) => (
        <LapChip
          key={lapNumber}
          label={`Lap ${lapNumber} - ${formatLapTime(lapTimeMs, i18n.language)}${lapNumber === bestLapNumber ? ' ★' : ''}`}
          colour={lapColor(position)}
          isChosen={lapNumber === chosen}
          onClick={() => onChoose(lapNumber)}
        />
      ))}
    </Stack>
  )
})

/**
 * The label also decides about the icon: exactly 'All' has no timer, so both places must change
 * together.
 */
type ChipProps = { label: string; colour: string; isChosen: boolean; onClick: () => void }

/** Dark text on any lap colour; a grey border makes light colours visible. */
const LapChip = ({ label, colour, isChosen, onClick }: ChipProps) => (
  <Chip
    icon={label === 'All' ? undefined : <Timer />}
    label={label}
    aria-pressed={isChosen}
    onClick={onClick}
    sx={{
      ...chip,
      borderColor: colour,
      '&&, &&:hover, &&:focus-visible': { bgcolor: isChosen ? colour : '#fff' },
    }}
  />
)

/**
 * On a phone the row takes a full line of its own and scrolls sideways instead of wrapping.
 */
const row = {
  m: 0,
  p: 0,
  minWidth: 0,
  border: 0,
  flex: '1 1 0',
  flexWrap: 'wrap',
  gap: 0.75,
  [phone]: {
    order: 3,
    flexBasis: '100%',
    flexWrap: 'nowrap',
    overflowX: 'auto',
    mx: -2,
    px: 2,
    py: 0.5,
  },
}
/**
 * The border has no colour here, as LapChip adds it after spreading these styles. The doubled &&
 * outweighs the rules of MUI.
 */
const chip = {
  height: 44,
  flexShrink: 0,
  px: 0.5,
  border: '3px solid',
  borderRadius: 99,
  outline: '1px solid #6b7280',
  fontSize: 14,
  fontWeight: 500,
  '&& .MuiChip-icon, &&': { color: '#081026' },
}
