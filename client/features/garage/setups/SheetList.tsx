/*
 * Draws setups as a table or as cards, both with the same set of row actions. Viewing is offered
 * on every sheet, editing depends on the signed-in user, and archiving on whether the caller
 * passes a handler. The list is drawn as given: filtering, dialogs and the archiving itself stay
 * with the caller.
 */
import Archive from '@mui/icons-material/ArchiveOutlined'
import { Stack } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { personName } from '../owners'
import { mayEditSheet, type Sheet } from '../setupService'
import { SetupCard, SetupChips } from './SetupCard'
import { motorcycleOf, sprockets } from './sheet'

type Props = {
  sheets: Sheet[]
  /** Each sheet opens at its id below this address. */
  home: string
  /**
   * Required, yet reachable only on sheets that mayEditSheet accepts for the current user.
   */
  onEdit: (sheet: Sheet) => void
  /**
   * Leaving it out removes the archive action from every row and card.
   */
  onArchive?: (sheet: Sheet) => void
}

/** Sheets as a table, on phones as cards. */
export function SheetList({ sheets, home, onEdit, onArchive }: Props) {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const userId = useAppSelector(selectUser)?.id
  const missing = t('common:value.notAvailable', 'Not available')
  // Serves the click on a table row; the view action and the card get the same address through
  // `to`.
  const open = ({ id }: Sheet) => void navigate(`${home}/${id}`)
  // Returns a finished element, so the last column and the card cannot drift apart in what they
  // offer.
  const actionsOf = (sheet: Sheet) => (
    <RowActions
      view={{ to: `${home}/${sheet.id}`, label: t('tooltip.viewDetails', 'View Details') }}
      edit={
        mayEditSheet(sheet, userId)
          ? { onClick: () => onEdit(sheet), label: t('tooltip.editSetup', 'Edit Setup') }
          : undefined
      }
      remove={
        onArchive && {
          onClick: () => onArchive(sheet),
          label: t('tooltip.archiveSetup', 'Archive Setup'),
          icon: <Archive fontSize="small" />,
        }
      }
    />
  )

  return (
    <ResponsiveTable
      data={sheets}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      stickyHeader
      onRowClick={open}
      columns={[
        {
          id: 'name',
          label: t('tableHeader.name', 'Name'),
          // An empty name counts as missing here, hence `||`; the chips follow in either case.
          format: (_value, sheet) => (
            <Stack direction="row" sx={nameStyle}>
              {sheet.name || missing}
              <SetupChips setup={sheet} />
            </Stack>
          ),
        },
        {
          id: 'motorcycle',
          label: t('tableHeader.motorcycle', 'Motorcycle'),
          tabletHidden: true,
          format: (_value, sheet) => motorcycleOf(sheet) ?? missing,
        },
        {
          id: 'sprockets',
          label: t('tableHeader.sprockets', 'Sprockets (F/R)'),
          format: (_value, sheet) => sprockets(sheet),
        },
        {
          id: 'createdBy',
          label: t('tableHeader.createdBy', 'Created By'),
          mobileHidden: true,
          // A sheet without a creator passes an empty object, so the fallback text appears in
          // place of an error.
          format: (_value, { createdBy }) => personName(createdBy ?? {}) || missing,
        },
        {
          id: 'lastModifiedBy',
          label: t('tableHeader.lastModifiedBy', 'Last Modified By'),
          mobileHidden: true,
          format: (_value, { lastModifiedBy }) => personName(lastModifiedBy ?? {}) || missing,
        },
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          format: (_value, sheet) => actionsOf(sheet),
        },
      ]}
      renderCard={(sheet) => (
        <SetupCard setup={sheet} actions={actionsOf(sheet)} to={`${home}/${sheet.id}`} />
      )}
    />
  )
}

/**
 * Wrapping lets the chips drop below a long name when the column is narrow.
 */
const nameStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 1, fontWeight: 500 }
