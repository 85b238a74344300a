import { TablePagination } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'

type Row = { id: string }
type Place = { page: number; limit: number; search: string }

/** Search text and current page of a list with server-side pagination. Pages start at 0. */
export function useServerPagination() {
  const [place, setPlace] = useState<Place>({ page: 0, limit: 10, search: '' })
  const [goneIds, setGoneIds] = useState<string[]>([])
  const show = (change: Partial<Place>) => setPlace({ ...place, page: 0, ...change })
  return {
    ...place,
    show,
    /** Goes back to the last page that exists, if rows were deleted. */
    stayWithin(total: number) {
      const last = Math.max(0, Math.ceil(total / place.limit) - 1)
      if (place.page > last) show({ page: last })
    },
    drop: ({ id }: Row) => setGoneIds((ids) => [...ids, id]),
    /**
     * Hides deleted rows at once (optimistic update): on a slow connection, the refetched list
     * arrives seconds later.
     */
    left: <Found extends Row>(rows: Found[]) => rows.filter(({ id }) => !goneIds.includes(id)),
  }
}

type Props = { pages: ReturnType<typeof useServerPagination>; total: number }

export function Pager({ pages: { page, limit, show }, total }: Props) {
  const { t } = useTranslation('common')
  return (
    <TablePagination
      component="div"
      count={total}
      page={Math.min(page, Math.max(0, Math.ceil(total / limit) - 1))}
      rowsPerPage={limit}
      rowsPerPageOptions={[5, 10, 25]}
      labelRowsPerPage={t('pagination.rowsPerPage', 'Rows per page')}
      labelDisplayedRows={({ from, to, count }) =>
        `${from}-${to} ${t('pagination.of', 'of')} ${count}`
      }
      onPageChange={(_, next) => show({ page: next })}
      onRowsPerPageChange={({ target }) => show({ limit: Number(target.value) })}
    />
  )
}
