/*
 * Links to the form for a new session, with the event's id in the query string.
 */
import Add from '@mui/icons-material/Add'
import { Button, type ButtonProps } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'

type Props = Pick<ButtonProps, 'variant'> & { eventId: string }

export function AddSessionButton({ eventId, variant }: Props) {
  const { t } = useTranslation('events')
  // The current path travels in the navigation state, not in the URL, so the session screen can
  // read where the user came from.
  const { pathname: returnTo } = useLocation()
  return (
    <Button
      component={Link}
      to={`/sessions/new?eventId=${eventId}`}
      state={{ returnTo }}
      variant={variant}
      startIcon={<Add />}
    >
      {t('detailPage.addSession', 'Add Session for This Event')}
    </Button>
  )
}
