import { Box, Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { MobileCard } from '@/client/ui/tables/MobileCard'
import { ResponsiveTable } from '@/client/ui/tables/ResponsiveTable'
import type { TableColumn } from '@/client/ui/tables/tableColumn'

type Column<Row> = { label: string; cell: (row: Row) => ReactNode; isText?: boolean }
type Props<Row> = {
  title: string
  rows: Row[]
  /** The first column is the row's heading. */
  columns: [Column<Row>, ...Column<Row>[]]
  /** Title of the card on phones; by default the first column. */
  nameOf?: (row: Row) => ReactNode
  empty?: string
}

/** A table that becomes a list of cards on phones. */
export const FactTable = <Row,>({
  title,
  rows,
  columns,
  nameOf = columns[0].cell,
  empty,
}: Props<Row>) => (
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
        <MobileCard title={nameOf(row)}>
          <Box component="dl" sx={facts(columns.length - 1)}>
            {columns.slice(1).map(({ label, cell }) => (
              <div key={label}>
                <dt>{label}</dt>
                <dd className="num">{cell(row)}</dd>
              </div>
            ))}
          </Box>
        </MobileCard>
      )}
      enableViewToggle={false}
      emptyMessage={empty}
    />
  </section>
)

/** A 24-hour race has many stints, so several values share a line. */
const facts = (count: number) => ({
  display: 'grid',
  gridTemplateColumns: `repeat(${count % 3 ? 2 : 3}, minmax(0, 1fr))`,
  alignItems: 'end',
  gap: 1.5,
  m: 0,
  '& dt': { color: 'text.secondary', fontSize: '0.75rem', hyphens: 'auto' },
  '& dd': { m: 0, fontWeight: 500 },
})
