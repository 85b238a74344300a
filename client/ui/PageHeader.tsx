import { Box, Button, type ButtonProps, Stack, Typography } from '@mui/material'
import type { ElementType, ReactNode } from 'react'
import { BackButton } from './BackButton'
import { useIsPhone } from './screenClass'

type HeaderButton = {
  text: ReactNode
  onClick?: () => void
  icon?: ReactNode
  variant?: ButtonProps['variant']
  disabled?: boolean
}
type ActionButton = HeaderButton & {
  color?: ButtonProps['color']
  /** The router's `Link`, with `to`. */
  component?: ElementType
  to?: string
  /** Where the way back from there leads, if not one level up. */
  state?: { returnTo: string }
}
type Props = {
  title: ReactNode
  /** The part of the application, in small capitals over the title. */
  label?: string
  /** A line of facts under the title. */
  subtitle?: ReactNode
  /** What the screen is for, in a sentence; phones leave it out, as they do the label. */
  intro?: ReactNode
  actionButton?: ActionButton
  secondaryButton?: HeaderButton
  backButton?: boolean
  onBack?: () => void
  /** Chips and further buttons, before the two. */
  children?: ReactNode
}

/** The top of a screen: the way back, what it is called, what is done here most. */
export function PageHeader({ backButton = true, onBack, ...props }: Props) {
  const { title, label, subtitle, intro, actionButton, secondaryButton, children } = props
  const isPhone = useIsPhone()
  const hasButtons = Boolean(actionButton || secondaryButton || children)
  const hasLabel = label && !isPhone && !isSame(label, title)

  return (
    <Box component="header" sx={{ ...header, gap: { xs: 1.5, sm: 2 } }}>
      <Stack
        direction="row"
        sx={{ gap: 2, alignItems: 'center', flex: '1 1 0', minWidth: 0, color: 'primary.main' }}
      >
        {backButton && <BackButton onClick={onBack} />}
        <Box sx={{ minWidth: 0 }}>
          {hasLabel && (
            <Typography variant="caption" sx={labelStyle}>
              {label}
            </Typography>
          )}
          <Box sx={hasLabel ? oneLine : undefined}>
            <Typography variant="h1" sx={titleSize}>
              {title}
            </Typography>
            {(subtitle || (intro && !isPhone)) && (
              <Typography color="textSecondary" sx={{ mt: 0.5 }}>
                {subtitle || intro}
              </Typography>
            )}
          </Box>
        </Box>
      </Stack>
      {hasButtons && (
        <Stack direction="row" sx={isPhone ? phoneButtons : buttons}>
          {children}
          {secondaryButton && (
            <HeaderAction
              {...secondaryButton}
              variant={secondaryButton.variant ?? 'outlined'}
              isSign={isPhone && !fitsBeside(secondaryButton.text, actionButton?.text)}
            />
          )}
          {actionButton && <HeaderAction {...actionButton} />}
        </Stack>
      )}
    </Box>
  )
}

const header = {
  display: 'flex',
  flexWrap: 'wrap',
  minHeight: { sm: 48 },
  mb: { xs: 1.5, sm: 2.5 },
}
/** The part of the application over a title that says the same would only repeat it. */
const isSame = (label: string, title: ReactNode) =>
  typeof title === 'string' && title.toLowerCase() === label.toLowerCase()

/** Every header takes two lines, with a label or without. */
const oneLine = { display: 'flex', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 3 }
const labelStyle = {
  display: 'block',
  lineHeight: 1.3,
  color: 'text.secondary',
  fontWeight: 600,
  letterSpacing: '.09em',
  textTransform: 'uppercase',
}
const titleSize = {
  fontSize: { xs: '1.5rem', sm: '1.75rem', md: '2.125rem' },
  fontWeight: { xs: 500, sm: 400 },
  overflowWrap: 'anywhere',
}
const buttons = { alignItems: 'center', gap: 2, flexShrink: 0 }
const phoneButtons = {
  alignItems: 'center',
  flexWrap: 'wrap',
  gap: 1,
  width: '100%',
  '& > .MuiButton-root': { minWidth: 120, flexGrow: 1 },
}

/** Two buttons share a phone's width; longer words would take the first record out of sight. */
const fitsBeside = (...texts: ReactNode[]) =>
  texts.filter((text) => typeof text === 'string').join('').length < 30

function HeaderAction({
  text,
  icon,
  isSign = false,
  variant = 'contained',
  component,
  to,
  ...button
}: ActionButton & { isSign?: boolean }) {
  const link = component ? { component, to } : {}
  if (isSign && icon && typeof text === 'string')
    return (
      <Button variant={variant} {...button} {...link} aria-label={text} title={text} sx={sign}>
        {icon}
      </Button>
    )
  return (
    <Button variant={variant} startIcon={icon} {...button} {...link}>
      {text}
    </Button>
  )
}

const sign = { '.MuiStack-root > &.MuiButton-root': { minWidth: 48, px: 0, flexGrow: 0 } }
