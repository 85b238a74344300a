/*
 * Splits the coach's conversations into collapsible groups by the category of their names, and
 * leaves the drawing of each row to the caller. Which groups are open is kept here, while a search
 * overrides that state without changing it.
 */
import ExpandMore from '@mui/icons-material/ExpandMore'
import { Box, Chip, Collapse, ListItemButton, Typography } from '@mui/material'
import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { aiCoachCategories } from '@/client/features/aiCoach/categories'
import type { Conversation } from '@/contract/messages'
import { aiConversationCategory } from '../coachConversation'

type Props = {
  conversations: Conversation[]
  openId: string | undefined
  /** During a search, all groups are expanded. */
  isSearching: boolean
  rowOf: (conversation: Conversation) => ReactNode
}

/**
 * The extra group comes last and takes the names without a known sign. The literal type of its id
 * lets the heading below tell it from the real categories.
 */
const groups = [...aiCoachCategories, { id: 'other', colour: '#6b7280' } as const]

/** Conversations with the coach, grouped by subject. */
export function CoachGroups({ conversations, openId, isSearching, rowOf }: Props) {
  const { t } = useTranslation(['messaging', 'aiCoach'])
  // Runs only on mount, so the group of the open conversation starts expanded, but a later change
  // of openId expands nothing. If openId is "c" and that conversation is named "AI Analysis:
  // Brno", the state starts as ["session"].
  const [opened, setOpened] = useState<string[]>(() =>
    conversations
      .filter(({ id }) => id === openId)
      .map(({ channelName }) => aiConversationCategory(channelName)),
  )
  return groups.map(({ id, colour }) => {
    const own = conversations.filter(
      ({ channelName }) => aiConversationCategory(channelName) === id,
    )
    if (!own.length) return null
    // Once the search is cleared, the groups return to what was opened by hand.
    const isOpen = isSearching || opened.includes(id)
    // Archived conversations count as read, as they do on their rows.
    const unread = own.reduce(
      (sum, { isArchived, unreadCount }) => sum + (isArchived ? 0 : unreadCount),
      0,
    )
    const toggle = () =>
      setOpened(opened.includes(id) ? opened.filter((one) => one !== id) : [...opened, id])
    return (
      <Box key={id}>
        <ListItemButton onClick={toggle} aria-expanded={isOpen} sx={{ gap: 1.25, px: 2 }}>
          <Box sx={{ width: 10, height: 10, borderRadius: '50%', bgcolor: colour }} />
          <Typography sx={{ fontWeight: 600, fontSize: '0.75rem', textTransform: 'uppercase' }}>
            {id === 'other' ? t('tabs.otherCategory', 'Other') : t(`aiCoach:categories.${id}`)}
          </Typography>
          <Chip size="small" label={own.length} />
          {/* shown on collapsed groups, so that no answer is missed */}
          {!isOpen && unread > 0 && <Chip size="small" sx={unseen} label={unread} />}
          <ExpandMore
            sx={{ ml: 'auto', rotate: isOpen ? '180deg' : 0, transition: 'rotate .2s' }}
          />
        </ListItemButton>
        <Collapse in={isOpen} unmountOnExit>
          {own.map(rowOf)}
        </Collapse>
      </Box>
    )
  })
}

/** The same style as on the rows. */
const unseen = { bgcolor: 'error.main', color: '#fff' }
