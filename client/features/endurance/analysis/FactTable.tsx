import { Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { CardRow } from '@/client/ui/CardRow'
import { MobileCard } from '@/client/ui/MobileCard'
import { ResponsiveTable } from '@/client/ui/ResponsiveTable'
import type { TableColumn } from '@/client/ui/tableColumn'

type Column<Row> = { label: string; cell: (row: Row) => ReactNode; isText?: boolean }
type Props<Row> = {
  title: string
  rows: Row[]
  /** The first names the row. */
  columns: [Column<Row>, ...Column<Row>[]]
  empty?: string
}

/** One subject of the analysis, row by row; on phones, card by card. */
export const FactTable = <Row,>({ title, rows, columns, empty }: Props<Row>) => (
  <section>
    <Typography variant="h5" component="h2" sx={{ mb: 1 }}>
      {title}
    </Typography>
    <ResponsiveTable
      data={rows}
      columns={columns.map<TableColumn<Row>>(({ label, cell, isText }, index) => ({
        id: label,
        label,
        align: index > 0 && !isText ? 'right' : 'left',
        format: (_, row) => cell(row),
      }))}
      keyExtractor={(_, index) => index}
      renderCard={(row) => (
        <MobileCard title={columns[0].cell(row)}>
          {columns.slice(1).map(({ label, cell }) => (
            <CardRow key={label} label={label} value={cell(row)} />
          ))}
        </MobileCard>
      )}
      enableViewToggle={false}
      emptyMessage={empty}
    />
  </section>
)
