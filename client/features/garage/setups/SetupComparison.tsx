import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useSearchParams } from 'react-router'
import { selectUser } from '@/client/api/authSlice'
import { useAppSelector } from '@/client/state/store'
import { ErrorAlert } from '@/client/ui/ErrorAlert'
import { LoadingState } from '@/client/ui/LoadingState'
import { PageHeader } from '@/client/ui/PageHeader'
import { personName } from '../owners'
import { useSetups, useSharedSetups } from '../setupService'
import { ComparisonSelection } from './ComparisonSelection'
import { ComparisonTable } from './ComparisonTable'
import { allSetups } from './SetupFilters'
import type { Sheet } from './sheet'
import { refusalOf, useCompareSetups } from './useCompareSetups'

/** Last year's sheet beside today's. Mechanics compare what riders share with them. */
export default function SetupComparison() {
  const { pathname } = useLocation()
  const role = useAppSelector(selectUser)?.role
  const isForMechanic = pathname.startsWith('/shared/') && role === 'MECHANIC'
  return isForMechanic ? <SharedComparison /> : <OwnComparison />
}

function OwnComparison() {
  const { data, isPending, error, refetch } = useSetups()
  return <Comparison candidates={data} {...{ isPending, error, refetch }} />
}

function SharedComparison() {
  const { data, isPending, isError, refetch } = useSharedSetups()
  const error = isError ? 'Failed to load shared setups' : null
  return <Comparison isShared candidates={data} {...{ isPending, error, refetch }} />
}

type Props = {
  candidates: Sheet[] | undefined
  isPending: boolean
  error: Error | string | null
  refetch: () => unknown
  isShared?: boolean
}

function Comparison({ candidates = [], isPending, error, refetch, isShared = false }: Props) {
  const { t } = useTranslation('setups')
  const comparison = useCompareSetups()
  const [query] = useSearchParams()
  const asked = query.get('setupId')
  const [picked, setPicked] = useState<{ ids: string[]; asked: string | null }>()
  // the address chooses one until somebody chooses by hand
  const named = candidates.flatMap(({ id }) => (id === asked ? [id] : []))
  const selected = picked?.asked === asked ? picked.ids : named
  const select = (ids: string[]) => setPicked({ ids, asked })
  const [filter, setFilter] = useState(allSetups)
  const [isHighlighting, setIsHighlighting] = useState(true)

  function clear() {
    select([])
    comparison.reset()
  }

  return (
    <>
      <PageHeader
        title={t('comparison.title', 'Setup Comparison')}
        subtitle={t('comparison.subtitle', 'Compare up to 4 setups side by side')}
        actionButton={
          comparison.data && {
            text: t('comparison.newComparison', 'New Comparison'),
            variant: 'outlined',
            onClick: clear,
          }
        }
      />
      <ErrorAlert error={error} onRetry={refetch} sx={{ mb: 2 }} />
      {isPending && <LoadingState />}
      {comparison.data && (
        <ComparisonTable
          result={comparison.data}
          riders={
            new Map(candidates.flatMap(({ id, rider }) => (rider ? [[id, personName(rider)]] : [])))
          }
          isHighlighting={isHighlighting}
          onHighlight={setIsHighlighting}
        />
      )}
      {!isPending && !comparison.data && (
        <ComparisonSelection
          candidates={candidates}
          isShared={isShared}
          filter={filter}
          onFilter={(next) => {
            setFilter(next)
            select([])
          }}
          selected={selected}
          onSelect={select}
          onClear={clear}
          onCompare={() => comparison.mutate(selected)}
          isComparing={comparison.isPending}
          error={
            comparison.error &&
            (refusalOf(comparison.error) || t('comparison.error', 'Failed to compare setups'))
          }
        />
      )}
    </>
  )
}
