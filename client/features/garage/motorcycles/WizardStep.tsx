/*
 * Lays out one step of the wizard: a heading with a description, the step's inputs in a `FormRow`,
 * and a closing tip. The step keeps no state of its own.
 */
import { Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { FormRow } from '@/client/ui/FormRow'
import type { DistanceUnit } from '@/contract/settings'
import type { MotorcycleFields } from './motorcycleFields'

/**
 * The values come from the parent, and `onChange` may carry just the changed fields, so the parent
 * has to merge them into the rest.
 */
export type StepProps = {
  fields: MotorcycleFields
  onChange: (changes: Partial<MotorcycleFields>) => void
  /** What the last "Next" found wrong. */
  error: string
  unit: DistanceUnit
}

/**
 * Without a `tip`, or with an empty one, the line of advice is left out.
 */
type Props = { title: string; description: string; tip?: string; children: ReactNode }

/** A step's heading, its fields and a word of advice. */
export const WizardStep = ({ title, description, tip, children }: Props) => (
  <Stack sx={{ gap: 2 }}>
    <div>
      <Typography variant="h5" component="h2">
        {title}
      </Typography>
      <Typography color="text.secondary">{description}</Typography>
    </div>
    <FormRow>{children}</FormRow>
    {tip && <Typography color="text.secondary">💡 {tip}</Typography>}
  </Stack>
)
