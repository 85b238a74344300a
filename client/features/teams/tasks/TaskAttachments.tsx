/*
 * Lists the files of a task and lets users upload, download and delete them. Both upload buttons
 * open the same hidden file input; the chosen file is checked first and sent only if no fault is
 * found, with the progress reported back into state. The list has its own query and a deletion
 * that asks for confirmation. Each row fetches the content of its file only when a download is
 * requested.
 */
import Archive from '@mui/icons-material/FolderZipOutlined'
import Article from '@mui/icons-material/ArticleOutlined'
import Download from '@mui/icons-material/Download'
import Image from '@mui/icons-material/ImageOutlined'
import InsertDriveFile from '@mui/icons-material/InsertDriveFileOutlined'
import Movie from '@mui/icons-material/MovieOutlined'
import PictureAsPdf from '@mui/icons-material/PictureAsPdfOutlined'
import UploadFile from '@mui/icons-material/UploadFile'
import { Alert, Box, Button, Chip, LinearProgress, Stack, Typography } from '@mui/material'
import { type ChangeEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { Loaded } from '@/client/ui/loading/Loaded'
import { Panel } from '@/client/ui/screen/Panel'
import { RowActions } from '@/client/ui/tables/RowActions'
import { downloadFile } from '@/client/ui/downloadFile'
import { useDeletion } from '@/client/ui/dialogs/useDeletion'
import type { TaskAttachment } from '@/contract/tasks'
import { taskAttachmentService, useTaskAttachments } from './taskAttachmentService'
import { englishMoment } from '../teamDates'
import { useAction } from '../useAction'
import { faultOf, fileTypes, kindOf, sizeText } from './attachedFile'

/** Files attached to a task, such as photos. */
export function TaskAttachments({ taskId }: { taskId: string }) {
  const { t } = useTranslation('tasks')
  // The browser's own file input is hidden, and this reference lets ordinary buttons open it.
  const picker = useRef<HTMLInputElement>(null)
  // Holds the message for a file refused before sending; a failed upload is handled by useAction
  // instead.
  const [fault, setFault] = useState<string>()
  const [percent, setPercent] = useState(0)
  // setPercent is handed to the service as the progress callback, so the bar moves while the
  // request is still running.
  const upload = useAction(
    (file: File) => taskAttachmentService(taskId).upload(file, setPercent),
    t('attachments.error.uploadFailed', 'Failed to upload file'),
  )
  // The file is taken out before the input is cleared, because clearing empties target.files too;
  // the File object itself stays usable. The accept attribute only guides the picker and users can
  // get around it, so faultOf checks the file again. An accepted file gives no fault, which also
  // removes an older message. The percentage goes back to 0, or the bar would start where the last
  // upload ended.
  function choose({ target }: ChangeEvent<HTMLInputElement>) {
    const [file] = target.files ?? []
    target.value = '' // otherwise choosing the same file again fires no event
    if (!file) return
    const wrong = faultOf(file, t)
    setFault(wrong)
    setPercent(0)
    if (!wrong) void upload.run(file)
  }
  const pick = () => picker.current?.click()

  // The progress bar exists only while an upload is pending. The list gets pick as well, so its
  // button for the first file follows the same path through choose as the one in the panel header.
  return (
    <Panel
      title={t('attachments.title', 'Attachments')}
      sx={{ mb: 2 }}
      action={
        <Button
          variant="outlined"
          startIcon={<UploadFile />}
          disabled={upload.isPending}
          onClick={pick}
        >
          {t('attachments.upload', 'Upload')}
        </Button>
      }
    >
      <input
        ref={picker}
        type="file"
        hidden
        aria-label={t('attachments.uploadFile', 'Upload File')}
        accept={fileTypes.join()}
        onChange={choose}
      />
      {fault && (
        <Alert severity="error" onClose={() => setFault(undefined)} sx={{ mb: 1 }}>
          {fault}
        </Alert>
      )}
      {upload.isPending && (
        <Box sx={{ mb: 1 }}>
          <Typography variant="body2">
            {`${t('attachments.uploading', 'Uploading...')} ${percent}%`}
          </Typography>
          <LinearProgress
            variant="determinate"
            value={percent}
            aria-label={t('attachments.uploading', 'Uploading...')}
          />
        </Box>
      )}
      <Attachments taskId={taskId} onUpload={pick} />
    </Panel>
  )
}

function Attachments({ taskId, onUpload }: { taskId: string; onUpload: () => void }) {
  const { t } = useTranslation('tasks')
  const service = taskAttachmentService(taskId)
  // ask stores nothing on the server: it puts the question for one attachment, and service.delete
  // is given here as the action to carry out once that is confirmed.
  const deletion = useDeletion<TaskAttachment>({
    remove: service.delete,
    title: t('attachments.deleteAttachment', 'Delete Attachment'),
    // i18next fills {{filename}} with the name, so a file called plan.pdf gives "Are you sure you
    // want to delete plan.pdf?".
    message: ({ originalName }) =>
      t('attachments.deleteConfirm', 'Are you sure you want to delete {{filename}}?', {
        filename: originalName,
      }),
    confirm: t('actions.delete', 'Delete'),
    deleted: t('attachments.success.deleted', 'Attachment deleted successfully'),
    failed: t('attachments.error.deleteFailed', 'Failed to delete attachment'),
  })
  // The question is rendered beside Loaded and not inside it, so it does not depend on the state
  // of the list. load is a function and not a promise, which keeps the files from being fetched
  // just by showing their rows.
  return (
    <>
      <Loaded
        reads={useTaskAttachments(taskId)}
        failure={t('attachments.error.fetchFailed', 'Failed to load attachments')}
      >
        {(attachments) =>
          attachments.length === 0 ? (
            <Stack sx={nothing}>
              <UploadFile sx={{ fontSize: 40, color: 'text.disabled' }} />
              {t('attachments.empty', 'No attachments yet')}
              <Button onClick={onUpload}>
                {t('attachments.uploadFirst', 'Upload the first file')}
              </Button>
            </Stack>
          ) : (
            attachments.map((attachment) => (
              <Attachment
                key={attachment.id}
                attachment={attachment}
                load={() => service.download(attachment.id)}
                onDelete={() => deletion.ask(attachment)}
              />
            ))
          )
        }
      </Loaded>
      {deletion.question}
    </>
  )
}

/**
 * The keys have to cover the results of kindOf. A kind without an icon here would leave Icon
 * undefined, and React cannot render that.
 */
const icons = {
  image: Image,
  pdf: PictureAsPdf,
  document: Article,
  archive: Archive,
  video: Movie,
  file: InsertDriveFile,
}

type RowProps = { attachment: TaskAttachment; load: () => Promise<Blob>; onDelete: () => void }

function Attachment({ attachment, load, onDelete }: RowProps) {
  const { t } = useTranslation('tasks')
  // Compared with the uploader's id below, so the delete action is offered only for one's own
  // files, while downloading is open to everyone who sees the list.
  const userId = useAppSelector(selectUser)?.id
  const { originalName, fileSize, mimeType, uploadedBy, createdAt } = attachment
  // Fetches the content first and then saves it under the name the file had when it was uploaded.
  // Both steps run inside the action, so an error in either one ends in the same message.
  const download = useAction(
    async () => downloadFile(await load(), originalName),
    t('attachments.error.downloadFailed', 'Failed to download file'),
  )
  const Icon = icons[kindOf(mimeType)]
  return (
    <Stack direction="row" sx={row}>
      <Icon color="action" />
      <Box sx={{ flexGrow: 1, minWidth: 0, overflowWrap: 'anywhere' }}>
        <Typography>
          {originalName} <Chip size="small" label={sizeText(fileSize)} />
        </Typography>
        <Typography variant="body2" color="textSecondary">
          {t('attachments.uploadedBy', 'Uploaded By')} <strong>{uploadedBy.name}</strong>
          {` • ${englishMoment(createdAt)}`}
        </Typography>
      </Box>
      <Box>
        <RowActions
          of={originalName}
          others={[
            {
              label: t('attachments.download', 'Download'),
              icon: <Download fontSize="small" />,
              disabled: download.isPending,
              // The action takes no input, so undefined is passed. The entry is disabled while
              // this row's download is pending; other rows have their own state and stay usable.
              onClick: () => void download.run(undefined),
            },
          ]}
          remove={
            uploadedBy.id === userId
              ? {
                  onClick: onDelete,
                  label: t('attachments.deleteAttachment', 'Delete Attachment'),
                }
              : undefined
          }
        />
      </Box>
    </Stack>
  )
}

/**
 * Each row draws the dividing line above itself, so the first one has to leave it out.
 */
const row = {
  alignItems: 'center',
  gap: 1.5,
  py: 1.25,
  borderTop: 1,
  borderColor: 'divider',
  '&:first-of-type': { borderTop: 0 },
}
/**
 * borderColor must come after border, because the border shorthand resets the colour.
 */
const nothing = {
  alignItems: 'center',
  p: 2,
  border: '1px dashed',
  borderColor: 'divider',
  borderRadius: 1,
}
