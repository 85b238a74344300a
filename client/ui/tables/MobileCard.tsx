import { Box, Chip, type ChipProps, Link, Stack, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { Link as RouterLink, useNavigate } from 'react-router'
import { pressable } from '../look/pressable'
import { RecordName } from './recordName'

type Props = {
  title: ReactNode
  subtitle?: ReactNode
  status?: { label: string; color?: ChipProps['color'] }
  /** One small control behind the status, where a line of `actions` would cost too much room. */
  corner?: ReactNode
  children?: ReactNode
  actions?: ReactNode
  /** Where it leads: its title is the link, and a press anywhere on it follows that. */
  to?: string
  /** `{ returnTo }` for the way back. */
  state?: object
  /** For what opens without an address of its own. */
  onClick?: () => void
}

/** One record as a card. It brings its panel, unless it already lies on one. */
export function MobileCard({
  title,
  subtitle,
  status,
  children,
  actions,
  to,
  state,
  ...props
}: Props) {
  const nameId = useId()
  const navigate = useNavigate()
  const open = to === undefined ? props.onClick : () => void navigate(to, { state })
  const opens =
    to === undefined
      ? ({ component: 'button', type: 'button', onClick: open } as const)
      : { component: RouterLink, to, state }
  const factsId = subtitle ? `${nameId}facts` : undefined
  return (
    <RecordName value={{ ids: nameId, isLink: !!open }}>
      <Box className="glass-panel" sx={{ px: 2, py: 1.5 }}>
        <Box {...pressable(open)} sx={{ cursor: open && 'pointer' }}>
          <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1 }}>
            <Box id={nameId} sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
              <Typography variant="h5" component="h2">
                {open ? (
                  <Link {...opens} aria-describedby={factsId} sx={opening}>
                    {title}
                  </Link>
                ) : (
                  title
                )}
              </Typography>
              {subtitle && (
                <Typography id={factsId} component="div" color="textSecondary">
                  {subtitle}
                </Typography>
              )}
            </Box>
            <Stack direction="row" sx={end}>
              {status && <Chip label={status.label} color={status.color ?? 'default'} />}
              {props.corner}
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
    </RecordName>
  )
}

const opening = { color: 'inherit', font: 'inherit', textAlign: 'left', verticalAlign: 'baseline' }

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
