import LightbulbOutlined from '@mui/icons-material/LightbulbOutlined'
import { Stack, Typography } from '@mui/material'
import { type ReactNode, useEffect, useRef } from 'react'
import { isUntouched } from '../screen/untouched'
import { FormRow } from './FormRow'

type Props = { title: string; description: string; tip?: string; children: ReactNode }

/** A step's heading, its fields and a word of advice. Keys and eyes begin at its top. */
export function WizardStep({ title, description, tip, children }: Props) {
  const heading = useRef<HTMLHeadingElement>(null)
  useEffect(() => {
    // the screen has just opened
    if (isUntouched() || document.activeElement?.matches('h1')) return
    heading.current?.focus({ preventScroll: true })
    heading.current?.scrollIntoView({ block: 'nearest' }) // focusing alone leaves it under a phone's bar
  }, [])
  return (
    <Stack sx={{ gap: 2 }}>
      <div>
        <Typography ref={heading} tabIndex={-1} variant="h5" component="h2" sx={{ outline: 0 }}>
          {title}
        </Typography>
        <Typography color="text.secondary">{description}</Typography>
      </div>
      <FormRow>{children}</FormRow>
      {tip && (
        <Typography color="text.secondary" sx={{ display: 'flex', gap: 1 }}>
          <LightbulbOutlined fontSize="small" />
          {tip}
        </Typography>
      )}
    </Stack>
  )
}
