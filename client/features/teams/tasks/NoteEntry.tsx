/*
 * Shows one note with its author, time and text, and offers editing and deleting to the author
 * alone. It changes nothing itself: the parent passes callbacks already tied to this note and
 * carries out the action.
 */
import { Box, Chip, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { TaskNote } from '@/contract/tasks'
import { PersonAvatar } from '../PersonAvatar'
import { englishMoment } from '../teamDates'

type Props = { note: TaskNote; onEdit: () => void; onDelete: () => void }

/** A comment; only its author can edit or delete it. */
export function NoteEntry({ note, onEdit, onDelete }: Props) {
  const { t } = useTranslation('tasks')
  // Undefined when no user is in the store; it then equals no author id and the actions stay
  // hidden.
  const userId = useAppSelector(selectUser)?.id
  const { author, createdAt, isEdited, content } = note
  // The header row is at least 36 pixels high, the size of the avatar, so the name lines up with
  // the middle of the picture with or without the action buttons. minWidth 0 lets the text column
  // shrink below its content width, which a flex item otherwise refuses.
  return (
    <Stack direction="row" component="article" sx={{ gap: 1.5, py: 1.25 }}>
      <PersonAvatar name={author.name} size={36} />
      <Box sx={{ flexGrow: 1, minWidth: 0 }}>
        <Stack direction="row" sx={{ alignItems: 'center', gap: 1, minHeight: 36 }}>
          <div>
            <Typography component="span" sx={{ fontWeight: 500, mr: 1 }}>
              {author.name}
            </Typography>
            <Typography component="span" variant="caption" color="textSecondary">
              {englishMoment(createdAt)}
            </Typography>
          </div>
          {isEdited && <Chip size="small" label={t('notes.edited', 'Edited')} />}
          {author.id === userId && (
            <RowActions
              of={englishMoment(createdAt)}
              edit={{ onClick: onEdit, label: t('notes.edit', 'Edit') }}
              remove={{ onClick: onDelete, label: t('notes.delete', 'Delete') }}
            />
          )}
        </Stack>
        <Typography sx={said}>{content}</Typography>
      </Box>
    </Stack>
  )
}

/**
 * pre-wrap keeps the line breaks the author typed, and long unbroken text such as an address wraps
 * inside the frame.
 */
const said = {
  mt: 0.5,
  px: 1.5,
  py: 1,
  border: 1,
  borderColor: 'divider',
  borderRadius: 1,
  whiteSpace: 'pre-wrap',
  overflowWrap: 'anywhere',
}
