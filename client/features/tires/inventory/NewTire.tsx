/*
 * Shows the tire form as a page and fills it from the query string through prefillFrom. Unless the
 * address gives both make and model, the form starts with its plain defaults. A successful save
 * leads to the tire list.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate, useSearchParams } from 'react-router'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { TireForm } from './TireForm'
import { prefillFrom } from './tirePrefill'

/** The form on a page of its own. The address may contain default values. */
export default function NewTire() {
  const { t } = useTranslation('tires')
  const navigate = useNavigate()
  const [query] = useSearchParams()
  const leave = () => void navigate('/tires')
  return (
    <>
      <PageHeader
        title={t('pageTitleAdd', 'Add New Tire')}
        intro={t('form.subtitle.add', 'Add a new tire to your inventory')}
      />
      <TireForm initialTire={prefillFrom(query)} onSubmitSuccess={leave} />
    </>
  )
}
