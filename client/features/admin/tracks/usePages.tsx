import { TablePagination } from '@mui/material'
import { useState } from 'react'

/** Shows a long list page by page. A page that its list no longer reaches gives way to the last one. */
export function usePages<Row>(rows: Row[]) {
  const [{ page, size }, setPages] = useState({ page: 0, size: 25 })
  const shown = Math.min(page, Math.max(0, Math.ceil(rows.length / size) - 1))
  return {
    onPage: rows.slice(shown * size, (shown + 1) * size),
    toFirst: () => setPages({ page: 0, size }),
    pager: rows.length > 0 && (
      <TablePagination
        component="div"
        count={rows.length}
        page={shown}
        rowsPerPage={size}
        rowsPerPageOptions={[10, 25, 50, 100]}
        onPageChange={(_, next) => setPages({ page: next, size })}
        onRowsPerPageChange={({ target }) => setPages({ page: 0, size: Number(target.value) })}
      />
    ),
  }
}
