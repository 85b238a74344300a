import { Link } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { useSheet } from '@/client/features/garage/setupService'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { Session } from '@/contract/sessions'

/** The sheet that was ridden; a mechanic may see no more of it than its name. */
export function SetupPanel({ setup }: Pick<Session, 'setup'>) {
  const { t } = useTranslation('setups')
  const home = useIsForMechanic() ? '/shared/setups' : '/setups'
  const sheet = useSheet(setup?.id).data
  return (
    <Panel
      title={t('sessions:detail.labelSetup', 'Setup')}
      action={
        sheet && (
          <Link component={RouterLink} to={`${home}/${sheet.id}`}>
            {t('common:label.viewDetails', 'View Details')}
          </Link>
        )
      }
    >
      <CardRow
        label={t('tableHeader.name', 'Name')}
        value={setup?.name ?? t('sessions:list.customSetup', 'Custom Setup')}
      />
      {sheet && (
        <>
          <CardRow
            label={t('tableHeader.sprockets', 'Sprockets (F/R)')}
            value={`${sheet.sprocketFront} / ${sheet.sprocketRear}`}
          />
          <CardRow
            label={t('detail.label.compression', 'Compression')}
            value={`${sheet.frontCompression} / ${sheet.rearCompression} ${t('form.units.clicks', 'clicks')}`}
          />
          <CardRow
            label={t('detail.label.rebound', 'Rebound')}
            value={`${sheet.frontRebound} / ${sheet.rearRebound} ${t('form.units.clicks', 'clicks')}`}
          />
        </>
      )}
    </Panel>
  )
}
