/*
 * Chooses between an empty state, when nobody has shared anything, and the tabs of riders. Both
 * offer the same invitation action, which opens one dialog that is rendered after them.
 */
import PersonAdd from '@mui/icons-material/PersonAdd'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import type { SharingPermission } from '@/contract/sharing'
import { InviteRiderDialog } from '../riders/InviteRiderDialog'
import { RiderTabs } from '../riders/RiderTabs'

/** Permissions that the signed-in mechanic has received. */
export function MechanicSharingView({ permissions }: { permissions: SharingPermission[] }) {
  const { t } = useTranslation('dataSharing')
  // Kept above the choice of view, with the dialog outside it, so an open dialog survives when the
  // first permission arrives and the tabs replace the empty state.
  const [isInviting, setInviting] = useState(false)
  // Serves the empty page and the tabs' `noneActive` state, which applies when permissions exist
  // but none is active.
  const invite = {
    icon: <PersonAdd />,
    actionLabel: t('mechanic.inviteRider', 'Invite Rider'),
    onAction: () => setInviting(true),
  }
  return (
    <>
      {permissions.length === 0 ? (
        <EmptyState
          {...invite}
          title={t('mechanic.noRiders', 'No riders have shared their data with you yet.')}
        />
      ) : (
        <RiderTabs
          permissions={permissions}
          subtitleOf={({ motorcycles }) =>
            t('motorcycleCount', '{{count}} motorcycles', { count: motorcycles.length })
          }
          openLabel={t('mechanic.viewDetails', 'View Details')}
          noneActive={{
            ...invite,
            title: t('mechanic.noActiveRiders', 'No Active Riders'),
            message: t(
              'mechanic.noActiveRidersMessage',
              "Riders you're currently working with will appear here.",
            ),
          }}
        />
      )}
      <InviteRiderDialog open={isInviting} onClose={() => setInviting(false)} />
    </>
  )
}
