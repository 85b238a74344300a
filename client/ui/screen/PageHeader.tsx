import { Box, Button, type ButtonProps, Stack, Typography } from '@mui/material'
import type { ElementType, ReactNode } from 'react'
import { BackButton } from './BackButton'
import { finger, useIsPhone } from '../look/screenClass'

type HeaderButton = {
  text: ReactNode
  onClick?: () => void
  icon?: ReactNode
  variant?: ButtonProps['variant']
  disabled?: boolean
  /** Phones show its icon alone, where the header holds more than the two buttons. */
  isSmall?: boolean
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
  /** A line of facts under the title. */
  subtitle?: ReactNode
  /** Where the screen belongs, in small capitals before that line, unless the title says it. */
  label?: string
  /** What the screen is for, in a sentence; phones leave it out, as they do the label. */
  intro?: ReactNode
  actionButton?: ActionButton
  secondaryButton?: HeaderButton
  backButton?: boolean
  onBack?: () => void
  /** Chips and further buttons, before the two. */
  children?: ReactNode
  /** Takes the element in which a list may add to a phone's buttons. */
  onPlace?: (element: HTMLElement | null) => void
}

/** The top of a screen: the way back, what it is called, what is done here most. */
export function PageHeader({ backButton = true, onBack, ...props }: Props) {
  const { title, label, subtitle, intro, actionButton, secondaryButton, children } = props
  const isPhone = useIsPhone()
  const hasButtons = Boolean(actionButton || secondaryButton || children)
  const place = !isPhone && label && !isSame(label, title) ? label : undefined
  const line = subtitle || (isPhone ? undefined : intro)

  return (
    <Box component="header" sx={{ ...header, gap: { xs: 1.5, sm: 2 } }}>
      <Stack direction="row" sx={heading}>
        {backButton && <BackButton onClick={onBack} />}
        <Box sx={{ minWidth: 0 }}>
          <Typography variant="h1" sx={titleStyle}>
            {title}
          </Typography>
          {(place || line) && (
            <Typography component="div" color="textSecondary" sx={{ mt: 0.25 }}>
              {place && <HeaderLabel>{place}</HeaderLabel>}
              {line}
            </Typography>
          )}
        </Box>
      </Stack>
      {hasButtons && (
        <Stack direction="row" sx={isPhone ? phoneButtons : buttons}>
          {children}
          {secondaryButton && (
            <HeaderAction
              {...secondaryButton}
              variant={secondaryButton.variant ?? 'outlined'}
              isSign={
                isPhone &&
                (secondaryButton.isSmall || !fitsBeside(secondaryButton.text, actionButton?.text))
              }
            />
          )}
          {actionButton && <HeaderAction {...actionButton} />}
          {isPhone && <Box ref={props.onPlace} sx={{ display: 'contents' }} />}
        </Stack>
      )}
    </Box>
  )
}

/** Small capitals that begin the line under a title. */
export const HeaderLabel = ({ children }: { children: string }) => (
  <Typography component="span" variant="caption" sx={labelStyle}>
    {children}
  </Typography>
)

/** A label that says the same as the title would only repeat it. */
const isSame = (label: string, title: ReactNode) =>
  typeof title === 'string' && title.toLowerCase() === label.toLowerCase()

/** As tall as the way back: whatever stands below or beside them, all titles start at one height. */
const rowHeight = 40
const header = {
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'flex-start',
  minHeight: rowHeight,
  mb: { xs: 1.5, sm: 2.5 },
}
const heading = {
  gap: 2,
  alignItems: 'flex-start',
  flex: '1 1 0',
  minWidth: 0,
  color: 'primary.main',
  // a finger's larger one reaches beyond the row
  '& > .MuiIconButton-root': { [finger]: { my: '-4px' } },
}
const titleStyle = {
  pt: `calc(${rowHeight / 2}px - .5em)`,
  fontSize: { xs: '1.5rem', sm: '1.75rem', md: '2.125rem' },
  fontWeight: { xs: 500, sm: 400 },
  overflowWrap: 'anywhere',
}
const labelStyle = {
  mr: 1.5,
  fontWeight: 600,
  letterSpacing: '.09em',
  textTransform: 'uppercase',
}
const buttons = {
  alignItems: 'center',
  gap: 2,
  flexShrink: 0,
  minHeight: rowHeight,
  '& > .MuiButton-root': { [finger]: { my: '-4px' } },
}
const phoneButtons = {
  alignItems: 'center',
  flexWrap: 'wrap',
  gap: 1,
  width: '100%',
  '& > .MuiButton-root': { minWidth: 120, flexGrow: 1 },
  // three of them share the row without their signs
  '&:has(.filters-button) > * > .MuiButton-startIcon': { display: 'none' },
}

/** Two buttons share a phone's width; longer words would take the first record out of sight. */
const fitsBeside = (...texts: ReactNode[]) =>
  texts.filter((text) => typeof text === 'string').join('').length < 30

function HeaderAction({
  text,
  icon,
  isSign = false,
  isSmall: _isSmall,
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
