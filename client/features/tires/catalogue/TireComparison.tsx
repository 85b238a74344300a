/*
 * Shows a catalogue search with the found tires as cards below it. The screen component handles
 * reading the catalogue and hands it to the search, which reports its result through a callback
 * into local state. That state alone decides which of three views the results area shows.
 */
import CompareArrows from '@mui/icons-material/CompareArrows'
import { Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Screen } from '@/client/ui/screen/Screen'
import type { OfficialTire } from '@/contract/tires'
import { useOfficialTires } from '../tireService'
import { CatalogueSearch } from './CatalogueSearch'
import { OfficialTireCard } from './OfficialTireCard'
import { SampleDataNote } from './SampleDataNote'

/** Compares tires of the catalogue. */
export default function TireComparison() {
  const { t } = useTranslation('tire-comparison')
  // Undefined means that there is no search result to show, while an empty array means that a
  // search matched nothing. Starting with [] would show the "no match" message before any search.
  const [tires, setTires] = useState<OfficialTire[]>()
  return (
    <Screen
      title={t('title', 'Tire Comparison')}
      intro={t('subtitle', 'Compare official tire specifications and performance characteristics')}
      reads={useOfficialTires()}
      failure={t('tires:comparisonView.fetchErrorPrefix', 'Error loading tires: ')}
    >
      {(catalogue) => (
        <>
          <CatalogueSearch
            catalogue={catalogue}
            searchLabel={t('applyButton', 'Apply Filters')}
            onFound={setTires}
          />
          <Results tires={tires} />
          <SampleDataNote />
        </>
      )}
    </Screen>
  )
}

/**
 * Must test for undefined before reading the length. The two empty views differ in that this first
 * one tells the user how to start.
 */
function Results({ tires }: { tires?: OfficialTire[] }) {
  const { t } = useTranslation('tire-comparison')
  if (!tires)
    return (
      <EmptyState
        icon={<CompareArrows />}
        title={t('emptyStateTitle', 'No Tires Selected')}
        message={t('instructionText', 'Select filters and click "Apply" to compare tires.')}
      />
    )
  // Reached just when a result exists but holds no tires, so the heading below is not shown with a
  // count of 0.
  if (tires.length === 0)
    return (
      <EmptyState
        icon={<CompareArrows />}
        title={t('tires:catalogModal.noResults', 'No tires match your search criteria')}
      />
    )
  // The count is that of all found tires, not of the cards scrolled into view so far.
  return (
    <>
      <Typography variant="h6" component="h2" sx={{ mb: 1 }}>
        {t('comparisonResultsTitle', 'Comparison Results')} ({tires.length})
      </Typography>
      <InfiniteScrollCards items={tires}>
        {(tire) => <OfficialTireCard key={tire.id} tire={tire} />}
      </InfiniteScrollCards>
    </>
  )
}
