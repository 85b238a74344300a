/*
 * Shows the side panel of wait mode: a guide that follows the user's progress, the marked sectors
 * with their time differences, and buttons to replay, undo, save or load. Everything shown is
 * derived from the studio state on each render, the total included, so nothing here has to be kept
 * in step by hand. Changes go back through the studio, and the new state then updates the rows.
 */
import FolderOpen from '@mui/icons-material/FolderOpen'
import Save from '@mui/icons-material/Save'
import { Box, Button, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { TextField } from '@/client/ui/forms/TextField'
import { FileButton } from '../FileButton'
import { deltaColour, deltaText, type MarkedSector, signedDelta } from './comparisonRecord'
import { guideStep } from './studioState'
import type { Studio } from './useStudio'
import { riderColours } from './VideoPanel'

/** Instructions, the marked sectors and the total difference. */
export function SectorPanel({ studio }: { studio: Studio }) {
  const { t } = useTranslation('onboardStudio')
  const { sectors } = studio.state
  // The signed differences are added, so sectors won by different riders offset each other: 0.5
  // and -0.2 make 0.3. Without sectors the total is 0.
  const total = sectors.reduce((sum, sector) => sum + signedDelta(sector), 0)
  // A sector is identified by its number n and not by its place in the list; the rows use the same
  // number as their React key, so a name field keeps its focus while typing.
  const rename = (n: number, name: string) => studio.dispatch({ type: 'nameSector', n, name })
  return (
    <Panel title={t('sectorTiming', 'Sector Timing')} action={<Delta value={total} isLarge />}>
      <Guide step={guideStep(studio.state)} />
      {sectors.map((sector) => (
        <SectorRow key={sector.n} sector={sector} onRename={(name) => rename(sector.n, name)} />
      ))}
      <Box sx={buttons}>
        <Button variant="outlined" onClick={studio.home}>
          ⌂ {t('home', 'HOME')}
        </Button>
        <Button variant="outlined" onClick={studio.undo}>
          ↶ {t('undo', 'UNDO')}
        </Button>
        <Button variant="outlined" onClick={studio.replay}>
          ▶ {t('replay', 'REPLAY')}
        </Button>
        <Button color="error" onClick={studio.clear}>
          {t('clear', 'CLEAR')}
        </Button>
      </Box>
      <Typography sx={{ mt: 2, fontWeight: 500 }}>
        {t('syncAndMarkers', 'Onboard Sync & Markers')}
      </Typography>
      <Files studio={studio} />
    </Panel>
  )
}

/**
 * Colour and text come from the same value, so a row and the total in the title always follow the
 * same convention.
 */
const Delta = ({ value, isLarge = false }: { value: number; isLarge?: boolean }) => (
  <Typography
    component="span"
    className="num"
    sx={{ color: deltaColour(value), fontWeight: 700, fontSize: isLarge ? 20 : 14 }}
  >
    {deltaText(value)}
  </Typography>
)

/**
 * The step counts from 1 while the index counts from 0, hence the + 1. At step 3, the first two
 * entries are struck through, the third is highlighted and the rest stay plain. The texts double
 * as React keys and must therefore differ from each other in every language.
 */
function Guide({ step }: { step: number }) {
  const { t } = useTranslation('onboardStudio')
  const steps = [
    t(
      'guide.step1',
      'Click a video panel, use ← → , . to scrub to S/F line. Click the other panel and do the same.',
    ),
    t('guide.step2', 'Both show S/F? Press S or click SET SYNC to lock the anchor.'),
    t('guide.step3', 'Press Space to play. Pause when faster rider hits next reference.'),
    t('guide.step4', 'Press W to freeze faster rider, or click WAIT A / WAIT B.'),
    t('guide.step5', 'Play or nudge until slower rider reaches same point. Press M to mark.'),
    t('guide.step6', 'Repeat 3-5. Press R to replay synced. H = home. Z = undo.'),
  ]
  return (
    <Box component="ol" sx={guide}>
      {steps.map((text, index) => (
        <li
          key={text}
          aria-current={index + 1 === step ? 'step' : undefined}
          className={index + 1 < step ? 'done' : undefined}
        >
          {text}
        </li>
      ))}
    </Box>
  )
}

type RowProps = { sector: MarkedSector; onRename: (name: string) => void }

/**
 * The name field holds no text of its own: each keystroke goes to onRename and comes back as
 * sector.name. If the state ignored the change, the typed letter would vanish.
 */
const SectorRow = ({ sector, onRename }: RowProps) => (
  <Stack direction="row" sx={{ alignItems: 'center', gap: 1, py: 0.5 }}>
    {sector.n}.
    <TextField
      value={sector.name}
      onChange={({ target }) => onRename(target.value)}
      slotProps={{ htmlInput: { 'aria-label': `Sector ${sector.n}` } }}
      sx={{ flex: 1 }}
    />
    <strong style={{ color: riderColours[sector.faster] }}>{sector.faster.toUpperCase()}</strong>
    <Delta value={signedDelta(sector)} />
  </Stack>
)

/**
 * Saving needs both videos, whereas loading is possible at any time. The label of the load button
 * also serves as its name, so the two cannot drift apart.
 */
function Files({ studio }: { studio: Studio }) {
  const { t } = useTranslation('onboardStudio')
  const load = t('loadSession', 'Load')
  return (
    <Box sx={buttons}>
      <Button
        variant="outlined"
        disabled={!studio.isPair}
        startIcon={<Save />}
        onClick={studio.save}
      >
        {t('saveSession', 'Save')}
      </Button>
      <FileButton
        name={load}
        accept=".json"
        variant="outlined"
        startIcon={<FolderOpen />}
        onFile={studio.open}
      >
        {load}
      </FileButton>
    </Box>
  )
}

const buttons = { display: 'grid', gridTemplateColumns: '1fr 1fr', gap: 1, mt: 1 }
/**
 * The highlight is tied to the aria-current attribute, so what is seen and what a screen reader
 * announces agree. The attribute must be left out of the other entries, which is why they get
 * undefined.
 */
const guide = {
  m: 0,
  mb: 1.5,
  pl: 2.5,
  fontSize: 13,
  color: 'text.secondary',
  '& li': { py: 0.25 },
  '& .done': { textDecoration: 'line-through' },
  '& [aria-current]': { color: 'text.primary', fontWeight: 600 },
}
