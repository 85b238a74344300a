/*
 * Shows the invitation once more before it is sent: the mechanic, the chosen motorcycles, and the
 * permissions with their template. It only reads the form data and changes nothing. `Part` frames
 * each section, `Fact` shows a name with details below, and `FlagList` marks every flag of a group
 * as granted or not. The flags come from the permissions in the form, which are also what gets
 * sent, and not from the template.
 */
import Check from '@mui/icons-material/Check'
import Close from '@mui/icons-material/Close'
import { Box, Chip, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { motorcycleName } from '@/client/features/garage/motorcycleName'
import type { SharingPermissionFlags } from '@/contract/sharing'
import { editFlags, type Flag, viewFlags } from '../permissions/permissionFlags'
import { type ShareableMotorcycle, useMotorcycleFacts } from '../permissions/shareableMotorcycle'
import type { InviteFormData } from './inviteFormData'
import { useTemplateTexts } from './useTemplateTexts'

/**
 * The caller filters the motorcycles beforehand; here they are shown and counted as given.
 */
type Props = {
  formData: InviteFormData
  /** The selected motorcycles. */
  motorcycles: ShareableMotorcycle[]
}

/** A summary of everything that will be shared. */
export function InvitationReviewStep({ formData, motorcycles }: Props) {
  const { t } = useTranslation('dataSharing')
  const factsOf = useMotorcycleFacts()
  // A mechanic without a name is shown by email alone. The details are then left empty, so that
  // the same address doesn't appear twice.
  const { mechanic, customPermissions: permissions, permissionTemplate } = formData
  // Supplies only the label and description. With a custom template, the lists below are what
  // tells the permissions apart.
  const template = useTemplateTexts()[permissionTemplate]
  return (
    <Box sx={parts}>
      <Part title={t('wizard.step4.mechanicDetails', 'Mechanic details')}>
        <Fact name={mechanic?.name || mechanic?.email} facts={mechanic?.name && mechanic.email} />
      </Part>
      <Part
        title={t('wizard.step4.motorcyclesShared', 'Motorcycles being shared')}
        count={motorcycles.length}
      >
        <Box sx={{ maxHeight: 240, overflowY: 'auto' }}>
          {motorcycles.map((motorcycle) => (
            <Fact
              key={motorcycle.id}
              name={motorcycleName(motorcycle)}
              facts={factsOf(motorcycle)}
            />
          ))}
        </Box>
      </Part>
      <Part title={t('wizard.step4.permissionsSummary', 'Permission summary')}>
        <Fact name={template.label} facts={template.description} />
        <Box sx={flagColumns}>
          <FlagList
            title={t('readPermissions', 'View Access')}
            flags={viewFlags}
            permissions={permissions}
          />
          <FlagList
            title={t('writePermissions', 'Edit Access')}
            flags={editFlags}
            permissions={permissions}
          />
        </Box>
      </Part>
    </Box>
  )
}

type PartProps = { title: string; count?: number; children: ReactNode }

/**
 * The count is compared with undefined, so a count of 0 still gets its chip, while sections
 * without a count get none.
 */
const Part = ({ title, count, children }: PartProps) => (
  <section>
    <Typography variant="h6" component="h3" sx={{ mb: 0.5 }}>
      {title} {count !== undefined && <Chip label={count} />}
    </Typography>
    {children}
  </section>
)

/**
 * Breaks within words where needed, as a long email address has no spaces to wrap at.
 */
const Fact = ({ name, facts }: { name?: string; facts?: string }) => (
  <Box sx={{ py: 0.5, overflowWrap: 'anywhere' }}>
    <Typography sx={{ fontWeight: 500 }}>{name}</Typography>
    {facts && (
      <Typography variant="caption" color="textSecondary">
        {facts}
      </Typography>
    )}
  </Box>
)

type FlagListProps = { title: string; flags: Flag[]; permissions: SharingPermissionFlags }

/**
 * Flags that are not granted are listed too, so the rider also sees what stays private. The icons
 * carry a title because their shape and color alone would tell a screen reader nothing.
 */
function FlagList({ title, flags, permissions }: FlagListProps) {
  const { t } = useTranslation('dataSharing')
  return (
    <div>
      <Typography color="textSecondary">{title}</Typography>
      <Box component="ul" sx={flagList}>
        {flags.map((flag) => (
          <Box
            component="li"
            key={flag}
            sx={{ color: permissions[flag] ? undefined : 'text.secondary' }}
          >
            {permissions[flag] ? (
              <Check fontSize="small" color="success" titleAccess="✓" />
            ) : (
              <Close fontSize="small" color="disabled" titleAccess="✗" />
            )}
            {t(flag)}
          </Box>
        ))}
      </Box>
    </div>
  )
}

const parts = { display: 'flex', flexDirection: 'column', gap: 2, width: '100%' }
/**
 * View and edit access stand side by side from `sm` on and below each other on a phone.
 */
const flagColumns = {
  display: 'grid',
  gap: 2,
  mt: 1,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'repeat(2, minmax(0, 1fr))' },
}
/**
 * Removes bullets and indentation, since the check and cross icons take the place of the bullets.
 */
const flagList = {
  m: 0,
  p: 0,
  listStyle: 'none',
  '& > li': { display: 'flex', alignItems: 'center', gap: 1, py: 0.5 },
}
