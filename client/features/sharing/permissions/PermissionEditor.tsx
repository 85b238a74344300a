/*
 * Edits the motorcycles and data permissions that one mechanic is granted. User choices are
 * collected in `chosen` and compared with the stored permission on every render, which yields both
 * the displayed values and the `changes` to save. The two sections below only report choices
 * upwards; `PermissionEditor` alone holds state. Saving passes the differences to the parent and
 * drops the choices once it reports success.
 */
import Save from '@mui/icons-material/Save'
import { Alert, Button, Chip, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Panel } from '@/client/ui/screen/Panel'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import type { SharingPermission, SharingPermissionFlags } from '@/contract/sharing'
import { MotorcycleTicks } from './MotorcycleTicks'
import { permissionPresets, withViews } from './permissionFlags'
import { PermissionMatrix } from './PermissionMatrix'
import type { ShareableMotorcycle } from './shareableMotorcycle'

/** Unsaved changes. Only these are sent, so that changes made elsewhere are kept. */
export type GrantChanges = {
  /**
   * An absent property means that this half is unchanged.
   */
  settings?: Partial<SharingPermissionFlags>
  motorcycleIds?: string[]
}

type Props = {
  permission: SharingPermission
  userMotorcycles: ShareableMotorcycle[]
  /** Receives the differences to the stored permission. Resolves to whether they were saved. */
  onSave: (changes: GrantChanges) => Promise<boolean>
  onDelete: () => void
  loading: boolean
}

/**
 * Keeps only the chosen flags whose value differs from the stored one. If `allowSetups` is stored
 * as on and `allowEvents` as off, choosing both as on leaves just `allowEvents`. Ticking a box and
 * unticking it again therefore leaves nothing to save.
 */
const differing = (chosen: Partial<SharingPermissionFlags>, from: SharingPermissionFlags) =>
  Object.fromEntries(
    Object.entries(chosen).filter(([flag, isOn]) => from[flag as keyof typeof from] !== isOn), // `Object.entries` types the keys as string
  )

/**
 * Compares regardless of order, so unticking a motorcycle and ticking it again, which moves its id
 * to the end, does not count as a change. Relies on each list having no duplicate ids.
 */
const hasSame = (some: string[], others: string[]) =>
  some.length === others.length && some.every((id) => others.includes(id))

/** Edits one permission. Needs a `key` that changes with the permission. */
export function PermissionEditor({ permission, userMotorcycles, ...props }: Props) {
  const { t } = useTranslation('dataSharing')
  // kept apart from the stored permission, so that the reply to one half of a save does not undo
  // the other half
  const [chosen, setChosen] = useState<GrantChanges>({})
  const { mechanic, status, permissions } = permission
  const sharedIds = permission.motorcycles.map(({ id }) => id)
  // The default applies only while nothing was chosen. An empty array is a real choice and stays
  // empty.
  const { motorcycleIds = sharedIds } = chosen
  const settings = differing(chosen.settings ?? {}, permissions)
  // Leaves out each half without differences, so `isChanged` can simply count the keys.
  // `withViews` may add view flags that already have the stored value; this happens after the
  // comparison, which would otherwise remove them again.
  const changes: GrantChanges = {
    ...(Object.keys(settings).length > 0 && { settings: withViews(settings) }),
    ...(!hasSame(motorcycleIds, sharedIds) && { motorcycleIds }),
  }
  const isChanged = Object.keys(changes).length > 0
  useUnsavedChanges(isChanged, props.loading)
  // Merges only the top level. New settings replace the earlier ones as a whole, which is why the
  // `DataAccess` handler spreads `chosen.settings` first.
  const choose = (more: GrantChanges) => setChosen({ ...chosen, ...more })
  // `chosen` is the object from the render in which Save was clicked. Every later choice creates a
  // new object, so the identity check clears the state only if nothing was chosen during the
  // request. After a failed save the choices stay for another attempt.
  async function save() {
    const isSaved = await props.onSave(changes)
    if (isSaved) setChosen((current) => (current === chosen ? {} : current))
  }

  // The matrix gets the stored flags overlaid with the differences. Save is disabled while no
  // motorcycle is selected, so an empty list is never sent; ending the access altogether goes
  // through `onDelete`.
  return (
    <Panel
      title={
        <>
          {t('rider.permissionsFor', 'Permissions for')}: {mechanic.name || mechanic.email}
          {mechanic.name && (
            <Typography component="span" color="textSecondary" sx={{ display: 'block' }}>
              {mechanic.email}
            </Typography>
          )}
        </>
      }
      action={
        <Button color="error" onClick={props.onDelete}>
          {t('rider.removeAccess', 'Remove Access')}
        </Button>
      }
    >
      {status === 'PENDING' && (
        <Alert severity="info">
          {t(
            'rider.pendingInvitation',
            'This invitation is pending. The mechanic has not yet accepted.',
          )}
        </Alert>
      )}
      <SharedMotorcycles
        motorcycles={userMotorcycles}
        selectedIds={motorcycleIds}
        onChange={(ids) => choose({ motorcycleIds: ids })}
      />
      <DataAccess
        settings={{ ...permissions, ...settings }}
        onChange={(next) => choose({ settings: { ...chosen.settings, ...next } })}
      />
      <Stack direction="row" sx={foot}>
        {isChanged && !props.loading && (
          <Chip color="warning" label={t('common:unsavedChanges', 'Unsaved changes')} />
        )}
        <Button
          variant="contained"
          startIcon={<Save />}
          loading={props.loading}
          disabled={motorcycleIds.length === 0}
          onClick={() => void save()}
          sx={{ width: { xs: '100%', sm: 'auto' } }}
        >
          {t('common:button.save', 'Save')}
        </Button>
      </Stack>
    </Panel>
  )
}

/**
 * Taken from `MotorcycleTicks`, because `SharedMotorcycles` passes its props on unchanged.
 */
type MotorcyclesProps = Parameters<typeof MotorcycleTicks>[0]

/**
 * Adds a heading, a button that selects every listed motorcycle, and a warning for an empty
 * selection around the checkboxes.
 */
function SharedMotorcycles({ motorcycles, selectedIds, onChange }: MotorcyclesProps) {
  const { t } = useTranslation('dataSharing')
  return (
    <>
      <Stack direction="row" sx={sectionHead}>
        <Typography variant="h6" component="h3">
          {t('rider.sharedMotorcycles', 'Shared Motorcycles')}
        </Typography>
        <Button onClick={() => onChange(motorcycles.map(({ id }) => id))}>
          {t('common:selectAll', 'Select All')}
        </Button>
      </Stack>
      <Typography color="textSecondary" sx={{ mb: 1.5 }}>
        {t('rider.motorcycleSelectHint', 'Select which motorcycles this mechanic can access')}
      </Typography>
      <MotorcycleTicks {...{ motorcycles, selectedIds, onChange }} />
      {selectedIds.length === 0 && (
        <Alert severity="warning" sx={{ mt: 1.5 }}>
          {t(
            'rider.noMotorcyclesSelected',
            'No motorcycles selected. Select at least one motorcycle to share.',
          )}
        </Alert>
      )}
    </>
  )
}

type AccessProps = {
  settings: SharingPermissionFlags
  /** Receives only the changed flags. */
  onChange: (changes: Partial<SharingPermissionFlags>) => void
}

/**
 * Combines the preset buttons with the editable matrix; both report through the same `onChange`. A
 * preset holds all flags, on and off, so it overrides every earlier choice, whereas a click in the
 * matrix passes only the flags it affects.
 */
function DataAccess({ settings, onChange }: AccessProps) {
  const { t } = useTranslation('dataSharing')
  // The keys must match those of `permissionPresets`. The cast below hides a missing one from the
  // type checker, and its button would have no text.
  const presets = {
    viewOnly: t('rider.presetViewOnly', 'View Only'),
    maintenance: t('rider.presetMaintenance', 'Maintenance'),
    fullAccess: t('rider.presetFullAccess', 'Full Access'),
  }
  return (
    <>
      <Typography variant="h6" component="h3" sx={sectionHead}>
        {t('rider.dataAccess', 'Data Access Permissions')}
      </Typography>
      <Stack direction="row" sx={presetLine}>
        <Typography color="textSecondary">{t('rider.quickPresets', 'Quick Presets:')}</Typography>
        {Object.entries(permissionPresets).map(([name, preset]) => (
          <Button key={name} size="small" variant="outlined" onClick={() => onChange(preset)}>
            {presets[name as keyof typeof presets] /* entries know only texts */}
          </Button>
        ))}
      </Stack>
      <PermissionMatrix permissions={settings} onChange={onChange} />
    </>
  )
}

const sectionHead = {
  alignItems: 'center',
  justifyContent: 'space-between',
  mt: 2,
  pt: 2,
  borderTop: 1,
  borderColor: 'divider',
}
const presetLine = { flexWrap: 'wrap', alignItems: 'center', gap: 1, my: 1.5 }
const foot = {
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'flex-end',
  gap: 1.5,
  mt: 2,
}
