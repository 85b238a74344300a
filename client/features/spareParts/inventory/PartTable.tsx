/*
 * Describes how parts look as table rows and as phone cards, and leaves filtering and sorting to
 * the component above. A click on a header reports the wanted order, and the sorted parts come
 * back as props. Clicking a row opens the part, and the same actions serve rows and cards. The
 * component is wrapped in memo, so it renders again when a prop changes, not on each keystroke in
 * the search.
 */
import { Chip } from '@mui/material'
import { memo } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import { RowActions } from '@/client/ui/tables/RowActions'
import { sortableHeaders } from '@/client/ui/tables/sortableHeaders'
import type { SparePart } from '@/contract/spareParts'
import { StockChip } from '../StockChip'
import { quantityColour } from '../stockColours'
import { PartCard } from './PartCard'
import type { PartColumn, PartOrder } from './partList'

type Props = {
  parts: SparePart[]
  order: PartOrder
  /**
   * The parts have to arrive in the order given here, since the table shows the order in its
   * headers but does not apply it.
   */
  onOrder: (order: PartOrder) => void
  /** Undefined for users without write permission. */
  onDelete?: (part: SparePart) => void
}

/** Spare parts as a table, on phones as cards. */
export const PartTable = memo(function PartTable({ parts, order, onOrder, onDelete }: Props) {
  const { t } = useTranslation('spare-parts')
  const navigate = useNavigate()
  const open = ({ id }: SparePart) => void navigate(`/spare-parts/${id}`)

  const headOf = sortableHeaders(order, onOrder)
  // The column name doubles as the id, so a sortable column has to be one of PartColumn. The part
  // number and the actions have plain headers instead.
  const sortable = (column: PartColumn, text: string) => ({ id: column, ...headOf(column, text) })
  // The presence of onDelete stands for the write permission: without it both edit and delete are
  // undefined, and viewing remains.
  const actionsOf = (part: SparePart) => (
    <RowActions
      view={{ to: `/spare-parts/${part.id}`, label: t('common:label.view', 'View') }}
      edit={
        onDelete && { to: `/spare-parts/${part.id}/edit`, label: t('common:label.edit', 'Edit') }
      }
      remove={
        onDelete && {
          onClick: () => onDelete(part),
          label: t('common:button.delete', 'Delete'),
        }
      }
    />
  )

  return (
    <ResponsiveTable
      data={parts}
      keyExtractor={({ id }) => id}
      stickyHeader
      enableViewToggle={false}
      onRowClick={open}
      columns={[
        sortable('name', t('tableHeader.name', 'Part Name')),
        {
          id: 'partNumber',
          label: t('tableHeader.partNumber', 'Part #'),
          minWidth: 96, // does not shrink beside a long name
          tabletHidden: true,
          // Formatting reads the whole part and ignores the cell value. Null and empty text both
          // give a dash, so the cell is not blank.
          format: (_value, { partNumber }) => partNumber || '-',
        },
        {
          ...sortable('manufacturer', t('tableHeader.manufacturer', 'Manufacturer')),
          tabletHidden: true,
          format: (_value, { manufacturer }) => manufacturer || '-',
        },
        {
          ...sortable('category', t('tableHeader.category', 'Category')),
          minWidth: 168,
          format: (_value, { category }) => t(`category.${category}`, category),
        },
        {
          ...sortable('quantity', t('tableHeader.quantity', 'Qty')),
          align: 'right',
          // Needs the whole part rather than the number, because the colour is derived from the
          // part.
          format: (_value, part) => <Quantity part={part} />,
        },
        {
          ...sortable('status', t('tableHeader.status', 'Status')),
          format: (_value, { status }) => <StockChip status={status} />,
        },
        {
          ...sortable('location', t('tableHeader.location', 'Location')),
          minWidth: 136,
          tabletHidden: true,
          format: (_value, { location }) => location || '-',
        },
        {
          id: 'actions',
          label: t('tableHeader.actions', 'Actions'),
          align: 'right',
          // No member of a part is called actions, so this cell is built from the row alone.
          format: (_value, part) => actionsOf(part),
        },
      ]}
      renderCard={(part) => <PartCard part={part} actions={actionsOf(part)} />}
    />
  )
})

function Quantity({ part }: { part: SparePart }) {
  const colour = quantityColour(part)
  // A part without a colour shows the bare number. React renders the number 0 as text, so an empty
  // stock would stay visible here too.
  return colour ? <Chip label={part.quantity} color={colour} /> : part.quantity
}
