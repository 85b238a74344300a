import { useTranslation } from 'react-i18next'
import type { UserRole } from '@/contract/auth'

/** Only mechanics are not riders here. */
export function useRoleWord() {
  const { t } = useTranslation('messaging')
  return (role: UserRole | undefined) =>
    role === 'MECHANIC' ? t('participant.mechanic', 'Mechanic') : t('participant.rider', 'Rider')
}
