import { Button, type ButtonProps } from '@mui/material'
import { Link } from 'react-router'
import { useIsPhone } from '@/client/ui/look/screenClass'

type Props = Pick<ButtonProps, 'children' | 'startIcon' | 'onClick'> & {
  to?: string
  /** Leads somewhere rather than doing something. */
  isPlain?: boolean
}

/** A button in the head of a panel, which it does not make any higher. Phones leave out its edge. */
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
