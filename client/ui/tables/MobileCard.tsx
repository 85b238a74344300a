import { Box, Chip, type ChipProps, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { pressable } from '../look/pressable'

type Props = {
  title: ReactNode
  subtitle?: ReactNode
  status?: { label: string; color?: ChipProps['color'] }
  /** One small control behind the status, where a line of `actions` would cost too much room. */
  corner?: ReactNode
  children?: ReactNode
  actions?: ReactNode
  onClick?: () => void
}

/** One record as a card. It brings its panel, unless it already lies on one. */
export const MobileCard = ({
  title,
  subtitle,
  status,
  corner,
  children,
  actions,
  onClick,
}: Props) => (
  <Box className="glass-panel" sx={{ px: 2, py: 1.5 }}>
    <Box {...pressable(onClick)} sx={{ cursor: onClick && 'pointer' }}>
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1 }}>
        <Box sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          <Typography variant="h5" component="h2">
            {title}
          </Typography>
          {subtitle && (
            <Typography component="div" color="textSecondary">
              {subtitle}
            </Typography>
          )}
        </Box>
        <Stack direction="row" sx={end}>
          {status && <Chip label={status.label} color={status.color ?? 'default'} />}
          {corner}
        </Stack>
      </Stack>
      {children && <Box sx={part}>{children}</Box>}
    </Box>
    {actions && (
      <Stack direction="row" sx={{ ...part, ...foot }}>
        {actions}
      </Stack>
    )}
  </Box>
)

/** Their signs line up with the text above; what deletes stands at the other end. */
const foot = {
  flexWrap: 'wrap',
  gap: 0.5,
  pt: 0.75, // the signs bring room of their own
  mb: -0.5,
  '& > .row-actions': { flexGrow: 1, m: -1, mx: -1.75, justifyContent: 'flex-start' },
  '& .removal': { ml: 'auto' },
  '& > .MuiButton-text:first-of-type': { ml: -1.25 },
}
/** A finger needs more room for the control than the title leaves it. */
const end = {
  flexShrink: 0,
  alignItems: 'flex-start',
  '& > .MuiIconButton-root': { my: -1.5, mr: -1.5 },
}
const part = { mt: 1.5, pt: 1.5, borderTop: 1, borderColor: 'divider' }
