/*
 * Shows the initials as a round button and passes its own element to the caller, which can anchor
 * a menu to it.
 */
import { Avatar, IconButton, Tooltip } from '@mui/material'
import { useTranslation } from 'react-i18next'

type Props = { initials: string; onClick: (anchor: HTMLElement) => void }

/** Opens the user menu below itself. */
export function AvatarButton({ initials, onClick }: Props) {
  const { t } = useTranslation('navigation')
  // Serves as tooltip and as accessible name, since initials alone do not tell what the button
  // does.
  const label = t('userMenu.openSettings', 'Open settings')
  return (
    <Tooltip title={label}>
      <IconButton aria-label={label} onClick={({ currentTarget }) => onClick(currentTarget)}>
        <Avatar sx={{ width: 32, height: 32, fontSize: 14 }}>{initials}</Avatar>
      </IconButton>
    </Tooltip>
  )
}
