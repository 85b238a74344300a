/*
 * Draws the icon buttons for one sheet: a link to its page and, if the list passes the callbacks,
 * edit and archive. It is memoized, so a row is drawn again only when one of its props changes;
 * for that to help, the list must pass callbacks that stay the same between renders.
 */
import Archive from '@mui/icons-material/ArchiveOutlined'
import Edit from '@mui/icons-material/Edit'
import Visibility from '@mui/icons-material/Visibility'
import { CircularProgress, IconButton, Stack } from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { Link } from 'react-router'
import type { Sheet } from './sheet'

export type ActionsProps = {
  setup: Sheet
  /** Each sheet opens at its id below this address. */
  home: string
  /**
   * Left out, its button is not drawn. The same holds for onArchive.
   */
  onEdit?: (setup: Sheet) => void
  onArchive?: (setup: Sheet) => void
  /**
   * Disables the archive button and shows a spinner in it, so the same sheet can't be archived
   * twice meanwhile.
   */
  isArchiving: boolean
}

/** What can be done with one sheet of a list. */
export const SetupActions = memo(function SetupActions({ setup, home, ...on }: ActionsProps) {
  const { t } = useTranslation('setups')
  // The buttons have only icons, so each text serves as both tooltip and accessible name.
  const view = t('tooltip.viewDetails', 'View Details')
  const edit = t('tooltip.editSetup', 'Edit Setup')
  const archive = t('tooltip.archiveSetup', 'Archive Setup')
  return (
    <Stack direction="row" sx={{ justifyContent: 'flex-end', my: -1, mr: -1 }}>
      <IconButton component={Link} to={`${home}/${setup.id}`} title={view} aria-label={view}>
        <Visibility fontSize="small" />
      </IconButton>
      {on.onEdit && (
        <IconButton onClick={() => on.onEdit?.(setup)} title={edit} aria-label={edit}>
          <Edit fontSize="small" />
        </IconButton>
      )}
      {on.onArchive && (
        <IconButton
          color="error"
          onClick={() => on.onArchive?.(setup)}
          disabled={on.isArchiving}
          title={archive}
          aria-label={archive}
        >
          {on.isArchiving ? <CircularProgress size={20} /> : <Archive fontSize="small" />}
        </IconButton>
      )}
    </Stack>
  )
})
