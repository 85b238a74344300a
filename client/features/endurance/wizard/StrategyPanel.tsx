/*
 * Wraps the fields of a strategy panel in a titled frame, with a muted description above a single
 * form row.
 */
import { Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { FormRow } from '@/client/ui/forms/FormRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { StrategyConfig } from '@/contract/strategyConfig'

/** Common props of the panels in step 3. */
export type StrategyPanelProps = {
  strategy: StrategyConfig
  /**
   * `Partial` is shallow, so a changed nested group such as `pitStopConfig` has to be passed
   * whole.
   */
  onChange: (changes: Partial<StrategyConfig>) => void
}

type Props = { title: string; description: string; children: ReactNode }

export const StrategyPanel = ({ title, description, children }: Props) => (
  <Panel title={title}>
    <Typography color="textSecondary" sx={{ mt: -1, mb: 2 }}>
      {description}
    </Typography>
    <FormRow>{children}</FormRow>
  </Panel>
)
