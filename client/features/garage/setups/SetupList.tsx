/*
 * Lists setups with links to their detail page and actions for each row. The same actions are
 * built for the last table column and for the card, so both layouts offer the same choices.
 * Opening goes through the router, while editing and archiving are handed to the caller, who owns
 * the dialogs and the data. Values that are absent appear as one common text.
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
import { mayEditSetup, type AnySetup } from '../setupService'
import { SetupCard, SetupChips } from './SetupCard'
import { motorcycleOf, sprockets } from './setupText'

/**
 * Without onArchive the whole list goes without the archive action. Editing is decided row by row
 * instead.
 */
type Props = {
  setups: AnySetup[]
  /** Base address; the id of the setup is appended. */
  home: string
  onEdit: (setup: AnySetup) => void
  onArchive?: (setup: AnySetup) => void
}

/** Setups as a table, on phones as cards. */
export function SetupList({ setups, home, onEdit, onArchive }: Props) {
  const { t } = useTranslation('setups')
  const navigate = useNavigate()
  const userId = useAppSelector(selectUser)?.id
  // The prefix takes this text from the common namespace rather than from setups.
  const missing = t('common:value.notAvailable', 'Not available')
  // Clicking a row leads to the same address as the view action: with a home of "/setups" and the
  // id 7, that is "/setups/7".
  const open = ({ id }: AnySetup) => void navigate(`${home}/${id}`)
  // A function rather than a component, called once per row or card. An action that is undefined
  // is one the user doesn't get: mayEditSetup decides on editing with the current user's id.
  const actionsOf = (setup: AnySetup) => (
    <RowActions
      view={{ to: `${home}/${setup.id}`, label: t('tooltip.viewDetails', 'View Details') }}
      edit={
        mayEditSetup(setup, userId)
          ? { onClick: () => onEdit(setup), label: t('tooltip.editSetup', 'Edit Setup') }
          : undefined
      }
      remove={
        onArchive && {
          onClick: () => onArchive(setup),
          label: t('tooltip.archiveSetup', 'Archive Setup'),
          icon: <Archive fontSize="small" />,
        }
      }
    />
  )

  // The columns ignore the plain value and format from the whole setup, as ids such as "actions"
  // name no field to read. Columns marked as hidden give way on smaller screens, so the name,
  // sprockets and actions carry no such mark.
  return (
    <ResponsiveTable
      data={setups}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      stickyHeader
      onRowClick={open}
      columns={[
        {
          id: 'name',
          label: t('tableHeader.name', 'Name'),
          // An empty name also yields the common text, so a row is never left without something to
          // read.
          format: (_value, setup) => (
            <Stack direction="row" sx={nameStyle}>
              {setup.name || missing}
              <SetupChips setup={setup} />
            </Stack>
          ),
        },
        {
          id: 'motorcycle',
          label: t('tableHeader.motorcycle', 'Motorcycle'),
          tabletHidden: true,
          // Only null or undefined is replaced here, unlike in the person columns, which also
          // replace an empty string.
          format: (_value, setup) => motorcycleOf(setup) ?? missing,
        },
        {
          id: 'sprockets',
          label: t('tableHeader.sprockets', 'Sprockets (F/R)'),
          format: (_value, setup) => sprockets(setup),
        },
        {
          id: 'createdBy',
          label: t('tableHeader.createdBy', 'Created By'),
          mobileHidden: true,
          // A missing person becomes an empty object for personName, and an empty result then
          // becomes the common text.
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
          format: (_value, setup) => actionsOf(setup),
        },
      ]}
      renderCard={(setup) => (
        <SetupCard setup={setup} actions={actionsOf(setup)} to={`${home}/${setup.id}`} />
      )}
    />
  )
}

/**
 * Wrapping lets the chips move below a long name instead of squeezing it.
 */
const nameStyle = { flexWrap: 'wrap', alignItems: 'center', gap: 1, fontWeight: 500 }
