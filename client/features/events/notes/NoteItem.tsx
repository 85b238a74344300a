/*
 * Renders one event note as an article: a heading row with its actions, the body and the date. The
 * note's type steers the layout. A `user_note` is shown as plain text and can be edited, while the
 * AI types are rendered as Markdown, carry an AI chip and offer no edit action. Pinning is sent to
 * the server from here, whereas editing and deleting are left to the parent through callbacks. The
 * component keeps no copy of the note, so a changed pin shows once the parent passes a new `note`.
 */
import PushPin from '@mui/icons-material/PushPin'
import PushPinOutlined from '@mui/icons-material/PushPinOutlined'
import Note from '@mui/icons-material/StickyNote2Outlined'
import Summary from '@mui/icons-material/SummarizeOutlined'
import Insight from '@mui/icons-material/TipsAndUpdatesOutlined'
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useMutation } from '@tanstack/react-query'
import { useSnackbar } from 'notistack'
import { useTranslation } from 'react-i18next'
import { AiMarkdownContent } from '@/client/features/aiCoach/AiMarkdownContent'
import { formatDateTime } from '@/client/ui/formats/calendarDay'
import { useFailureText } from '@/client/ui/loading/failureText'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { EventNote } from '@/contract/events'
import { eventNoteService } from '../eventNoteService'

/**
 * Needs an entry for each note type: the value is rendered as a component, and React throws on an
 * undefined one.
 */
const signs = { user_note: Note, ai_insight: Insight, ai_debrief: Summary }

type Props = { eventId: string; note: EventNote; onEdit: () => void; onDelete: () => void }

export function NoteItem({ eventId, note, onEdit, onDelete }: Props) {
  const { t, i18n } = useTranslation('events')
  const { enqueueSnackbar } = useSnackbar()
  const textOf = useFailureText()
  const pinning = useMutation({
    mutationFn: eventNoteService(eventId).togglePin,
    onError: (error) =>
      enqueueSnackbar(textOf(error, t('detailPage.noteError', 'Failed to save note')), {
        variant: 'error',
      }),
  })
  const { id, type, title, content, isPinned, createdAt } = note
  const Sign = signs[type]
  // The label names what a click will do, the icon shows the present state: a pinned note has the
  // filled pin and the label "Unpin". The call is a toggle, so the button is disabled while one is
  // pending; a second click would undo the first.
  const pin = {
    label: isPinned ? t('detailPage.unpin', 'Unpin') : t('detailPage.pin', 'Pin'),
    icon: isPinned ? <PushPin fontSize="small" /> : <PushPinOutlined fontSize="small" />,
    disabled: pinning.isPending,
    onClick: () => pinning.mutate(id),
  }
  // An untitled note is headed by the name of its type, but its row actions are named by its date,
  // because several untitled notes can share a type.
  return (
    <Box component="article" sx={[item, isPinned && pinned, type === 'ai_insight' && insight]}>
      <Stack direction="row" sx={{ alignItems: 'center', minHeight: 40, gap: 1 }}>
        <Sign
          fontSize="small"
          sx={{ display: { xs: 'none', sm: 'block' }, color: 'text.secondary' }}
        />
        <Typography variant="subtitle2" component="h3" sx={{ overflowWrap: 'anywhere' }}>
          {title || t(`detailPage.noteType.${type}`)}
        </Typography>
        {type !== 'user_note' && <Chip size="small" color="info" label="AI" />}
        <RowActions
          of={title || formatDateTime(createdAt, i18n.language)}
          edit={type === 'user_note' ? { onClick: onEdit } : undefined}
          others={[pin]}
          remove={{ onClick: onDelete }}
        />
      </Stack>
      {type === 'user_note' ? (
        <Typography sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{content}</Typography>
      ) : (
        <AiMarkdownContent content={content} />
      )}
      <Typography variant="caption" color="textSecondary">
        {formatDateTime(createdAt, i18n.language)}
      </Typography>
    </Box>
  )
}

/** Extends to the edges of the panel. */
const item = {
  mx: { xs: -2, sm: -2.5 },
  px: { xs: 2, sm: 2.5 },
  py: 1.5,
  borderTop: 1,
  borderColor: 'divider',
}
/**
 * An inset shadow takes up no width, so the text stays aligned with notes that have no stripe.
 */
const insight = { boxShadow: 'inset 3px 0 var(--blue-700)' }
/**
 * Sets only the background, so a pinned insight keeps its stripe as well.
 */
const pinned = { bgcolor: 'var(--amber-50)' }
