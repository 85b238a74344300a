/*
 * Renders an icon button that opens the dialog for creating a guest rider in the current team.
 * Without a team the button is disabled and the dialog isn't rendered, so the dialog can count on
 * a teamId.
 */
import PersonAdd from '@mui/icons-material/PersonAddAlt'
import { IconButton } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useTeam } from '@/client/state/useTeam'
import { GuestRiderDialog } from './GuestRiderDialog'

/** Adds a rider without an account, beside a select field for riders. */
export function GuestRiderButton({ disabled = false }: { disabled?: boolean }) {
  const { t } = useTranslation('enduranceRaces')
  const { team } = useTeam()
  const [isOpen, setOpen] = useState(false)
  // Also the accessible name, as the button shows nothing but an icon.
  const label = t('guestRider.addGuestTooltip', 'Add temporary guest rider')
  return (
    <>
      <IconButton
        aria-label={label}
        title={label}
        disabled={disabled || !team}
        onClick={() => setOpen(true)}
        sx={{ mt: { xs: 4, sm: 3 } }}
      >
        <PersonAdd />
      </IconButton>
      {team && <GuestRiderDialog open={isOpen} onClose={() => setOpen(false)} teamId={team.id} />}
    </>
  )
}
