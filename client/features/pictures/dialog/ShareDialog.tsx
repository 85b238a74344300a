/*
 * Shows a preview of a share image next to its options, with buttons to download or share it. The
 * same `card` function draws both: small for the preview, and at scale 1 for the export. The
 * chosen format lives in `useShareCard`, so the preview and the exported file have the same
 * format. While `card` is undefined, both export buttons are disabled and `waiting` takes the
 * place of the preview.
 */
import Download from '@mui/icons-material/Download'
import Share from '@mui/icons-material/Share'
import { Alert, Box, Button, Stack, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { ResponsiveDialog } from '@/client/ui/dialogs/ResponsiveDialog'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import { ToggleChoice } from '@/client/ui/forms/ToggleChoice'
import type { ShareImageFormat } from '../image/formats'
import { useShareCard } from '../image/useShareCard'

type Props = {
  open: boolean
  onClose: () => void
  /**
   * Heading of the dialog, with a translated default; the title that goes out with the image is in
   * `message`.
   */
  title?: string
  /** Further options above the image format. */
  choices?: ReactNode
  /** Renders the image; undefined while its data is loading, then `waiting` is shown. */
  card: ((format: ShareImageFormat, scale: number) => ReactNode) | undefined
  waiting?: ReactNode
  /**
   * Options of `useShareCard`: file names and the format selected at first.
   */
  names: Parameters<typeof useShareCard>[0]
  /** Text that is shared with the image. */
  message?: { title?: string; text?: string }
}

/** Previews an image, and downloads or shares it. */
export function ShareDialog({ open, onClose, title, choices, card, ...props }: Props) {
  const { t } = useTranslation('share')
  const isPhone = useIsPhone() // three options don't fit in one row there
  const { format, setFormat, isGenerating, error, ...image } = useShareCard(props.names)
  const { title: sharedTitle = '', text = '' } = props.message ?? {}
  // The exported image gets its full pixel size from the card itself, hence scale 1. The optional
  // call is for the type; the buttons can't be clicked without a card.
  const render = (wanted: ShareImageFormat) => card?.(wanted, 1)
  const share = () => image.handleNativeShare(sharedTitle, text, render)
  return (
    <ResponsiveDialog
      open={open}
      onClose={onClose}
      maxWidth="md"
      title={title ?? t('modal.title', 'Share Your Achievement')}
      actions={
        <>
          {!isPhone && <Button onClick={onClose}>{t('common:button.cancel', 'Cancel')}</Button>}
          <Button
            variant="outlined"
            disabled={!card}
            loading={isGenerating}
            loadingPosition="start"
            startIcon={<Download />}
            onClick={() => void image.handleDownload(render)}
          >
            {t('modal.download', 'Download')}
          </Button>
          <Button
            variant="contained"
            disabled={!card}
            loading={isGenerating}
            loadingPosition="start"
            startIcon={<Share />}
            onClick={() => void share()}
          >
            {t('modal.share', 'Share')}
          </Button>
        </>
      }
    >
      {error && (
        <Alert
          severity="error"
          onClose={image.clearError}
          closeText={t('common:button.close', 'Close')}
          sx={{ mb: 2 }}
        >
          {error}
        </Alert>
      )}
      <Box sx={columns}>
        <Stack sx={{ gap: 2 }}>
          {choices}
          <ToggleChoice
            layout="wide"
            label={t('modal.formatLabel', 'Image format')}
            value={format}
            onChange={setFormat}
            choices={{
              story: `${t('modal.formatStory', 'Story')} (9:16)`,
              post: `${t('modal.formatPost', 'Post')} (4:5)`,
            }}
          />
          <Typography color="textSecondary" variant="caption">
            {t('modal.hint', 'Image will be generated at full resolution (1080px)')}
          </Typography>
        </Stack>
        <Box sx={preview}>{card ? card(format, previewScale) : props.waiting}</Box>
      </Box>
    </ResponsiveDialog>
  )
}

/**
 * Share of the full size at which the preview is drawn: a story of 1080 × 1920 becomes about 302 ×
 * 538 pixels.
 */
const previewScale = 0.28
/**
 * On phones the preview goes below the options. The minimum of 0 lets the options column become
 * narrower than its content instead of pushing the preview out.
 */
const columns = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', sm: 'minmax(0, 1fr) auto' },
}
/**
 * From `sm` up, the box reserves room for a story, the taller format: 1920 × 0.28 + 32 = 569.6
 * pixels high. A post needs just 378 pixels plus padding, so the dialog doesn't jump when the
 * format changes. Smaller screens have no minimum, and a card that is too wide scrolls.
 */
const preview = {
  display: 'grid',
  placeItems: 'center',
  overflow: 'auto',
  minHeight: { sm: 1920 * previewScale + 32 },
  minWidth: { sm: 1080 * previewScale + 64 },
  p: 2,
  borderRadius: 2,
  bgcolor: 'grey.200',
}
