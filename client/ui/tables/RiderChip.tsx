import Person from '@mui/icons-material/Person'
import { Chip } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { UserSummary } from '@/contract/users'

/** Whose record a mechanic looks at; nothing on one's own. */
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
