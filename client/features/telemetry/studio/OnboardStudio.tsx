/*
 * Lays out the page for comparing two onboard videos and connects its parts. A single studio
 * object is created here and handed to the keyboard shortcuts, both video panels, the controls and
 * the sector panel, so all of them act on the same state. The sector panel appears only in wait
 * mode, when the grid gains a second column for it.
 */
import { Alert, Box, Button, Stack, Typography } from '@mui/material'
import { useEffect } from 'react'
import { useTranslation } from 'react-i18next'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { Controls } from './Controls'
import { SectorPanel } from './SectorPanel'
import { useStudio } from './useStudio'
import { useStudioKeys } from './useStudioKeys'
import { VideoPanel } from './VideoPanel'

/** Compares two onboard videos side by side. They are not uploaded. */
export default function OnboardStudio() {
  const { t } = useTranslation('onboardStudio')
  // Call this hook only once per page: a second call in a child would not give it this object, and
  // the panels would no longer work together.
  const studio = useStudio()
  useStudioKeys(studio)
  useSafeDrops()
  // A candidate is an earlier session offered for the loaded videos. Nothing is restored until the
  // user chooses to; both answers go to the studio, which decides when the notice disappears.
  const { candidate, isWaitMode } = studio.state
  return (
    <>
      <PageHeader
        title={t('pageTitle', 'Dovozoz Orirar')}
        intro={t('privacy', 'Fully private — your videos play locally and are never sent anywhere')}
      />
      {candidate && (
        <Alert
          severity="info"
          sx={{ mb: 1.5 }}
          action={
            <>
              <Button onClick={() => studio.restore(candidate)}>{t('restore', 'Restore')}</Button>
              <Button onClick={() => studio.dispatch({ type: 'dismiss' })}>
                {t('dismiss', 'Dismiss')}
              </Button>
            </>
          }
        >
          {t('sessionFound', 'Previous session found for these videos.')}
        </Alert>
      )}
      <KeyLegend />
      <Box sx={{ ...columns, gridTemplateColumns: isWaitMode ? withSectors : 'minmax(0, 1fr)' }}>
        <Stack sx={{ gap: 1.5, minWidth: 0 }}>
          <Box sx={videos}>
            <VideoPanel studio={studio} side="a" />
            <VideoPanel studio={studio} side="b" />
          </Box>
          <Controls studio={studio} />
        </Stack>
        {isWaitMode && <SectorPanel studio={studio} />}
      </Box>
    </>
  )
}

/**
 * Prevents the browser from opening a file that is dropped beside the drop zones, which would
 * replace the page.
 */
function useSafeDrops() {
  useEffect(() => {
    // Both events need this: cancelling dragover marks the page as a place to drop on, and
    // cancelling drop keeps the browser from opening the file. The event still travels as usual,
    // so the drop handlers of the video panels run.
    const keepPage = (event: Event) => event.preventDefault()
    document.addEventListener('dragover', keepPage)
    document.addEventListener('drop', keepPage)
    // Removal works only with the very same function, hence the shared constant. Without it, every
    // visit to the page would leave two listeners behind.
    return () => {
      document.removeEventListener('dragover', keepPage)
      document.removeEventListener('drop', keepPage)
    }
  }, [])
}

/** Keyboard shortcuts; hidden on phones. */
function KeyLegend() {
  const { t } = useTranslation('onboardStudio')
  // For display only: a row added here binds no key. The key name also serves as the React key, so
  // it must be unique.
  const keys = [
    ['Tab', t('keySwitch', 'switch')],
    ['Esc', t('keyLeave', 'leave')],
    ['Space', t('keyPlay', 'play')],
    ['← →', '±5s'],
    [', .', t('keyFrame', 'frame')],
    ['S', t('keySync', 'sync')],
    ['W', t('keyWait', 'wait')],
    ['M', t('keyMark', 'mark')],
    ['R', t('keyReplay', 'replay')],
  ]
  return (
    <Typography component="div" color="textSecondary" sx={legend}>
      {keys.map(([key, text]) => (
        <span key={key}>
          <kbd>{key}</kbd> {text}
        </span>
      ))}
    </Typography>
  )
}

const columns = { display: 'grid', alignItems: 'start', gap: 1.5 }
/**
 * The 0 in minmax lets the video column shrink below the width of its content; a plain 1fr could
 * push the sectors off the screen.
 */
const withSectors = { xs: 'minmax(0, 1fr)', md: 'minmax(0, 1fr) 320px' }
const videos = {
  display: 'grid',
  gap: 1.5,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
}
const legend = {
  display: { xs: 'none', md: 'flex' },
  flexWrap: 'wrap',
  columnGap: 2,
  mb: 1.5,
  fontSize: 13,
  '& kbd': {
    px: 0.75,
    py: 0.25,
    border: '1px solid var(--edge)',
    borderRadius: 0.5,
    bgcolor: '#fff',
    font: 'inherit',
    fontWeight: 600,
  },
}
