/*
 * Draws one conversation as a pressable row with a face or checkbox, name, role, time and last
 * message. It keeps no state: the list decides whether it is open or selected and what a press
 * does.
 */
import Person from '@mui/icons-material/Person'
import {
  Avatar,
  Badge,
  Box,
  Checkbox,
  Chip,
  ListItemButton,
  Stack,
  Typography,
} from '@mui/material'
import { useTranslation } from 'react-i18next'
import { regionalLocale } from '@/client/ui/formats/regionalLocale'
import type { Conversation } from '@/contract/messages'
import { isAiCoachConversation, otherParticipant } from '../coachConversation'
import { useRoleWord } from '../useRoleWord'
import { initialsOf, nameOf, timeText } from './conversationText'

type Props = {
  conversation: Conversation
  /**
   * The signed-in reader, needed to find out who the other participant is.
   */
  userId: string
  isOpen: boolean
  /** Undefined outside of selection mode. */
  isSelected?: boolean
  onPress: () => void
}

export function ConversationRow({ conversation, userId, isOpen, isSelected, onPress }: Props) {
  const { t, i18n } = useTranslation('messaging')
  const roleWord = useRoleWord()
  // The coach gets his own face and no role chip.
  const isWithCoach = isAiCoachConversation(conversation)
  const { unreadCount, lastMessageAt, lastMessagePreview, isArchived } = conversation
  // May be undefined if nobody else takes part, hence the optional access to the role below.
  const other = otherParticipant(conversation, userId)
  const name = nameOf(conversation, userId)
  // The open conversation counts as read at once, whatever the last poll said. With unreadCount 3
  // an open row gets 0, which hides the badge and keeps the text at normal weight.
  const unread = isArchived || isOpen ? 0 : unreadCount
  const time = timeText(lastMessageAt, {
    locale: regionalLocale(i18n.language),
    yesterday: t('yesterday', 'Yesterday'),
  })
  // The whole row takes the press, in selection mode too. The checkbox only mirrors isSelected: it
  // has no handler of its own and is left out of the tab order, so that each row is a single stop
  // for the keyboard.
  return (
    <ListItemButton selected={isOpen} onClick={onPress} sx={{ gap: 1.5, px: 2, py: 1.25 }}>
      {isSelected === undefined ? (
        <Badge badgeContent={unread} color="error">
          <Avatar sx={isWithCoach ? coachFace : face}>
            {isWithCoach ? '🧠' : initialsOf(name) || <Person />}
          </Avatar>
        </Badge>
      ) : (
        <Checkbox
          edge="start"
          checked={isSelected}
          tabIndex={-1}
          slotProps={{ input: { 'aria-label': name } }}
        />
      )}
      <Box sx={{ flex: 1, minWidth: 0 }}>
        <Stack direction="row" sx={{ alignItems: 'center', gap: 1 }}>
          <Typography noWrap sx={{ flex: '0 1 auto', fontWeight: unread ? 700 : 500 }}>
            {name}
          </Typography>
          {!isWithCoach && (
            <Chip
              size="small"
              color={other?.role === 'MECHANIC' ? 'info' : 'success'}
              label={roleWord(other?.role)}
            />
          )}
          <Typography
            variant="caption"
            color="textSecondary"
            noWrap
            sx={{ ml: 'auto', flexShrink: 0 }}
          >
            {time}
          </Typography>
        </Stack>
        <Typography
          noWrap
          color="textSecondary"
          sx={{ fontSize: '0.8125rem', fontWeight: unread ? 600 : 400 }}
        >
          {lastMessagePreview ??
            t('emptyState.description', 'Start a conversation with this {{role}}', {
              role: roleWord(other?.role),
            })}
        </Typography>
      </Box>
    </ListItemButton>
  )
}

const face = { bgcolor: 'primary.main', fontSize: '0.9375rem' }
/**
 * A gradient is an image in CSS, so it needs background; bgcolor sets only a plain colour.
 */
const coachFace = { background: 'linear-gradient(135deg, #4f46e5, #06b6d4)' }
