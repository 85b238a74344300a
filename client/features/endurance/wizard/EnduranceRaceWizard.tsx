import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { PageHeader } from '@/client/ui/PageHeader'
import { EnduranceStrategyWizard } from './EnduranceStrategyWizard'

export default function EnduranceRaceWizard() {
  const { t } = useTranslation('enduranceRaces')
  const navigate = useNavigate()
  return (
    <>
      <PageHeader title={t('createRace.title', 'Create Endurance Race Strategy')} />
      <EnduranceStrategyWizard
        onSubmitSuccess={(id) => void navigate(`/endurance-races/${id}`, { replace: true })}
        onCancel={() => void navigate('/endurance-races')}
      />
    </>
  )
}
