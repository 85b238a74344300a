/*
 * Shows an image in place, but only a button for a PDF, which openPdf then opens. previewOf
 * decides between the two and supplies the payload for the button and the source for the image.
 */
import PictureAsPdf from '@mui/icons-material/PictureAsPdf'
import { Box, Button, Stack, Typography } from '@mui/material'
import { useState } from 'react'
import { openPdf, previewOf } from './preview'

type Props = { title: string; imageData: string }

export function DocumentPreview({ title, imageData }: Props) {
  const { isPdf, payload, source } = previewOf({ title, imageData })
  // Stands above the return for PDFs because hooks must run in the same order at every render. It
  // is set when the browser cannot load the image, and a text then replaces the picture.
  const [isBroken, setBroken] = useState(false)
  if (isPdf)
    return (
      <Stack
        sx={{
          gap: 1,
          alignItems: 'center',
          p: 3,
          border: 1,
          borderColor: 'divider',
          borderRadius: 2,
        }}
      >
        <Typography>This document is a PDF file. Click below to view it.</Typography>
        <Button variant="contained" startIcon={<PictureAsPdf />} onClick={() => openPdf(payload)}>
          View PDF
        </Button>
        <Typography variant="caption" color="text.secondary">
          The file will open in a new tab.
        </Typography>
      </Stack>
    )
  if (isBroken) return <Typography color="error">Error loading image. Invalid format.</Typography>
  return (
    <Box sx={{ maxHeight: '50vh', overflow: 'auto' }}>
      <Box
        component="img"
        src={source}
        alt={`${title} preview`}
        onError={() => setBroken(true)}
        sx={{ display: 'block', width: '100%' }}
      />
    </Box>
  )
}
