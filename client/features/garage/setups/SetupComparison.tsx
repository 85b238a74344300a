/*
 * Leads from selecting setups to the table that compares them. The comparison itself decides which
 * of the two is shown: once it has data, the table replaces the selection, and resetting it brings
 * the selection back. Selection, filter and highlighting are kept here, above both views, so they
 * outlast the switch between them.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useSearchParams } from 'react-router'
import { useIsForMechanic } from '@/client/state/useIsForMechanic'
import { serverMessage } from '@/client/ui/loading/failureText'
import { Loaded } from '@/client/ui/loading/Loaded'
import { PageHeader } from '@/client/ui/screen/PageHeader'
import { personName } from '../owners'
import { useAnySetups } from '../setupService'
import { ComparisonSelection } from './ComparisonSelection'
import { ComparisonTable } from './ComparisonTable'
import { allSetups } from './SetupFilters'
import { useCompareSetups } from './useCompareSetups'

/** Compares setups side by side; for mechanics, those that riders share. */
export default function SetupComparison() {
  const { t } = useTranslation('setups')
  const isForMechanic = useIsForMechanic()
  const setups = useAnySetups()
  const comparison = useCompareSetups()
  const [query] = useSearchParams()
  const asked = query.get('setupId')
  // Undefined until the user selects something. The setup id of the address is stored with the
  // selection to tell which address it was made under.
  const [picked, setPicked] = useState<{ ids: string[]; asked: string | null }>()
  // preselects the setup from the address until the user selects others
  const named = (setups.data ?? []).flatMap(({ id }) => (id === asked ? [id] : []))
  // With setupId=a in the address and nothing picked, a is selected if it is among the loaded
  // setups. Unticking it stores an empty list for a, which wins over the preselection. If the
  // address then changes to b, the stored list no longer matches and b is preselected.
  const selected = picked?.asked === asked ? picked.ids : named
  const select = (ids: string[]) => setPicked({ ids, asked })
  const [filter, setFilter] = useState(allSetups)
  const [isHighlighting, setIsHighlighting] = useState(true)

  // Serves both New Comparison and Clear Selection. Emptying the selection alone would leave the
  // table on the screen, as only the reset removes the data; it also removes an earlier error. The
  // filter is kept.
  function clear() {
    select([])
    comparison.reset()
  }

  return (
    <>
      <PageHeader
        title={t('comparison.title', 'Setup Comparison')}
        intro={t('comparison.subtitle', 'Compare up to 4 setups side by side')}
        actionButton={
          comparison.data && {
            text: t('comparison.newComparison', 'New Comparison'),
            variant: 'outlined',
            onClick: clear,
          }
        }
      />
      <Loaded reads={setups} failure={t('fetchErrorPrefix', 'Error fetching setups: ')}>
        {(candidates) =>
          comparison.data ? (
            <ComparisonTable
              result={comparison.data}
              riders={
                new Map(
                  candidates.flatMap(({ id, rider }) => (rider ? [[id, personName(rider)]] : [])),
                )
              }
              isHighlighting={isHighlighting}
              onHighlight={setIsHighlighting}
            />
          ) : (
            <ComparisonSelection
              candidates={candidates}
              isShared={isForMechanic}
              filter={filter}
              onFilter={(next) => {
                // A new filter empties the selection as well, or setups without a visible card
                // could still be compared and would count towards the limit of four.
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
                (serverMessage(comparison.error) ??
                  t('comparison.error', 'Failed to compare setups'))
              }
            />
          )
        }
      </Loaded>
    </>
  )
}
