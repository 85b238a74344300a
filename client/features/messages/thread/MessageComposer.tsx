/*
 * The input field under a thread, with the reply preview above it and a send button beside it.
 * Enter and the button both run `send` through the same `once`, which passes the trimmed text to
 * `onSend` and waits. On success the text and the reply target are cleared; on failure both stay
 * and the error appears above the field. The text lives in a stored draft, not in plain component
 * state.
 */
import Close from '@mui/icons-material/Close'
import Send from '@mui/icons-material/Send'
import { Box, IconButton, InputBase, Stack, Typography } from '@mui/material'
import { type KeyboardEvent, useEffect, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSingleFlight } from '@/client/ui/forms/useSingleFlight'
import { ErrorAlert } from '@/client/ui/loading/ErrorAlert'
import { useFailureText } from '@/client/ui/loading/failureText'
import { useStoredDraft } from '@/client/ui/forms/unsentData'
import { longestMessage, type Message } from '@/contract/messages'

type Props = {
  conversationId: string
  /** Rejects if sending has failed; the text then stays in the field. */
  onSend: (content: string) => Promise<unknown>
  replyingTo?: Message
  onCancelReply: () => void
}

export function MessageComposer({ conversationId, onSend, replyingTo, onCancelReply }: Props) {
  const { t } = useTranslation('messaging')
  // The conversation's id is part of the key, which keeps the drafts of different conversations
  // apart.
  const [text, setText] = useStoredDraft(`message ${conversationId}`, '')
  const [isSending, setSending] = useState(false)
  const [error, setError] = useState<string>()
  const textOf = useFailureText()
  const once = useSingleFlight()
  const input = useRef<HTMLTextAreaElement>(null)
  const isBlank = text.trim() === ''
  // Choosing Reply in a bubble's menu puts the cursor into the field. Cancelling sets `replyingTo`
  // to undefined and leaves the focus alone.
  useEffect(() => {
    if (replyingTo) input.current?.focus()
  }, [replyingTo])

  async function send() {
    // The button is disabled for blank text, but Enter gets here regardless.
    if (isBlank) return
    setSending(true)
    setError(undefined)
    try {
      // The field keeps the text as typed and just the outgoing copy is trimmed: " Hi " is sent as
      // "Hi".
      await onSend(text.trim())
      // Must come after the await: clearing earlier would lose the text and the reply target if
      // sending fails.
      setText('')
      onCancelReply()
    } catch (failure) {
      setError(textOf(failure, t('errors.failedToSend', 'Failed to send message')))
    } finally {
      setSending(false)
      // The field is disabled while sending and cannot take the focus in that state. Waiting a
      // frame gives React time to enable it again, after success and failure alike.
      requestAnimationFrame(() => input.current?.focus())
    }
  }

  function onKeyDown(event: KeyboardEvent) {
    // Shift+Enter keeps its usual line break, and an Enter that confirms a word in an input
    // method, as in Japanese, must not send the half-written message.
    if (event.key !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    // Otherwise Enter would also insert a line break into the multiline field.
    event.preventDefault()
    void once(send)
  }

  return (
    <Box sx={foot}>
      <ErrorAlert error={error} sx={{ mb: 1 }} />
      {replyingTo && (
        <Stack direction="row" sx={{ alignItems: 'center', gap: 1, mb: 1 }}>
          <Typography noWrap sx={{ flex: 1, minWidth: 0, fontSize: '0.8125rem' }}>
            {t('replyingTo', 'Replying to')} <strong>{replyingTo.sender.name}</strong>{' '}
            {replyingTo.content}
          </Typography>
          <IconButton size="small" onClick={onCancelReply} aria-label={t('cancel', 'Cancel')}>
            <Close fontSize="small" />
          </IconButton>
        </Stack>
      )}
      <Stack direction="row" sx={{ alignItems: 'flex-end', gap: 1 }}>
        <InputBase
          multiline
          maxRows={4}
          value={text}
          disabled={isSending}
          inputRef={input}
          placeholder={t('typeMessage', 'Type a message...')}
          onChange={(event) => setText(event.target.value)}
          onKeyDown={onKeyDown}
          slotProps={{
            input: {
              'aria-label': t('typeMessage', 'Type a message...'),
              maxLength: longestMessage,
            },
          }}
          sx={field}
        />
        <IconButton
          color="primary"
          onClick={() => void once(send)}
          disabled={isBlank || isSending}
          loading={isSending}
          aria-label={t('send', 'Send')}
          sx={{ width: 48, height: 48 }}
        >
          <Send />
        </IconButton>
      </Stack>
      <Typography
        variant="caption"
        color="textSecondary"
        sx={{ display: { xs: 'none', sm: 'block' } }}
      >
        {t('send', 'Send')} (Enter)
      </Typography>
    </Box>
  )
}

const foot = { px: { xs: 1.5, sm: 2 }, py: 1.25, borderTop: 1, borderColor: 'divider' }
/**
 * `minHeight` matches the 48 px of the send button, so a one-line field and the button are level;
 * as the field grows, the row keeps the button at the bottom.
 */
const field = {
  flex: 1,
  minHeight: 48,
  px: 1.75,
  py: 1.25,
  fontSize: { xs: '1rem', sm: '0.875rem' },
  borderRadius: 3,
  border: '1px solid var(--edge)',
  bgcolor: '#fff',
  '&.Mui-focused': { borderColor: 'primary.main', outline: '1px solid var(--navy-800)' },
}
