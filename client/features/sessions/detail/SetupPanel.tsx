/*
 * Shows the setup name stored with the session and, once a query by its id has delivered the full
 * setup, also sprockets, compression, rebound and a link to it. The name does not depend on that
 * query, so the panel has something to show while it loads or if it yields nothing.
 */
import { Link } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { Link as RouterLink } from 'react-router'
import { useAnySetup } from '@/client/features/garage/setupService'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { CardRow } from '@/client/ui/tables/CardRow'
import { Panel } from '@/client/ui/screen/Panel'
import type { Session } from '@/contract/sessions'

/** The setup used in the session. Without permission, mechanics see only its name. */
export function SetupPanel({ setup }: Pick<Session, 'setup'>) {
  const { t } = useTranslation('setups')
  // Mechanics have their own route: a setup with id `42` is linked as `/shared/setups/42` for them
  // and as `/setups/42` for others.
  const home = useIsForMechanic() ? '/shared/setups' : '/setups'
  // Being a hook, it has to run on each render, even without a setup; the id is then `undefined`.
  const fullSetup = useAnySetup(setup?.id).data
  return (
    <Panel
      title={t('sessions:detail.labelSetup', 'Setup')}
      action={
        fullSetup && (
          <Link component={RouterLink} to={`${home}/${fullSetup.id}`}>
            {t('common:label.viewDetails', 'View Details')}
          </Link>
        )
      }
    >
      <CardRow
        label={t('tableHeader.name', 'Name')}
        value={setup?.name ?? t('sessions:list.customSetup', 'Custom Setup')}
      />
      {fullSetup && (
        <>
          <CardRow
            label={t('tableHeader.sprockets', 'Sprockets (F/R)')}
            value={`${fullSetup.sprocketFront} / ${fullSetup.sprocketRear}`}
          />
          <CardRow
            label={t('detail.label.compression', 'Compression')}
            value={`${fullSetup.frontCompression} / ${fullSetup.rearCompression} ${t('form.units.clicks', 'clicks')}`}
          />
          <CardRow
            label={t('detail.label.rebound', 'Rebound')}
            value={`${fullSetup.frontRebound} / ${fullSetup.rearRebound} ${t('form.units.clicks', 'clicks')}`}
          />
        </>
      )}
    </Panel>
  )
}
