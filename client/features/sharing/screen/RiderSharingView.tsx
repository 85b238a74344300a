/*
 * Shows a rider's mechanics as cards, an editor for the selected one and a wizard to invite
 * another. The selection is an id, resolved against the current permissions on each render. The
 * editor passes its changes to `save`, which sends settings and motorcycles as separate requests
 * and answers whether both succeeded. Removal runs through useDeletion, whose question is rendered
 * beside the editor.
 */
import Add from '@mui/icons-material/Add'
import { Alert, Box, Button, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useMotorcycles } from '@/client/features/garage/motorcyclesService'
import {
  deletePermission,
  updatePermissionSettings,
  updateSharedMotorcycles,
} from '@/client/state/sharingActions'
import { useAppDispatch } from '@/client/state/store'
import { run } from '@/client/state/useServerAction'
import { Loaded } from '@/client/ui/loading/Loaded'
import { leave } from '@/client/ui/forms/unsavedChanges'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { SharingPermission } from '@/contract/sharing'
import { InviteMechanicWizard } from '../invite/InviteMechanicWizard'
import { MechanicPermissionCard } from '../permissions/MechanicPermissionCard'
import { type GrantChanges, PermissionEditor } from '../permissions/PermissionEditor'

type Props = { permissions: SharingPermission[] }

/** Permissions that the signed-in rider has granted, with their editor. */
export function RiderSharingView({ permissions }: Props) {
  const { t } = useTranslation('dataSharing')
  const [selectedId, setSelectedId] = useState('')
  const [isInviting, setInviting] = useState(false)
  // One query for both the editor and the wizard, each of which waits for it in its own Loaded.
  const motorcycles = useMotorcycles()
  // Falls back to the first permission when nothing is chosen or the chosen one has gone. With
  // permissions A and B and B selected, removing B selects A. It is undefined for an empty list
  // alone, which then shows the notice.
  const selected = permissions.find(({ id }) => id === selectedId) ?? permissions[0]

  // Choosing another card goes through `leave`, because the editor may hold unsaved changes;
  // pressing the selected card does nothing. The editor's key is the permission id, so a switch
  // mounts a new one and no draft of one mechanic carries over to another.
  return (
    <>
      <Stack direction="row" sx={head}>
        <Typography color="textSecondary">
          {t('rider.subtitle', 'Control what your mechanics can access')}
        </Typography>
        <Button
          variant={selected ? 'outlined' : 'contained'}
          startIcon={<Add />}
          onClick={() => setInviting(true)}
          sx={{ width: { xs: '100%', sm: 'auto' } }}
        >
          {t('rider.inviteMechanic', 'Invite Mechanic')}
        </Button>
      </Stack>
      {selected ? (
        <>
          <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
            {t('rider.yourMechanics', 'Your Mechanics')} ({permissions.length})
          </Typography>
          <Box sx={cards}>
            {permissions.map((permission) => (
              <MechanicPermissionCard
                key={permission.id}
                permission={permission}
                selected={permission === selected}
                onClick={() => permission !== selected && leave(() => setSelectedId(permission.id))}
              />
            ))}
          </Box>
          <Loaded reads={motorcycles}>
            {(all) => <Editor key={selected.id} permission={selected} userMotorcycles={all} />}
          </Loaded>
        </>
      ) : (
        <Alert severity="info">
          {t('noSharing', 'You are not sharing data with any mechanics')}
        </Alert>
      )}
      <ResponsiveDialog
        open={isInviting}
        onClose={() => setInviting(false)}
        title={t('wizard.title', 'Share with a Mechanic')}
        maxWidth="md"
      >
        <Loaded reads={motorcycles}>
          {(all) => <InviteMechanicWizard motorcycles={all} onClose={() => setInviting(false)} />}
        </Loaded>
      </ResponsiveDialog>
    </>
  )
}

const head = {
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: 1.5,
  mb: 2,
}
const cards = { display: 'flex', flexWrap: 'wrap', gap: 1.5, mb: 2 }

/**
 * Taken from PermissionEditor's own props, so a change of their types reaches this wrapper through
 * the compiler.
 */
type EditorProps = Pick<Parameters<typeof PermissionEditor>[0], 'permission' | 'userMotorcycles'>

/** Errors are shown above the tabs. */
function Editor({ permission, userMotorcycles }: EditorProps) {
  const { t } = useTranslation('dataSharing')
  const { enqueueSnackbar } = useSnackbar()
  const dispatch = useAppDispatch()
  const { id: permissionId, mechanic } = permission
  // Sends just the halves that changed: an undefined half passes through Promise.all as a plain
  // value. Both requests start at once, and a refusal of one does not undo or stop the other. If
  // settings are refused and motorcycles pass, the motorcycles are stored and the save still
  // counts as failed.
  const saving = useMutation({
    mutationFn: ({ settings, motorcycleIds }: GrantChanges) =>
      Promise.all([
        settings && run(dispatch, updatePermissionSettings({ permissionId, settings })),
        motorcycleIds && run(dispatch, updateSharedMotorcycles({ permissionId, motorcycleIds })),
      ]),
  })
  const removal = useDeletion<SharingPermission>({
    remove: (id) => run(dispatch, deletePermission(id)),
    title: t('rider.removeAccess', 'Remove Access'),
    // Reads the mechanic from the enclosing permission, not from the argument; both are the same,
    // since `ask` is called with that permission. An empty name falls back to the email.
    nameOf: () => mechanic.name || mechanic.email,
    message: () => t('confirmDelete', 'Are you sure you want to remove this sharing permission?'),
    confirm: t('rider.removeAccess', 'Remove Access'),
    deleted: t('sharingDeleted', 'Sharing relationship removed'),
    failed: t('errorDeleting', 'Failed to remove sharing relationship'),
  })
  // Returns a boolean instead of throwing, so PermissionEditor can tell a complete save from a
  // refused one. mutateAsync is needed here because `mutate` returns nothing to wait for.
  async function save(changes: GrantChanges) {
    try {
      await saving.mutateAsync(changes)
    } catch {
      // Reached when either half fails, even if the other was stored. Leaving here also skips the
      // success message.
      return false
    }
    enqueueSnackbar(t('sharingUpdated', 'Sharing permissions updated successfully'), {
      variant: 'success',
    })
    return true
  }
  return (
    <>
      <PermissionEditor
        permission={permission}
        userMotorcycles={userMotorcycles}
        onSave={save}
        onDelete={() => removal.ask(permission)}
        loading={saving.isPending}
      />
      {removal.question}
    </>
  )
}
