/*
 * Lists tires in a responsive table whose rows open the detail page, with a card for each tire
 * where the table switches to cards. Rows and cards share one set of actions: view, edit,
 * analytics and archive. Navigation happens here, but editing and archiving are handed to the
 * parent, which owns the dialogs.
 */
import Analytics from '@mui/icons-material/Insights'
import Archive from '@mui/icons-material/ArchiveOutlined'
import { Chip } from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import type { Tire } from '@/contract/tires'
import { useTireWords } from '../useTireWords'
import { TireCard } from './TireCard'
import { useUsageText } from './useUsageText'

/**
 * Looked up by status without a fallback, so a status added to the contract needs an entry here.
 */
const statusColours = { New: 'success', Used: 'warning', Retired: 'default' } as const

/**
 * Memoised below, so the component can skip rendering only while the array and both callbacks keep
 * their identity. Changing the array in place would go unnoticed.
 */
type Props = {
  tires: Tire[]
  onEdit: (tire: Tire) => void
  onArchive: (tire: Tire) => void
}

/** Tires as a table, on phones as cards. */
export const TireTable = memo(function TireTable({ tires, onEdit, onArchive }: Props) {
  const { t } = useTranslation('tires')
  const navigate = useNavigate()
  const word = useTireWords()
  // The same hook feeds the cards, so usage reads alike in both layouts.
  const usageOf = useUsageText()
  const open = ({ id }: Tire) => void navigate(`/tires/${id}`)
  // Built per tire, since the links need its id and the callbacks receive the whole record. Both
  // the actions column and renderCard call it.
  const actionsOf = (tire: Tire) => (
    <RowActions
      view={{ to: `/tires/${tire.id}`, label: t('tooltip.viewDetails', 'View Details') }}
      edit={{ onClick: () => onEdit(tire), label: t('tooltip.editTire', 'Edit Tire') }}
      others={[
        {
          to: `/analytics/tires?tireId=${tire.id}`,
          label: t('tooltip.performanceAnalytics', 'Performance Analytics'),
          icon: <Analytics fontSize="small" />,
        },
      ]}
      remove={{
        // Only passes the tire on; the list page asks for confirmation before anything is
        // archived.
        onClick: () => onArchive(tire),
        label: t('tooltip.archiveTire', 'Archive Tire'),
        icon: <Archive fontSize="small" />,
      }}
    />
  )

  return (
    <ResponsiveTable
      data={tires}
      keyExtractor={({ id }) => id}
      enableViewToggle={false}
      stickyHeader
      onRowClick={open}
      columns={[
        { id: 'make', isName: true, label: t('tableHeader.make', 'Make') },
        {
          id: 'model',
          isName: true,
          label: t('tableHeader.model', 'Model'),
          // The compound is folded into the model column: model "Apex GP" with compound "Soft"
          // reads "Apex GP (Soft)", and without a compound the brackets are left out.
          format: (_value, { model, compound }) => (compound ? `${model} (${compound})` : model),
        },
        {
          id: 'orientation',
          label: t('tableHeader.orientation', 'Orientation'),
          tabletHidden: true,
          // The orientation is optional, so it is checked before being translated.
          format: (_value, { orientation }) =>
            orientation ? word(orientation) : t('common:value.notAvailable', 'Not available'),
        },
        {
          id: 'status',
          label: t('tableHeader.status', 'Status'),
          format: (_value, { status }) => (
            <Chip label={word(status)} color={statusColours[status]} />
          ),
        },
        {
          id: 'laps',
          label: t('tableHeader.usage', 'Usage'),
          align: 'right',
          // The column is named after the laps, but its text is made from the whole tire.
          format: (_value, tire) => usageOf(tire),
        },
        { id: 'uniqueID', isName: true, label: t('tableHeader.uniqueId', 'Unique ID') },
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          // "actions" is the name of a column and not a value to display, so the first argument is
          // ignored.
          format: (_value, tire) => actionsOf(tire),
        },
      ]}
      renderCard={(tire) => <TireCard tire={tire} actions={actionsOf(tire)} />}
    />
  )
})
