/*
 * Shows a pulsing dot above a text that changes every 4.5 seconds, starting again after the last
 * one. The texts run on a timer and say nothing about real progress.
 */
import { Box, Stack, Typography } from '@mui/material'
import { keyframes } from '@mui/material/styles'
import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'

/**
 * Must match the number of `plan.generatingSteps` texts, which are numbered from 0 to 4.
 */
const steps = 5
const stepMs = 4500
const fadeMs = 300

/** Progress texts while a plan is being generated. */
export function PlanGeneratingIndicator() {
  const { t } = useTranslation('raceReady')
  const [step, setStep] = useState(0)
  const [isFading, setFading] = useState(false)
  // Each tick hides the text, waits 300 ms for the CSS transition, then swaps the text and shows
  // it again. The fade has to stay shorter than the interval.
  useEffect(() => {
    let fade = 0
    const timer = window.setInterval(() => {
      setFading(true)
      fade = window.setTimeout(() => {
        setStep((current) => (current + 1) % steps)
        setFading(false)
      }, fadeMs)
    }, stepMs)
    // Both timers are cleared, as unmounting may fall between the start of a fade and its end.
    return () => {
      window.clearInterval(timer)
      window.clearTimeout(fade)
    }
  }, [])
  return (
    <Stack component="output" sx={{ alignItems: 'center', gap: 2, py: 4 }}>
      <Box sx={dot} />
      <Typography sx={{ opacity: isFading ? 0 : 1, transition: `opacity ${fadeMs}ms` }}>
        {t(`plan.generatingSteps.${step}`)}
      </Typography>
    </Stack>
  )
}

/**
 * Has to stay above `dot`, which reads it while the module loads.
 */
const throb = keyframes`
  0%, 100% { opacity: 0.3; transform: none }
  50% { opacity: 1; transform: scale(1.6) }
`
const dot = {
  width: 14,
  height: 14,
  borderRadius: '50%',
  bgcolor: 'primary.main',
  animation: `${throb} 1.8s ease-in-out infinite`,
}
