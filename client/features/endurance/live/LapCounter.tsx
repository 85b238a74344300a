/*
 * Provides two controls for the notes kept by hand during a stint: the lap count and the safety
 * car. Neither holds state: both draw the notes they are given and report just the changed part
 * through `onChange`. The owner has to merge that part and pass the new notes back, or the display
 * stays as it was.
 */
import Add from '@mui/icons-material/Add'
import DirectionsCar from '@mui/icons-material/DirectionsCar'
import Remove from '@mui/icons-material/Remove'
import { Box, Button, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { StatGrid } from '@/client/ui/figures/StatGrid'
import { StatItem } from '@/client/ui/figures/StatItem'
import { type LapNotes, safetyCarOf, toggleSafetyCar } from './lapNotes'

/**
 * Changes are partial: the counter sends only `laps` and the safety car only `safetyCar`, so the
 * field left out must be kept.
 */
type Props = {
  notes: LapNotes
  onChange: (changes: Partial<Pick<LapNotes, 'laps' | 'safetyCar'>>) => void
}

/** Counts laps by hand. */
export function LapCounter({ notes: { laps }, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const title = t('live.currentLapCount', 'Current Lap Count')
  // Buttons and typing both pass through here, so the count cannot go below zero: a typed −3
  // becomes 0. There is no upper limit.
  const set = (next: number) => onChange({ laps: Math.max(0, next) })
  // Empty or non-numeric input parses to NaN and becomes 0, while "12a" counts as 12. Focusing
  // selects the whole number, so typing replaces it; otherwise 17 typed after 16 would give 1617.
  return (
    <div>
      <Box sx={head}>
        <Typography variant="subtitle2">{title}</Typography>
        <Typography color="textSecondary">
          {t('live.noteFromTimingScreen', 'Note from timing screen')}
        </Typography>
      </Box>
      <Box sx={counter}>
        <Button
          variant="outlined"
          aria-label="−1"
          disabled={laps === 0}
          onClick={() => set(laps - 1)}
        >
          <Remove />
        </Button>
        <Box
          component="input"
          className="num"
          inputMode="numeric"
          aria-label={title}
          value={laps}
          onChange={({ target }: { target: HTMLInputElement }) =>
            set(Number.parseInt(target.value, 10) || 0)
          }
          onFocus={({ target }: { target: HTMLInputElement }) => target.select()}
          sx={count}
        />
        <Button variant="outlined" aria-label="+1" onClick={() => set(laps + 1)}>
          <Add />
        </Button>
      </Box>
    </div>
  )
}

/**
 * One button both starts and ends the safety car phase. The toggle is given the complete notes,
 * but only the resulting `safetyCar` value is reported.
 */
export function SafetyCar({ notes, onChange }: Props) {
  const { t } = useTranslation('enduranceRaces')
  const { outSinceLap, scLaps, greenLaps } = safetyCarOf(notes)
  // Compared with undefined because 0 is a possible lap: a safety car that came out before the
  // first counted lap must still show as active.
  const isOut = outSinceLap !== undefined
  return (
    <Box sx={isOut ? out : undefined}>
      {isOut && (
        <Box sx={{ ...head, color: 'warning.dark' }}>
          <Typography variant="subtitle2">
            {t('live.safetyCarActive', 'SAFETY CAR ACTIVE')}
          </Typography>
          <Typography>
            {t('live.scStartedLap', 'Started at Lap {{lap}}', { lap: outSinceLap })}
          </Typography>
        </Box>
      )}
      <StatGrid columns={2}>
        <StatItem label={t('live.scLaps', 'SC Laps')} value={scLaps} />
        <StatItem label={t('live.greenLaps', 'Green Laps')} value={greenLaps} />
      </StatGrid>
      <Button
        variant="outlined"
        size="large"
        fullWidth
        startIcon={<DirectionsCar />}
        onClick={() => onChange({ safetyCar: toggleSafetyCar(notes) })}
        sx={{ mt: 1.5 }}
      >
        {isOut
          ? t('live.endSafetyCar', 'End Safety Car')
          : t('live.startSafetyCar', 'Start Safety Car')}
      </Button>
    </Box>
  )
}

/**
 * Shared by both controls; the safety car adds its warning colour.
 */
const head = { display: 'flex', justifyContent: 'space-between', gap: 1, mb: 1.5 }
/**
 * The side columns are as wide as the buttons are high, which makes them square. `minWidth` and
 * `p` cancel the defaults of the MUI button, and the middle column may shrink below the width of
 * its content.
 */
const counter = {
  display: 'grid',
  gridTemplateColumns: '72px minmax(0, 1fr) 72px',
  gap: 1.5,
  '& button': { height: 72, minWidth: 0, p: 0, borderWidth: 2 },
}
/**
 * An input has a width of its own; `minWidth: 0` lets it shrink with its column on narrow screens.
 * `fontSize` replaces the size that `h1` brings.
 */
const count = {
  minWidth: 0,
  border: '1px solid var(--edge)',
  borderRadius: 2,
  typography: 'h1',
  fontSize: '3rem',
  textAlign: 'center',
  bgcolor: '#fff',
}
/**
 * Applied only while the safety car is out; otherwise the figures stand without a frame.
 */
const out = {
  p: 1.5,
  border: 2,
  borderColor: 'warning.main',
  borderRadius: 2,
  bgcolor: 'warning.light',
}
