/*
 * Draws the head of an admin list and connects it to the state its caller owns. Typing goes to
 * pages.show and the button calls reads.refetch; nothing is stored here, so the same pages and
 * reads must also feed the table below.
 */
import Refresh from '@mui/icons-material/Refresh'
import { Button, Stack, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { FilterBar } from '@/client/ui/tables/FilterBar'
import type { QueryState } from '@/client/ui/loading/queryState'
import type { useServerPagination } from './useServerPagination'

/**
 * The data type is unknown because the head uses just the fetching flag and refetch, which lets it
 * serve lists of different rows. While isFetching holds, MUI also disables the button, so a second
 * click cannot start another refetch.
 */
type Props = {
  title: string
  searchLabel: string
  pages: ReturnType<typeof useServerPagination>
  reads: QueryState<unknown>
}

/** Title, search field and "Refresh" button of a list with server-side pagination. */
export function ListHead({ title, searchLabel, pages, reads }: Props) {
  const { t } = useTranslation('common')
  return (
    <>
      <Stack direction="row" sx={{ justifyContent: 'space-between', alignItems: 'center', mb: 2 }}>
        <Typography variant="h4" component="h2">
          {title}
        </Typography>
        <Button
          variant="outlined"
          startIcon={<Refresh />}
          loading={reads.isFetching}
          loadingPosition="start"
          onClick={() => void reads.refetch()}
        >
          {t('actions.refresh', 'Refresh')}
        </Button>
      </Stack>
      <FilterBar
        search={{
          label: searchLabel,
          value: pages.search,
          onChange: (search) => pages.show({ search }),
        }}
      />
    </>
  )
}
