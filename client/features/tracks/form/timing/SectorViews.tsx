/*
 * Lets the rider choose between the track's sector lines and the personal ones, and clear the
 * personal ones after a confirmation. The chosen view lives in the parent, which also passes in
 * the result of the hook that loads, saves and deletes the lines. The one state kept here is the
 * pending question about the deletion.
 */
import { Button, Stack, ToggleButton, ToggleButtonGroup, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ConfirmationDialog } from '@/client/ui/dialogs/ConfirmationDialog'
import type { usePersonalSectors } from './usePersonalSectors'

type Props = {
  personal: ReturnType<typeof usePersonalSectors>
  isOwnView: boolean
  /**
   * Not called when the selected button is clicked again: the group then reports null, and one of
   * the two views has to stay selected.
   */
  onChange: (isOwnView: boolean) => void
}

/** Switches between the sectors of the track and the rider's own. */
export function SectorViews({ personal, isOwnView, onChange }: Props) {
  const { t } = useTranslation('tracks')
  // Number of lines when the clear button was clicked; 0 means that no dialog is open. It is a
  // copy, so the question keeps saying 3 while the lines disappear one by one.
  const [toDelete, setToDelete] = useState(0)
  // Includes lines that are still being saved.
  const count = personal.lines.length

  return (
    <Stack direction="row" sx={{ flexWrap: 'wrap', alignItems: 'center', gap: 1.5 }}>
      <ToggleButtonGroup
        exclusive
        aria-label={t('drawing.sectors', 'Sectors')}
        value={isOwnView}
        onChange={(_event, chosen: boolean | null) => chosen !== null && onChange(chosen)}
      >
        <ToggleButton value={false}>{t('drawing.shared', 'Community default')}</ToggleButton>
        <ToggleButton value={true} disabled={!personal.reading.isSuccess}>
          {t('drawing.own', 'My sectors')}
          {count > 0 && ` (${count})`}
        </ToggleButton>
      </ToggleButtonGroup>
      {isOwnView && count > 0 && (
        <Button variant="outlined" color="error" onClick={() => setToDelete(count)}>
          {t('drawing.clearOwn', 'Clear my overrides')}
        </Button>
      )}
      {isOwnView && personal.isOfficial && (
        <Typography variant="caption" color="textSecondary">
          {t('drawing.official', 'Viewing admin-promoted official sectors')}
        </Typography>
      )}
      {toDelete > 0 && (
        <ConfirmationDialog
          open
          title={t('common:dialog.confirmDeletionTitle', 'Confirm Deletion')}
          message={t(
            'drawing.deleteOwn',
            'Delete all {{count}} personal sector override(s) for this track?',
            { count: toDelete },
          )}
          confirmText={t('common:button.delete', 'Delete')}
          isLoading={personal.isClearing}
          onConfirm={() => void personal.clear().then(() => setToDelete(0))}
          onClose={() => setToDelete(0)}
        />
      )}
    </Stack>
  )
}
