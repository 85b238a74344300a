import Person from '@mui/icons-material/Person'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { UserSummary } from '@/contract/users'

/** Names the owner of a shared record. Renders nothing for the user's own records. */
export function RiderChip({ rider }: { rider?: UserSummary }) {
  const { t } = useTranslation('dataSharing')
  if (!rider) return null
  const name = rider.name || rider.email
  return (
    <Chip
      variant="outlined"
      icon={<Person />}
      label={t('sharedBy', 'Shared by {{name}}', { name })}
    />
  )
}
