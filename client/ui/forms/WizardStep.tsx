import LightbulbOutlined from '@mui/icons-material/LightbulbOutlined'
import { Stack, Typography } from '@mui/material'
import { type ReactNode, useEffect, useRef } from 'react'
import { isBeforeFirstInteraction } from '../screen/isBeforeFirstInteraction'
import { FormRow } from './FormRow'

type Props = { title: string; description: string; tip?: string; children: ReactNode }

/** A wizard's step: heading, fields and a tip. The heading gets the focus, so that users start at the top. */
export function WizardStep({ title, description, tip, children }: Props) {
  const heading = useRef<HTMLHeadingElement>(null)
  useEffect(() => {
    // the wizard has just opened, so the title of the screen has the focus
    if (isBeforeFirstInteraction() || document.activeElement?.matches('h1')) return
    heading.current?.focus({ preventScroll: true })
    heading.current?.scrollIntoView({ block: 'nearest' }) // otherwise the app bar of phones would cover it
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
