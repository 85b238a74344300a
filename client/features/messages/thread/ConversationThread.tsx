/*
 * Puts one conversation on screen: a header, the scrolling messages, and below them either the
 * composer or a note that writing has ended. `useThread` supplies the messages and the functions
 * that change them, and sent, edited and older messages are handed back to it. The reply target
 * and the message being edited are kept here, because a bubble sets them while the composer or the
 * dialog uses them. A new text travels from the composer through `send` to the service, then into
 * the thread, and at last the pane scrolls to it.
 */
import ArrowBack from '@mui/icons-material/ArrowBack'
import Archive from '@mui/icons-material/ArchiveOutlined'
import Unarchive from '@mui/icons-material/UnarchiveOutlined'
import {
  Avatar,
  Box,
  Button,
  IconButton,
  Skeleton,
  Stack,
  Tooltip,
  Typography,
} from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { Conversation, Message, MessageDraft } from '@/contract/messages'
import { isAiCoachConversation, otherParticipant } from '../coachConversation'
import { messageService } from '../messageService'
import { usePersonName } from '../usePersonName'
import { useRoleWord } from '../useRoleWord'
import { AiTypingIndicator } from './AiTypingIndicator'
import { EditMessageDialog } from './EditMessageDialog'
import { MessageBubble } from './MessageBubble'
import { MessageComposer } from './MessageComposer'
import { useThread } from './useThread'

type Props = {
  conversation: Conversation
  userId: string
  onArchive: () => void
  /** Goes back to the list, on narrow screens. */
  onBack?: () => void
}

/** The messages of a conversation, with an input field. */
export function ConversationThread({ conversation, userId, onArchive, onBack }: Props) {
  const { t } = useTranslation('messaging')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const { id: conversationId } = conversation
  // Handed to `useThread`, and also used to suppress the empty state: a coach conversation without
  // messages does not show "No messages yet".
  const isWithCoach = isAiCoachConversation(conversation)
  const thread = useThread({ conversationId, userId, isWithCoach })
  // Set by a bubble's Reply entry, read by `send` and the composer, and cleared through
  // `onCancelReply`, both on cancelling and after a successful send.
  const [replyingTo, setReplyingTo] = useState<Message>()
  // The dialog is mounted just while this is set. Its text field takes its initial value on
  // mounting, so each opening starts from the message's stored content.
  const [edited, setEdited] = useState<Message>()
  const pane = useRef<HTMLDivElement>(null)
  // Works in two steps: the first call fixes the text for what failed, the second takes the error.
  // `fail(...)` can therefore be passed straight on as an `onError` handler.
  const fail = (what: string) => (error: Error) =>
    void enqueueSnackbar(textOf(error, what), { variant: 'error' })

  const sending = useMutation({ mutationFn: messageService.send })
  const deletion = useDeletion<Message>({
    remove: messageService.delete,
    title: t('delete', 'Delete'),
    nameOf: ({ content }) => content,
    message: () =>
      t(
        'deleteMessageConfirm',
        'Are you sure you want to delete this message? This action cannot be undone.',
      ),
    deleted: t('messageDeleted', 'Message deleted'),
    failed: t('errors.failedToDelete', 'Failed to delete message'),
  })

  // Has no catch on purpose of its contract with the composer: a rejected request skips the append
  // and the scrolling and reaches the composer, which then keeps the text and shows the error. The
  // reply target is not cleared here either; the composer does that once this promise has
  // resolved.
  async function send(content: string) {
    // Without a reply target `replyToId` is undefined, and the draft is an ordinary message.
    const draft: MessageDraft = { conversationId, content, replyToId: replyingTo?.id }
    // What is appended is the message the service returns, not the draft, since the list needs its
    // `id` as key and its `senderId` to tell whose it is. Awaiting the append lets the thread take
    // it in before the pane scrolls.
    await thread.append(await sending.mutateAsync(draft))
    // In a reversed column the scroll origin lies at the bottom, so `top: 0` means the newest
    // message, not the oldest.
    pane.current?.scrollTo({ top: 0, behavior: 'smooth' })
  }

  // Spread into each bubble. Replying and editing merely store the message in state here, while
  // deleting goes to `deletion.ask`, whose question is rendered at the end of the component.
  const actions = { onReply: setReplyingTo, onEdit: setEdited, onDelete: deletion.ask }
  return (
    <Stack sx={{ height: '100%', minWidth: 0 }}>
      <ThreadHeader {...{ conversation, userId, onArchive, onBack }} />
      <Box ref={pane} sx={scroller} tabIndex={0} role="log" aria-label={t('title', 'Messages')}>
        <Stack sx={{ gap: 1.5, p: { xs: 1.5, sm: 2 } }}>
          <Loaded
            reads={thread.reads}
            skeleton={<ThreadSkeleton />}
            failure={t('errors.failedToLoad', 'Failed to load messages')}
          >
            {({ messages, hasOlder }) => (
              <>
                {hasOlder && (
                  <OlderButton
                    load={thread.loadOlder}
                    onError={fail(t('errors.failedToLoad', 'Failed to load messages'))}
                  />
                )}
                {!messages.length && !isWithCoach && <NothingSaid {...{ conversation, userId }} />}
                {messages.map((message) => (
                  <MessageBubble
                    key={message.id}
                    message={message}
                    isOwnMessage={message.senderId === userId}
                    mayWrite={conversation.mayWrite}
                    {...actions}
                  />
                ))}
                {thread.isAwaiting && <AiTypingIndicator />}
              </>
            )}
          </Loaded>
        </Stack>
      </Box>
      {conversation.mayWrite ? (
        <MessageComposer
          conversationId={conversationId}
          onSend={send}
          replyingTo={replyingTo}
          onCancelReply={() => setReplyingTo(undefined)}
        />
      ) : (
        <Typography color="textSecondary" sx={ended}>
          {t('sharingEnded', 'You no longer share data with this person. You can still read here.')}
        </Typography>
      )}
      {edited && (
        <EditMessageDialog
          message={edited}
          onSaved={thread.replace}
          onClose={() => setEdited(undefined)}
        />
      )}
      {deletion.question}
    </Stack>
  )
}

/**
 * Reversed column (`column-reverse`): starts at the newest message, and keeps the scroll position
 * when older ones are loaded above.
 */
const scroller = {
  flex: 1,
  minHeight: 0,
  overflowY: 'auto',
  overscrollBehavior: 'contain',
  display: 'flex',
  flexDirection: 'column-reverse',
}

const ended = { px: 2, py: 1.75, borderTop: 1, borderColor: 'divider', textAlign: 'center' }

/**
 * Picked from `Props` so that the header's types follow those of the thread.
 */
type HeaderProps = Pick<Props, 'conversation' | 'userId' | 'onArchive' | 'onBack'>

/**
 * `onBack` decides two things: whether the back button appears, and whether the name is an `h1`
 * or, without it, an `h2`. The line below the name prefers `channelName` and falls back to the
 * other person's role just when that is null or undefined; an empty channel name would stay.
 */
function ThreadHeader({ conversation, userId, onArchive, onBack }: HeaderProps) {
  const { t } = useTranslation('messaging')
  const roleWord = useRoleWord()
  const personName = usePersonName()
  const other = otherParticipant(conversation, userId)
  // Uses `||` so that an empty name also falls through to the email, and a conversation without
  // another participant ends at "Unknown". The avatar does likewise: an empty name has no first
  // letter and gives "?".
  const name = (other && personName(other)) || other?.email || 'Unknown'
  const { isArchived } = conversation
  // Names what pressing will do, not the present state: an archived conversation offers
  // "Unarchive". The tooltip and the accessible name share it, and the icon follows the same flag.
  const archiveLabel = isArchived ? t('unarchive', 'Unarchive') : t('archive', 'Archive')
  return (
    <Stack direction="row" component="header" sx={head}>
      {onBack && (
        <IconButton
          onClick={onBack}
          aria-label={t('conversationList', 'Conversations')}
          edge="start"
        >
          <ArrowBack />
        </IconButton>
      )}
      <Avatar sx={{ bgcolor: 'primary.main' }}>{other?.name.charAt(0).toUpperCase() || '?'}</Avatar>
      <Box sx={{ flex: 1, minWidth: 0 }}>
        <Typography variant="h6" component={onBack ? 'h1' : 'h2'} noWrap>
          {name}
        </Typography>
        <Typography variant="caption" color="textSecondary" noWrap component="p">
          {conversation.channelName ?? roleWord(other?.role)}
        </Typography>
      </Box>
      <Tooltip title={archiveLabel}>
        <IconButton onClick={onArchive} aria-label={archiveLabel}>
          {isArchived ? <Unarchive /> : <Archive />}
        </IconButton>
      </Tooltip>
    </Stack>
  )
}

/**
 * The horizontal padding equals that of the message list, 1.5 on phones and 2 from `sm` up, which
 * keeps both on one edge.
 */
const head = {
  alignItems: 'center',
  gap: 1.5,
  px: { xs: 1.5, sm: 2 },
  py: 1,
  borderBottom: 1,
  borderColor: 'divider',
}

type OlderProps = { load: () => Promise<void>; onError: (error: Error) => void }

/**
 * Keeps its own loading state, so the rest of the thread stays usable while a page is fetched. It
 * disappears once `hasOlder` turns false.
 */
function OlderButton({ load, onError }: OlderProps) {
  const { t } = useTranslation('messaging')
  const [isLoading, setLoading] = useState(false)
  // The loading flag is set before the request starts; a MUI button is disabled while `loading`,
  // which keeps a second press from asking for the same page again.
  const press = () => {
    setLoading(true)
    // `catch` comes before `finally`, so a failure is reported first and the button is released in
    // either case. After a failure it can be pressed again.
    load()
      .catch(onError)
      .finally(() => setLoading(false))
  }
  return (
    <Button onClick={press} loading={isLoading} sx={{ alignSelf: 'center' }}>
      {t('loadMore', 'Load older messages')}
    </Button>
  )
}

/**
 * Rendered for an empty conversation with a person. If there is no other participant, `roleWord`
 * receives undefined, as it may in the header.
 */
function NothingSaid({ conversation, userId }: Pick<Props, 'conversation' | 'userId'>) {
  const { t } = useTranslation('messaging')
  const roleWord = useRoleWord()
  return (
    <EmptyState
      title={t('emptyState.title', 'No messages yet')}
      message={t('emptyState.description', 'Start a conversation with this {{role}}', {
        role: roleWord(otherParticipant(conversation, userId)?.role),
      })}
    />
  )
}

/**
 * The widths double as React keys and must therefore stay distinct. Even positions sit on the left
 * and odd ones on the right, so 60, 70 and 55 look received, 45 and 35 look sent.
 */
const ThreadSkeleton = () => (
  <Stack sx={{ gap: 1.5 }} aria-busy="true">
    {[60, 45, 70, 35, 55].map((width, index) => (
      <Skeleton
        key={width}
        variant="rounded"
        height={52}
        width={`${width}%`}
        sx={{ alignSelf: index % 2 ? 'flex-end' : 'flex-start' }}
      />
    ))}
  </Stack>
)
