import { useTranslation } from 'react-i18next'
import type { UserRole } from '@/contract/auth'

/** Every role except mechanic is called rider here. */
export function useRoleWord() {
  const { t } = useTranslation('messaging')
  return (role: UserRole | undefined) =>
    role === 'MECHANIC' ? t('participant.mechanic', 'Mechanic') : t('participant.rider', 'Rider')
}
