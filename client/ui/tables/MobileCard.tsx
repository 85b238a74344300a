import { Box, Chip, type ChipProps, Link, Stack, Typography } from '@mui/material'
import { type ReactNode, useId } from 'react'
import { Link as RouterLink, useNavigate } from 'react-router'
import { pressable } from '../theme/pressable'
import { RecordName } from './recordName'

type Props = {
  title: ReactNode
  subtitle?: ReactNode
  status?: { label: string; color?: ChipProps['color'] }
  /** One small control next to the status, if a row of `actions` would take too much space. */
  corner?: ReactNode
  children?: ReactNode
  actions?: ReactNode
  /** The address of the record. The title links to it, and so does a click anywhere on the card. */
  to?: string
  /** `{ returnTo }` for the back button of the opened page. */
  state?: object
  /** Opens a record that has no address. */
  onClick?: () => void
}

/** A record as a card. Inside another panel it has no background of its own. */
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
  const linkProps =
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
                  <Link {...linkProps} aria-describedby={factsId} sx={linkStyle}>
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
          <Stack direction="row" sx={{ ...part, ...footer }}>
            {actions}
          </Stack>
        )}
      </Box>
    </RecordName>
  )
}

const linkStyle = {
  color: 'inherit',
  font: 'inherit',
  textAlign: 'left',
  verticalAlign: 'baseline',
}

/** The icons are aligned with the text above, and the delete button is at the other end. */
const footer = {
  flexWrap: 'wrap',
  gap: 0.5,
  pt: 0.75, // icon buttons have a padding of their own
  mb: -0.5,
  '& > .row-actions': { flexGrow: 1, m: -1, mx: -1.75, justifyContent: 'flex-start' },
  '& .removal': { ml: 'auto' },
  '& > .MuiButton-text:first-of-type': { ml: -1.25 },
}
/** Negative margins, since the touch target is larger than the space next to the title. */
const end = {
  flexShrink: 0,
  alignItems: 'flex-start',
  '& > .MuiIconButton-root': { my: -1.5, mr: -1.5 },
}
const part = { mt: 1.5, pt: 1.5, borderTop: 1, borderColor: 'divider' }
