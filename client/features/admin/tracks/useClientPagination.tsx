import { TablePagination } from '@mui/material'
import { useState } from 'react'

/** Client-side pagination of a long list. Goes back to the last page if the list gets shorter. */
export function useClientPagination<Row>(rows: Row[]) {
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
