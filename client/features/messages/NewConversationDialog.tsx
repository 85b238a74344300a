/*
 * Lists the people with whom the user shares data and starts a conversation with the one clicked.
 * The contacts come from the sharing permissions for the user's own role and are filtered in the
 * browser as the user types. A click sends the id of the permission, and on success the id of the
 * conversation goes to `onOpened`. The dialog doesn't close itself: its parent has to unmount it.
 */
import Close from '@mui/icons-material/Close'
import Person from '@mui/icons-material/Person'
import {
  Avatar,
  Button,
  Dialog,
  DialogActions,
  DialogContent,
  DialogTitle,
  IconButton,
  List,
  ListItemAvatar,
  ListItemButton,
  ListItemText,
  Typography,
} from '@mui/material'
import { useMutation, useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { accepted, call } from '@/client/api/call'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import { TextField } from '@/client/ui/forms/TextField'
import type { SharingPermission } from '@/contract/sharing'
import { conversationService } from './messageService'
import { useRoleWord } from './useRoleWord'

type Props = {
  /**
   * The user's own role; the people listed have the other one.
   */
  isMechanic: boolean
  onClose: () => void
  onOpened: (conversationId: string) => void
}

/** People with whom the user currently shares data. */
const useContacts = (isMechanic: boolean) =>
  useQuery({
    queryKey: ['conversationContacts', isMechanic],
    // The role is part of the query key, so the answers of the two endpoints are cached
    // separately.
    queryFn: async () => {
      const answer = isMechanic
        ? await call('GET /sharing/permissions/mechanic', { query: {} })
        : await call('GET /sharing/permissions/rider')
      const { permissions } = accepted(answer, 'Failed to load contacts')
      // Permissions with another status are left out. If none remain, the list is empty and the
      // dialog suggests inviting somebody.
      return permissions.filter(({ status }) => status === 'ACCEPTED')
    },
  })

/** Selects the recipient of a new conversation. */
export function NewConversationDialog({ isMechanic, onClose, onOpened }: Props) {
  const { t } = useTranslation(['messaging', 'common'])
  const textOf = useFailureText()
  // The role of the people listed, which is the opposite of the user's. It is shown after each
  // email.
  const roleWord = useRoleWord()(isMechanic ? 'RIDER' : 'MECHANIC')
  const [search, setSearch] = useState('')
  const opening = useMutation({
    mutationFn: conversationService.open,
    // A failure leaves the dialog open with an error above the list, and the rows can be clicked
    // again.
    onSuccess: ({ id }) => onOpened(id),
  })
  // A permission names both sides, and this picks the one who isn't the user. Search and rows both
  // go through it, so they agree on the person.
  const personOf = ({ rider, mechanic }: SharingPermission) => (isMechanic ? rider : mechanic)
  const isMatch = (permission: SharingPermission) => {
    const { name, email } = personOf(permission)
    // The line break keeps name and email apart: for "Ann" and an email starting with "bo", a
    // search for "nb" would match if they were simply joined. An empty or blank search matches
    // everybody, since every string includes the empty one.
    return `${name}\n${email}`.toLowerCase().includes(search.trim().toLowerCase())
  }
  const nobody = isMechanic
    ? t(
        'newConversation.noContactsMechanic',
        'No connections yet. Go to Data Sharing to invite a rider.',
      )
    : t(
        'newConversation.noContactsRider',
        'No connections yet. Go to Data Sharing to invite a mechanic.',
      )
  // While the request runs, `onClose` is undefined, so Escape and a click on the backdrop do
  // nothing, and the buttons are disabled too. Otherwise a conversation could open after the user
  // had dismissed the dialog.
  return (
    <Dialog open onClose={opening.isPending ? undefined : onClose} fullWidth maxWidth="xs">
      <DialogTitle sx={{ display: 'flex', alignItems: 'center' }}>
        {t('newConversation.title', 'Start Conversation')}
        <IconButton
          onClick={onClose}
          disabled={opening.isPending}
          aria-label={t('common:button.close', 'Close')}
          sx={{ ml: 'auto' }}
        >
          <Close />
        </IconButton>
      </DialogTitle>
      <DialogContent>
        <Typography color="textSecondary" sx={{ mb: 2 }}>
          {isMechanic
            ? t('newConversation.subtitleMechanic', 'Select from your connected riders')
            : t('newConversation.subtitleRider', 'Select from your connected mechanics')}
        </Typography>
        <ErrorAlert
          error={opening.error && textOf(opening.error, 'Failed to start conversation')}
          sx={{ mb: 2 }}
        />
        <TextField
          fullWidth
          size="small"
          type="search"
          value={search}
          placeholder={t('newConversation.search', 'Search...')}
          onChange={(event) => setSearch(event.target.value)}
          slotProps={{ htmlInput: { 'aria-label': t('newConversation.search', 'Search...') } }}
        />
        <Loaded reads={useContacts(isMechanic)}>
          {(contacts) => {
            const shown = contacts.filter(isMatch)
            // An empty list has two causes. If there are contacts but none match the search, it
            // says so; if there are no contacts at all, the hint to invite somebody appears, even
            // with a search typed in.
            if (!shown.length)
              return (
                <Typography color="textSecondary" sx={{ py: 3, textAlign: 'center' }}>
                  {search.trim() && contacts.length
                    ? t('newConversation.noResults', 'No matching results')
                    : nobody}
                </Typography>
              )
            // Rendered as a `div` because the rows are buttons and not `li` elements, which a `ul`
            // would need as its children.
            return (
              <List component="div" sx={{ maxHeight: 400, overflowY: 'auto', mx: -1 }}>
                {shown.map((permission) => (
                  <ListItemButton
                    key={permission.id}
                    disabled={opening.isPending}
                    onClick={() => opening.mutate(permission.id)}
                  >
                    <ListItemAvatar>
                      <Avatar sx={{ bgcolor: 'primary.main' }}>
                        <Person />
                      </Avatar>
                    </ListItemAvatar>
                    <ListItemText
                      primary={personOf(permission).name}
                      secondary={`${personOf(permission).email} · ${roleWord}`}
                    />
                  </ListItemButton>
                ))}
              </List>
            )
          }}
        </Loaded>
      </DialogContent>
      <DialogActions>
        <Button variant="outlined" onClick={onClose} disabled={opening.isPending}>
          {t('common:cancel', 'Cancel')}
        </Button>
      </DialogActions>
    </Dialog>
  )
}
