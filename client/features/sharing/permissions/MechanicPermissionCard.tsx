/*
 * Draws a selectable card for one mechanic, with the state of the invitation and, once it is no
 * longer pending, the level of access and the number of motorcycles. The level comes from
 * `accessOf`, whose result picks both the colour and the translated text. Selection is controlled
 * by the parent through `selected` and `onClick`.
 */
import { ButtonBase, Card, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import type { SharingPermission } from '@/contract/sharing'
import { accessOf } from './permissionFlags'

/**
 * The keys are the words that `accessOf` returns. A new word there needs a colour here and an
 * `access.…` translation, since that lookup has no default text.
 */
const accessColours = {
  viewAndEdit: 'success.main',
  viewOnly: 'info.main',
  maintenanceOnly: 'warning.main',
  none: 'text.secondary',
}

type Props = { permission: SharingPermission; selected: boolean; onClick: () => void }

/** A mechanic with a summary of their permissions. Clicking the card opens the editor. */
export function MechanicPermissionCard({ permission, selected, onClick }: Props) {
  const { t } = useTranslation('dataSharing')
  const { mechanic, status, permissions, motorcycles } = permission
  // Any status other than PENDING is labelled as active.
  const isPending = status === 'PENDING'
  const access = accessOf(permissions)
  return (
    <Card
      component={ButtonBase}
      aria-pressed={selected}
      title={mechanic.name || mechanic.email}
      onClick={onClick}
      sx={{ ...card, borderColor: selected ? 'primary.main' : 'transparent' }}
    >
      <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1, width: '100%' }}>
        <Typography variant="h6" component="span" noWrap>
          {mechanic.name || mechanic.email.split('@')[0]}
        </Typography>
        <Chip
          label={isPending ? t('status.pending', 'Pending') : t('status.accepted', 'Active')}
          color={isPending ? 'warning' : 'success'}
        />
      </Stack>
      {isPending ? (
        <Typography color="textSecondary">
          {t('rider.awaitingResponse', 'Awaiting response...')}
        </Typography>
      ) : (
        <Stack direction="row" sx={{ justifyContent: 'space-between', gap: 1, width: '100%' }}>
          <Typography sx={{ fontWeight: 500, color: accessColours[access] }}>
            {t(`access.${access}`)}
          </Typography>
          <Typography color="textSecondary">
            {t('motorcycleCount', '{{count}} motorcycles', { count: motorcycles.length })}
          </Typography>
        </Stack>
      )}
    </Card>
  )
}

/**
 * The border is always 2 pixels wide and merely transparent when unselected, so selecting a card
 * does not shift its content.
 */
const card = {
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'flex-start',
  gap: 0.75,
  width: { xs: '100%', sm: 280 },
  px: 2,
  py: 1.5,
  border: 2,
  textAlign: 'left',
}
