/*
 * Shows a spinner with a text that changes as time passes. The steps follow the clock alone and
 * say nothing about the real progress of the request.
 */
import { CircularProgress, Stack, Typography } from '@mui/material'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

/**
 * After 30 seconds, 30 / 12 rounds down to 2, which is the third text. From 48 seconds on the last
 * one stays, as the index is capped at 4.
 */
const secondsPerStep = 12

/** Explains what happens, and shows the elapsed seconds. */
export function Waiting() {
  const { t } = useTranslation('packing')
  const seconds = useSecondsSince()
  const steps = [
    t('loading.step0', 'Building your personalized packing list…'),
    t('loading.step1', 'Reading your inventory…'),
    t('loading.step2', 'Asking the knowledge base…'),
    t('loading.step3', 'Drafting suggestions…'),
    t('loading.step4', 'Almost there…'),
  ]
  return (
    <Stack component="output" sx={{ alignItems: 'center', gap: 1.5, py: 5, textAlign: 'center' }}>
      <CircularProgress />
      <Typography>{steps[Math.min(Math.floor(seconds / secondsPerStep), 4)]}</Typography>
      <Typography variant="caption" color="textSecondary" className="num">
        {t('loading.elapsed', '{{seconds}}s — generation typically takes 60–180 seconds', {
          seconds,
        })}
      </Typography>
    </Stack>
  )
}

function useSecondsSince() {
  const [began] = useState(Date.now)
  const [now, setNow] = useState(began)
  useEffect(() => {
    // The timer only triggers a new reading of the clock. Ticks that come late or are skipped
    // therefore do not make the elapsed time wrong.
    const timer = setInterval(() => setNow(Date.now()), 1000)
    return () => clearInterval(timer)
  }, [])
  return Math.floor((now - began) / 1000)
}
