import { Button, type ButtonProps } from '@mui/material'
import { Link } from 'react-router'
import { useIsPhone } from '@/client/ui/theme/breakpoints'

type Props = Pick<ButtonProps, 'children' | 'startIcon' | 'onClick'> & {
  to?: string
  /** Plain style, for links that only navigate. */
  isPlain?: boolean
}

/**
 * A link in a panel's heading. It does not increase the height of the heading; on phones it has no
 * border.
 */
export function HeadLink({ to, isPlain = false, ...button }: Props) {
  const isText = useIsPhone() || isPlain
  return (
    <Button
      {...(to && { component: Link, to })}
      variant={isText ? 'text' : 'outlined'}
      sx={{ my: { xs: -1.75, sm: -1.25 }, ...(isText && { mr: -1.5 }) }}
      {...button}
    />
  )
}
