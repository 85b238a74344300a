/*
 * Draws one rider as a card whose status, body and buttons depend on the group. The variants are
 * prepared in lookup tables keyed by group, and the final markup picks one entry from each.
 * Archiving is left to the parent through callbacks, while opening the rider's page is a plain
 * link. Only active riders get the chips that list what is shared.
 */
import { Avatar, Button, Chip, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import { personName } from '@/client/features/garage/owners'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import type { SharingPermission } from '@/contract/sharing'
import type { RiderGroup } from './riderGroups'

/**
 * Motorcycles named on the card before the rest are summed up in one chip.
 */
const motorcyclesShown = 2

type Props = {
  permission: SharingPermission
  group: RiderGroup
  /** The line under the name. */
  subtitle: ReactNode
  /** Label of the link to the rider's page. */
  openLabel: string
  /**
   * Called only from the button of the matching group: onArchive for active riders, onUnarchive
   * for archived ones.
   */
  onArchive: () => void
  onUnarchive: () => void
}

/** A rider, as shown to a mechanic. */
export function RiderCard({ permission, group, subtitle, openLabel, ...actions }: Props) {
  const { t } = useTranslation('dataSharing')
  const { rider } = permission
  const address = subtitle === rider.email ? '' : rider.email // avoids showing the address twice
  // An unnamed rider gets the address as title, unless the address is already the subtitle; then
  // the placeholder text is used.
  const name = rider.name || address || t('mechanic.unknownRider', 'Unknown Rider')
  // Shared by the active and archived buttons; ended riders get no link.
  const open = (
    <Button component={Link} to={`/mechanic/riders/${rider.id}`}>
      {group === 'active' ? openLabel : t('mechanic.viewDetails', 'View Details')}
    </Button>
  )
  // The const assertion keeps the colours as literal types instead of string. Active riders have
  // no status label.
  const states = {
    active: undefined,
    archived: { label: t('mechanic.archived', 'Archived'), color: 'warning' },
    ended: { label: t('mechanic.accessEnded', 'Access Ended'), color: 'error' },
  } as const
  // Only the picked entry is mounted, so SharedThings doesn't run for archived or ended riders,
  // although its element is created.
  const bodies = {
    active: <SharedThings permission={permission} />,
    archived: null,
    ended: t('mechanic.revokedText', 'This rider has ended the sharing connection'),
  }
  const buttons = {
    active: (
      <>
        {open}
        <Button onClick={actions.onArchive} sx={{ color: 'warning.main' }}>
          {t('mechanic.archive', 'Archive')}
        </Button>
      </>
    ),
    archived: (
      <>
        {open}
        <Button onClick={actions.onUnarchive} sx={{ color: 'success.main' }}>
          {t('mechanic.unarchive', 'Unarchive')}
        </Button>
      </>
    ),
    ended: <Button disabled>{t('mechanic.viewYourRecords', 'View Your Records')}</Button>,
  }
  return (
    <MobileCard
      title={
        <Stack direction="row" sx={{ alignItems: 'center', gap: 1.25 }}>
          <Avatar
            sx={{ ...avatar, bgcolor: group === 'active' ? 'primary.main' : 'text.disabled' }}
          >
            {personName(rider).charAt(0).toUpperCase()}
          </Avatar>
          {name}
        </Stack>
      }
      subtitle={subtitle}
      status={states[group]}
      actions={buttons[group]}
    >
      {bodies[group]}
    </MobileCard>
  )
}

const avatar = { width: 32, height: 32, fontSize: '0.9375rem' }

/** The types of data that the rider shares. */
function SharedThings({ permission: { permissions, motorcycles } }: Pick<Props, 'permission'>) {
  const { t } = useTranslation('dataSharing')
  // With 5 motorcycles this is 3 and the chip counts 3 more; with 2 it is 0 and with 1 it is -1,
  // and the chip is left out.
  const more = motorcycles.length - motorcyclesShown
  return (
    <>
      <Stack direction="row" sx={chips}>
        {permissions.allowSessions && (
          <Chip label={t('permissions.sessions', 'Sessions')} color="info" />
        )}
        {permissions.allowSetups && <Chip label={t('permissions.setups', 'Setups')} color="info" />}
        {permissions.allowGarage && (
          <Chip label={t('permissions.garage', 'Motorcycles')} color="info" />
        )}
      </Stack>
      {motorcycles.length > 0 && (
        <Stack direction="row" sx={{ ...chips, mt: 1 }}>
          <Typography variant="caption" color="textSecondary">
            {t('mechanic.sharedMotorcycles', 'Shared Motorcycles')}:
          </Typography>
          {motorcycles.slice(0, motorcyclesShown).map(({ id, nickname, make, model }) => (
            <Chip key={id} label={motorcycleName({ nickname, bikeMake: make, bikeModel: model })} />
          ))}
          {more > 0 && (
            <Chip label={t('common:label.plusMore', '+{{count}} more', { count: more })} />
          )}
        </Stack>
      )}
    </>
  )
}

/**
 * The :empty rule hides the row when none of the three permissions is set, as the stack then has
 * no children.
 */
const chips = { flexWrap: 'wrap', alignItems: 'center', gap: 0.75, '&:empty': { display: 'none' } }
