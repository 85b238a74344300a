import { Avatar } from '@mui/material'

type Props = { name: string; email?: string; size?: number; title?: string }

/** The first letter of the name or email address, or "?". */
export const PersonAvatar = ({ name, email = '', size = 40, title }: Props) => (
  <Avatar
    aria-hidden={!title}
    title={title}
    sx={{
      width: size,
      height: size,
      bgcolor: 'var(--navy-100)',
      color: 'var(--navy-800)',
      fontSize: size * 0.42,
    }}
  >
    {(name || email || '?').charAt(0).toUpperCase()}
  </Avatar>
)
