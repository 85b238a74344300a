import { Box, Button, Chip, CircularProgress, Stack, Typography } from '@mui/material'
import { useEffect } from 'react'
import { formatDay, formatMoment } from '@/client/ui/calendarDay'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { ResponsiveDialog } from '@/client/ui/ResponsiveDialog'
import type { Document } from '@/contract/documents'
import { useDocument } from '../documentService'
import { chipColours } from './chipColours'
import { DocumentPreview } from './DocumentPreview'
import { traceDocument } from './traceDocument'

type Props = { open: boolean; documentId: string | undefined; onClose: () => void }

const typeNames = { LICENSE: 'License', INSURANCE: 'Insurance', REGISTRATION: 'Registration' }

/** One document with its file. The texts are English in every language. */
export function DocumentDetailDialog({ open, documentId, onClose }: Props) {
  const { data: document, isPending, error } = useDocument(documentId, { enabled: open })
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={document?.title ?? 'Document Details'}
      actions={
        <Button variant="outlined" onClick={onClose}>
          Close
        </Button>
      }
    >
      {isPending ? (
        <Stack sx={{ minHeight: 200, alignItems: 'center', justifyContent: 'center' }}>
          <CircularProgress aria-label="Loading" />
        </Stack>
      ) : document ? (
        <Details document={document} />
      ) : (
        <ErrorAlert
          error={`Error loading document details: ${error?.message || 'Unknown error'}`}
        />
      )}
    </ResponsiveDialog>
  )
}

function Details({ document }: { document: Document }) {
  const { type, notes, dateAdded, updatedAt, imageData, title } = document
  useEffect(() => traceDocument(document), [document])

  const locale = navigator.language
  return (
    <Stack sx={{ gap: 1.5, alignItems: 'flex-start', overflowWrap: 'anywhere' }}>
      <Chip size="small" color={chipColours[type]} label={typeNames[type] ?? type ?? 'Unknown'} />
      {notes && (
        <Typography sx={{ whiteSpace: 'pre-wrap' }}>
          <strong>Notes:</strong> {notes}
        </Typography>
      )}
      {dateAdded && <Typography>Date Added: {formatDay(dateAdded, locale)}</Typography>}
      <Typography>Last Updated: {formatMoment(updatedAt, locale)}</Typography>
      {imageData ? (
        <Box sx={{ width: '100%' }}>
          <Typography sx={{ mb: 1, fontWeight: 700 }}>Document Preview:</Typography>
          <DocumentPreview title={title} imageData={imageData} />
        </Box>
      ) : (
        <Typography color="text.secondary">No image uploaded for this document.</Typography>
      )}
    </Stack>
  )
}
