/*
 * Shows the conversation list beside the open thread, or just one of them on narrow screens. The
 * id from `useOpenConversation` ties the parts together: picking from the list or starting a
 * conversation sets it, going back or archiving clears it, and the layout follows from it. The
 * thread is loaded by that id and can be archived or restored from within.
 */
import Chat from '@mui/icons-material/ChatOutlined'
import { Box, Card, Fab, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { useFailureText } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { useIsNarrow } from '@/client/ui/theme/breakpoints'
import type { User } from '@/contract/auth'
import type { Conversation } from '@/contract/messages'
import { ConversationList } from './list/ConversationList'
import { conversationService, useConversation } from './messageService'
import { NewConversationDialog } from './NewConversationDialog'
import { ConversationThread } from './thread/ConversationThread'
import { useOpenConversation } from './useOpenConversation'

export default function Messaging() {
  const user = useAppSelector(selectUser)
  // Without a signed-in user nothing is rendered, so `Desk` can count on having one.
  return user && <Desk user={user} />
}

/** Conversation list and open conversation; narrow screens show only one of them. */
function Desk({ user }: { user: User }) {
  const { t } = useTranslation('messaging')
  const isNarrow = useIsNarrow()
  const { enqueueSnackbar } = useSnackbar()
  const [isStarting, setStarting] = useState(false)
  // `openId` is also the key of `OpenThread`, so switching conversations mounts a new one and the
  // state of an earlier archive request isn't carried over.
  const { openId, open, close } = useOpenConversation()
  // Shared by the header button on wide screens and the floating button on narrow ones, which
  // keeps their text and action the same.
  const start = { text: t('newMessage', 'New Message'), onClick: () => setStarting(true) }
  // The thread's box has the matching condition, so a narrow screen shows the list or the thread,
  // and a wide one shows both, with a hint if nothing is open.
  const hasList = !isNarrow || !openId
  return (
    <>
      {hasList && (
        <PageHeader
          title={t('title', 'Messages')}
          intro={t('subtitle', 'Communicate with your mechanics and riders')}
          actionButton={isNarrow ? undefined : { ...start, icon: <Chat /> }}
        />
      )}
      <Card sx={[desk, { height: heightOf(isNarrow, !!openId) }]}>
        {hasList && (
          <Box sx={{ borderRight: { md: 1 }, borderColor: { md: 'divider' }, minHeight: 0 }}>
            <ConversationList userId={user.id} openId={openId} onOpen={open} onMoved={close} />
          </Box>
        )}
        {(!isNarrow || openId) && (
          <Box sx={{ minWidth: 0, minHeight: 0 }}>
            {openId ? (
              <OpenThread
                key={openId}
                id={openId}
                userId={user.id}
                onClose={close}
                onBack={isNarrow ? close : undefined}
              />
            ) : (
              <Typography color="textSecondary" sx={unopened}>
                {t('choose', 'Choose a conversation')}
              </Typography>
            )}
          </Box>
        )}
      </Card>
      {isNarrow && !openId && (
        <Fab color="primary" onClick={start.onClick} aria-label={start.text} sx={corner}>
          <Chat />
        </Fab>
      )}
      {isStarting && (
        <NewConversationDialog
          isMechanic={user.role === 'MECHANIC'}
          onClose={() => setStarting(false)}
          onOpened={(id) => {
            // This unmounts the dialog, so its search text and any error are gone the next time it
            // opens.
            setStarting(false)
            open(id)
            enqueueSnackbar(t('newConversation.success', 'Conversation started successfully'), {
              variant: 'success',
            })
          }}
        />
      )}
    </>
  )
}

/** The height of the window without app bar and title. */
const heightOf = (isNarrow: boolean, hasThread: boolean) => {
  // A narrow screen with a thread has no page header, so less is subtracted: in a window 800px
  // high the thread gets 720px and the list 660px. The minimum applies to the other layouts: at
  // 600px they take 480px and not 460px.
  if (!isNarrow) return 'max(calc(100dvh - 140px), 480px)'
  return hasThread ? 'calc(100dvh - 80px)' : 'max(calc(100dvh - 140px), 480px)'
}

/**
 * `minmax(0, …)` lets the tracks become smaller than their content, so a long list can't stretch
 * the card beyond its set height. The two columns start at `md`, which has to agree with
 * `useIsNarrow`, as that decides how many boxes are rendered.
 */
const desk = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: '350px minmax(0, 1fr)' },
  gridTemplateRows: 'minmax(0, 1fr)',
}
const unopened = { display: 'grid', placeContent: 'center', height: '100%', p: 4 }
const corner = { position: 'fixed', right: 24, bottom: 24 }

/**
 * `onBack` is passed on narrow screens only, where the list isn't visible beside the thread.
 */
type OpenProps = { id: string; userId: string; onClose: () => void; onBack?: () => void }

function OpenThread({ id, userId, onClose, onBack }: OpenProps) {
  const { t } = useTranslation('messaging')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  // The conversation is passed in as the variable of the mutation. The request and both messages
  // thus use `isArchived` as it was at the click, even if the conversation is loaded again in the
  // meantime.
  const moving = useMutation({
    mutationFn: ({ isArchived }: Conversation) =>
      isArchived ? conversationService.unarchive(id) : conversationService.archive(id),
    onSuccess(_reply, { isArchived }) {
      const done = isArchived
        ? t('conversationUnarchived', 'Conversation restored')
        : t('conversationArchived', 'Conversation archived')
      enqueueSnackbar(done, { variant: 'success' })
      // Only a successful move closes the thread; after a failure it stays open and the user can
      // try again.
      onClose()
    },
    onError(error, { isArchived }) {
      const what = isArchived
        ? t('errors.failedToUnarchive', 'Failed to unarchive conversation')
        : t('errors.failedToArchive', 'Failed to archive conversation')
      enqueueSnackbar(textOf(error, what), { variant: 'error' })
    },
  })
  return (
    <Loaded
      reads={useConversation(id)}
      failure={t('errors.failedToLoad', 'Failed to load messages')}
      notFound={t('noConversations', 'No conversations yet')}
    >
      {(conversation) => (
        <ConversationThread
          conversation={conversation}
          userId={userId}
          onArchive={() => moving.mutate(conversation)}
          onBack={onBack}
        />
      )}
    </Loaded>
  )
}
