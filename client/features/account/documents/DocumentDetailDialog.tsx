/*
 * Loads a document while the dialog is open and shows its details once they are there. The outer
 * component owns the query and the title, Loaded chooses between waiting, failure and content, and
 * Details gets a document that has been loaded.
 */
import { Box, Button, Chip, Stack, Typography } from '@mui/material'
import { useEffect } from 'react'
import { formatDay, formatDateTime } from '@/client/ui/formats/calendarDay'
import { Loaded } from '@/client/ui/loading/Loaded'
import { LoadingState } from '@/client/ui/loading/LoadingState'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import type { Document } from '@/contract/documents'
import { useDocument } from '../documentService'
import { chipColours } from './chipColours'
import { DocumentPreview } from './DocumentPreview'
import { logDocument } from './logDocument'

type Props = { open: boolean; documentId: string | undefined; onClose: () => void }

/**
 * A type that is not listed here is shown by its own name, and an absent one as "Unknown".
 */
const typeNames = { LICENSE: 'License', INSURANCE: 'Insurance', REGISTRATION: 'Registration' }

/** One document with its file. The texts are English in every language. */
export function DocumentDetailDialog({ open, documentId, onClose }: Props) {
  // A closed dialog passes undefined, which useDocument turns into an empty id, so nothing is
  // fetched. The title then falls back to the general one, as it does while the document loads.
  const document = useDocument(open ? documentId : undefined)
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={document.data?.title ?? 'Document Details'}
      actions={
        <Button variant="outlined" onClick={onClose}>
          Close
        </Button>
      }
    >
      <Loaded reads={document} failure="Error loading document details" skeleton={<LoadingState />}>
        {(stored) => <Details document={stored} />}
      </Loaded>
    </ResponsiveDialog>
  )
}

function Details({ document }: { document: Document }) {
  const { type, notes, dateAdded, updatedAt, imageData, title } = document
  // Depends on the document object: it runs when the details appear and again when the query
  // delivers a changed document, but not at other renders.
  useEffect(() => logDocument(document), [document])

  // The dates follow the language of the browser, although the texts around them are fixed.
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
      <Typography>Last Updated: {formatDateTime(updatedAt, locale)}</Typography>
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
