/*
 * Renders one message of a thread with its quote, text, time, sender and menu. Three looks are
 * told apart: a deleted message shrinks to a single line, one from the coach is rendered as
 * Markdown beside an avatar, and others appear as plain text with their line breaks. The menu does
 * nothing itself; it hands the message to the callbacks of the thread, which owns replying,
 * editing and deleting. Styles are layered as `sx` arrays, in which later entries override earlier
 * ones.
 */
import MoreVert from '@mui/icons-material/MoreVert'
import { Avatar, Box, Chip, IconButton, Menu, MenuItem, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AiMarkdownContent } from '@/client/features/aiCoach/AiMarkdownContent'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import type { Message } from '@/contract/messages'
import { isAiCoachMessage } from '../coachConversation'
import { usePersonName } from '../usePersonName'
import { shortened } from './quote'

export type MessageActions = {
  onReply: (message: Message) => void
  onEdit: (message: Message) => void
  onDelete: (message: Message) => void
}

/**
 * Shared by the bubble and its menu; the bubble collects the three callbacks in `...actions` and
 * passes them on untouched.
 */
type Props = MessageActions & { message: Message; isOwnMessage: boolean; mayWrite: boolean }

export function MessageBubble({ message, isOwnMessage, mayWrite, ...actions }: Props) {
  const { t } = useTranslation('messaging')
  const { content, sender, replyTo, isDeleted } = message
  const nameOf = usePersonName()
  // One's own messages are excluded first, so text one has typed is shown literally and not as
  // Markdown. Coach messages also get no menu.
  const isFromCoach = !isOwnMessage && isAiCoachMessage(message)
  // Stands after the hooks because React needs them called in the same order on each render, and a
  // message can become deleted while its bubble is mounted. Time, sender and menu are left out
  // here.
  if (isDeleted)
    return (
      <Typography sx={[gone, isOwnMessage && { alignSelf: 'flex-end' }]}>
        {t('deleted', 'Message deleted')}
      </Typography>
    )
  return (
    <Box component="article" sx={[line, isOwnMessage && own]}>
      {isFromCoach && <Avatar sx={coachFace}>🧠</Avatar>}
      <Box sx={[bubbleWidth, isFromCoach && { maxWidth: { xs: '100%', sm: '85%' } }]}>
        {replyTo && (
          <Box sx={quote}>
            <strong>{nameOf(replyTo.sender)}</strong>{' '}
            {replyTo.isDeleted ? t('deleted', 'Message deleted') : shortened(replyTo.content)}
          </Box>
        )}
        <Box sx={[bubble, isOwnMessage && ownBubble, isFromCoach && coachBubble]}>
          {isFromCoach ? (
            <AiMarkdownContent content={content} />
          ) : (
            <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>
              {content}
            </Typography>
          )}
          <MessageTime message={message} />
        </Box>
        {!isOwnMessage && (
          <Typography variant="caption" color="textSecondary" sx={{ px: 1 }}>
            {nameOf(sender)}
          </Typography>
        )}
      </Box>
      {!isFromCoach && (mayWrite || isOwnMessage) && (
        <MessageMenu {...{ message, isOwnMessage, mayWrite, ...actions }} />
      )}
    </Box>
  )
}

/**
 * One formatter shared by the bubbles. The fixed locale and `h23` give 14:05 and 00:05 in each
 * interface language; the tooltip, by contrast, follows `i18n.language`.
 */
const clock = new Intl.DateTimeFormat('en', {
  hour: '2-digit',
  minute: '2-digit',
  hourCycle: 'h23',
})

function MessageTime({ message: { createdAt, isEdited } }: { message: Message }) {
  const { t, i18n } = useTranslation('messaging')
  const moment = new Date(createdAt)
  // Formatting an invalid date with `Intl.DateTimeFormat` throws a RangeError and would take the
  // thread down with it. An empty or unreadable `createdAt` thus just leaves out the time, and the
  // "Edited" chip can still appear.
  const isKnown = !Number.isNaN(moment.getTime())
  return (
    <Stack direction="row" sx={{ gap: 1, alignItems: 'center', mt: 0.5, opacity: 0.85 }}>
      {isKnown && (
        <Typography
          component="time"
          dateTime={createdAt}
          title={formatDateTime(createdAt, i18n.language)}
          sx={{ fontSize: '0.6875rem' }}
        >
          {clock.format(moment)}
        </Typography>
      )}
      {isEdited && (
        <Chip size="small" variant="outlined" label={t('edited', 'Edited')} sx={editedChip} />
      )}
    </Stack>
  )
}

/** Always visible on phones; with a mouse only on hover. */
function MessageMenu({ message, isOwnMessage, mayWrite, onReply, onEdit, onDelete }: Props) {
  const { t } = useTranslation('messaging')
  // The clicked button serves as both position and open flag: null means closed.
  const [anchor, setAnchor] = useState<HTMLElement | null>(null)
  // One's own message offers Reply, Edit and Delete, or Delete alone once writing has ended.
  // Somebody else's offers Reply. The remaining case, another's message without the right to
  // write, would be empty, and the bubble does not mount the menu then.
  const entries = [
    ...(mayWrite ? [{ label: t('reply', 'Reply'), run: onReply }] : []),
    ...(mayWrite && isOwnMessage ? [{ label: t('edit', 'Edit'), run: onEdit }] : []),
    ...(isOwnMessage ? [{ label: t('delete', 'Delete'), run: onDelete }] : []),
  ]
  return (
    <>
      <IconButton
        size="small"
        className="menu"
        aria-label={t('actions', 'Message actions')}
        aria-haspopup="menu"
        onClick={(event) => setAnchor(event.currentTarget)}
        sx={{ alignSelf: 'center' }}
      >
        <MoreVert fontSize="small" />
      </IconButton>
      <Menu anchorEl={anchor} open={!!anchor} onClose={() => setAnchor(null)}>
        {entries.map(({ label, run }) => (
          <MenuItem
            key={label}
            onClick={() => {
              // A MUI menu does not close by itself when an item is chosen; clearing the anchor
              // does it.
              setAnchor(null)
              run(message)
            }}
          >
            {label}
          </MenuItem>
        ))}
      </Menu>
    </>
  )
}

/**
 * The opacity rules need a device that can hover, and the `>` selectors need the button to be a
 * direct child with the class `menu`. Keyboard focus reveals it too, as hovering is no option
 * there.
 */
const line = {
  display: 'flex',
  gap: 1,
  '@media (hover: hover)': {
    '& > .menu': { opacity: 0 },
    '&:hover > .menu, & > .menu:is(:focus-visible, [aria-expanded=true])': { opacity: 1 },
  },
}
/**
 * Moves the bubble to the right edge and its menu to the left of it, without changing the order in
 * the document.
 */
const own = { flexDirection: 'row-reverse' }
const gone = { fontStyle: 'italic', color: 'text.disabled', px: 1 }
/**
 * `minWidth: 0` lets the flex item shrink below its content's width. Coach messages replace the
 * 70% limit with 85%, or the full width on phones.
 */
const bubbleWidth = { minWidth: 0, maxWidth: '70%' }
const bubble = {
  px: 1.75,
  py: 1.25,
  borderRadius: '4px 16px 16px 16px',
  bgcolor: '#fff',
  border: '1px solid',
  borderColor: 'divider',
}
/**
 * Mirrors the small corner from top left to top right, the side on which one's own messages stand.
 */
const ownBubble = {
  borderRadius: '16px 4px 16px 16px',
  border: 0,
  color: '#fff',
  background: 'linear-gradient(135deg, #c01b30, #b8430a)',
}
const coachBubble = {
  background: 'linear-gradient(135deg, rgba(79,70,229,.09), rgba(6,182,212,.11))',
  borderColor: 'rgba(79,70,229,.2)',
}
const coachFace = {
  width: 32,
  height: 32,
  fontSize: 18,
  background: 'linear-gradient(135deg, #4f46e5, #06b6d4)',
}
const quote = {
  mb: 0.5,
  pl: 1.25,
  borderLeft: '3px solid var(--navy-100)',
  color: 'text.secondary',
  fontSize: '0.8125rem',
  overflowWrap: 'anywhere',
}
/**
 * Takes its colours from the bubble, so the chip is white on one's own messages and dark on the
 * others.
 */
const editedChip = {
  height: 18,
  color: 'inherit',
  borderColor: 'currentColor',
  fontSize: '0.625rem',
}
