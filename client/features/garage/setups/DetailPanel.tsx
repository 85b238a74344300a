import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { CardRow } from '@/client/ui/tables/CardRow'
import { cellText } from '@/client/ui/tables/tableColumn'

type PanelProps = { title?: string; children: ReactNode }

/** One section of a setup. */
export const DetailPanel = ({ title, children }: PanelProps) => (
  <Box component="section" className="glass-panel" sx={panel}>
    {title && (
      <Typography variant="h6" component="h2" sx={{ mb: 1.5 }}>
        {title}
      </Typography>
    )}
    {children}
  </Box>
)

const panel = {
  px: { xs: 2, sm: 2.5 },
  py: '18px',
  '.MuiAccordionDetails-root &': { py: 0 }, // the accordion has its own padding
}

/** A group of values with a divider below. */
export const DetailGroup = ({ title, children }: { title: string; children: ReactNode }) => (
  <Box sx={group}>
    <Typography variant="subtitle2" component="h3" sx={{ mb: 0.5 }}>
      {title}
    </Typography>
    {children}
  </Box>
)

const group = {
  py: 1.5,
  borderBottom: 1,
  borderColor: 'divider',
  '&:first-of-type': { pt: 0 },
  '&:last-child': { borderBottom: 0, pb: 0 },
}

export type Fact = [label: string, value: unknown]

/** Leaves out empty values, and values of other types that were not saved by our forms. */
export const known = (facts: Fact[]) => facts.filter(([, value]) => Boolean(cellText(value)))

export const Facts = ({ facts }: { facts: Fact[] }) =>
  known(facts).map(([label, value]) => (
    <CardRow key={label} label={label} value={cellText(value)} />
  ))
