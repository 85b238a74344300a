import { Box, Button, type ButtonProps, Stack, Typography } from '@mui/material'
import type { ElementType, ReactNode } from 'react'
import { BackButton } from './BackButton'
import { touchScreen, useIsPhone } from '../theme/breakpoints'

type HeaderButton = {
  text: ReactNode
  onClick?: () => void
  icon?: ReactNode
  variant?: ButtonProps['variant']
  disabled?: boolean
  /** Phones show only the icon, to leave room for further buttons. */
  isSmall?: boolean
}
type ActionButton = HeaderButton & {
  color?: ButtonProps['color']
  /** The router's `Link`, with `to`. */
  component?: ElementType
  to?: string
  /** Where the back button of the opened page leads, if not one level up. */
  state?: { returnTo: string }
}
type Props = {
  title: ReactNode
  /** Facts, in the line under the title. */
  subtitle?: ReactNode
  /** The section of the application, in capitals before the subtitle. Hidden if the title is the same. */
  label?: string
  /** One sentence about the purpose of the screen. Phones show neither this nor the label. */
  intro?: ReactNode
  actionButton?: ActionButton
  secondaryButton?: HeaderButton
  backButton?: boolean
  onBack?: () => void
  /** Chips and further buttons, before the action buttons. */
  children?: ReactNode
  /** The ref of the element that `HeaderSlot` provides; phones only. */
  slotRef?: (element: HTMLElement | null) => void
}

/** The header of a screen: back button, title and main actions. */
export function PageHeader({ backButton = true, onBack, ...props }: Props) {
  const { title, label, subtitle, intro, actionButton, secondaryButton, children } = props
  const isPhone = useIsPhone()
  const hasButtons = Boolean(actionButton || secondaryButton || children)
  const shownLabel = !isPhone && label && !isSame(label, title) ? label : undefined
  const line = subtitle || (isPhone ? undefined : intro)

  return (
    <Box component="header" sx={{ ...header, gap: { xs: 1.5, sm: 2 } }}>
      <Stack direction="row" sx={heading}>
        {backButton && <BackButton onClick={onBack} />}
        <Box sx={{ minWidth: 0 }}>
          <Typography variant="h1" sx={titleStyle}>
            {title}
          </Typography>
          {(shownLabel || line) && (
            <Typography component="div" color="textSecondary" sx={{ mt: 0.25 }}>
              {shownLabel && <HeaderLabel>{shownLabel}</HeaderLabel>}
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
              isIconOnly={
                isPhone &&
                (secondaryButton.isSmall || !fitsBeside(secondaryButton.text, actionButton?.text))
              }
            />
          )}
          {actionButton && <HeaderAction {...actionButton} />}
          {isPhone && <Box ref={props.slotRef} sx={{ display: 'contents' }} />}
        </Stack>
      )}
    </Box>
  )
}

/** A label in capitals, at the start of the line under a title. */
export const HeaderLabel = ({ children }: { children: string }) => (
  <Typography component="span" variant="caption" sx={labelStyle}>
    {children}
  </Typography>
)

const isSame = (label: string, title: ReactNode) =>
  typeof title === 'string' && title.toLowerCase() === label.toLowerCase()

/** The height of the back button. It gives all titles the same position, with and without buttons. */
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
  // larger on touch screens, but the row keeps its height
  '& > .MuiIconButton-root': { [touchScreen]: { my: '-4px' } },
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
  '& > .MuiButton-root': { [touchScreen]: { my: '-4px' } },
}
const phoneButtons = {
  alignItems: 'center',
  flexWrap: 'wrap',
  gap: 1,
  width: '100%',
  '& > .MuiButton-root': { minWidth: 120, flexGrow: 1 },
  // with a filter button there are three, which fit only without icons
  '&:has(.filters-button) > * > .MuiButton-startIcon': { display: 'none' },
}

/** Whether two buttons fit in one row of a phone. A second row would push the first record off the screen. */
const fitsBeside = (...texts: ReactNode[]) =>
  texts.filter((text) => typeof text === 'string').join('').length < 30

function HeaderAction({
  text,
  icon,
  isIconOnly = false,
  isSmall: _isSmall,
  variant = 'contained',
  component,
  to,
  ...button
}: ActionButton & { isIconOnly?: boolean }) {
  const link = component ? { component, to } : {}
  if (isIconOnly && icon && typeof text === 'string')
    return (
      <Button variant={variant} {...button} {...link} aria-label={text} title={text} sx={iconOnly}>
        {icon}
      </Button>
    )
  return (
    <Button variant={variant} startIcon={icon} {...button} {...link}>
      {text}
    </Button>
  )
}

const iconOnly = { '.MuiStack-root > &.MuiButton-root': { minWidth: 48, px: 0, flexGrow: 0 } }
