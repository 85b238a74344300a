/*
 * Lets the rider set conditions, searches the catalogue on a click and offers each match for the
 * own collection. `Screen` loads the catalogue and hands it to the function inside, which does the
 * search locally without another request. Adding a match turns it into a prefill and opens the
 * tire form with it, so nothing is stored until that form is submitted. Criteria and results are
 * separate states, joined only by the button.
 */
import SearchOff from '@mui/icons-material/SearchOff'
import { Box, Button, Chip, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { InfiniteScrollCards } from '@/client/ui/tables/InfiniteScrollCards'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import type { OfficialTire } from '@/contract/tires'
import { SampleDataNote } from '../catalogue/SampleDataNote'
import { fromCatalogue } from '../inventory/tirePrefill'
import { useTireDialog } from '../inventory/useTireDialog'
import { TireFormGlass } from '../TireFormGlass'
import { useOfficialTires } from '../tireService'
import { CriteriaFields } from './CriteriaFields'
import { findRecommendedTires, type TireWizardCriteria } from './findRecommendedTires'
import { RecommendedTire } from './RecommendedTire'

/**
 * Starting criteria, with temperatures in °C. The empty manufacturer means that none is filtered
 * out.
 */
const usual: TireWizardCriteria = {
  tempMin: 15,
  tempMax: 35,
  usageType: 'Track Day',
  manufacturer: '',
}

/**
 * Recommends tires of the catalogue for the conditions of a day. They can be added to the rider's
 * own tires.
 */
export default function TireWizard() {
  const { t } = useTranslation('tire-wizard')
  // Changing the criteria does not touch the results on display; they stay those of the last click
  // until the next one.
  const [criteria, setCriteria] = useState(usual)
  // Undefined until the first search, which is different from an empty list: the first shows no
  // results section at all, the second the hint that nothing matched.
  const [found, setFound] = useState<OfficialTire[]>()
  const dialog = useTireDialog()
  // The form stands beside `Screen`, not in its function, so it does not depend on the catalogue
  // being rendered. `dialog.props` connects it to the `dialog.show` call made by the results.
  return (
    <>
      <Screen
        title={t('title', 'Tire Selection Wizard')}
        intro={t(
          'pageSubtitle',
          'Get personalized tire recommendations for your riding conditions',
        )}
        reads={useOfficialTires()}
        failure={t('fetchError', 'Error loading tires: ')}
      >
        {(catalogue) => (
          <>
            <Panel title={t('filterSectionTitle', 'Filter Options')} sx={{ mb: 2 }}>
              <CriteriaFields catalogue={catalogue} criteria={criteria} onChange={setCriteria} />
              <Button
                variant="contained"
                onClick={() => setFound(findRecommendedTires(catalogue, criteria))}
                sx={{ mt: 2, width: { xs: '100%', sm: 'auto' } }}
              >
                {t('findButton', 'Find Tires')}
              </Button>
            </Panel>
            {found && <Results tires={found} onAdd={(tire) => dialog.show(fromCatalogue(tire))} />}
            <SampleDataNote />
          </>
        )}
      </Screen>
      <TireFormGlass {...dialog.props} title={t('addDialogTitle', 'Add Tire to Your Collection')} />
    </>
  )
}

/**
 * `onAdd` gets the catalogue tire itself; the conversion into form values happens in the parent.
 */
type ResultsProps = { tires: OfficialTire[]; onAdd: (tire: OfficialTire) => void }

function Results({ tires, onAdd }: ResultsProps) {
  const { t } = useTranslation('tire-wizard')
  const { length: count } = tires
  // Returns early, so that neither the heading nor the chip appears with a count of 0.
  if (count === 0)
    return (
      <EmptyState
        icon={<SearchOff />}
        title={t('noResults', 'No tires match your criteria')}
        message={t('tryAdjusting', 'Try adjusting your filters for more results')}
      />
    )
  // `count` is more than a placeholder value: i18next also uses it to choose the plural form. The
  // cards are keyed by the catalogue id, so React matches them to their tires when a new search
  // changes the order.
  return (
    <>
      <Box sx={{ display: 'flex', alignItems: 'center', gap: 1.5, mb: 1 }}>
        <Typography variant="h6" component="h2">
          {t('resultsTitle', 'Recommended Tires ({{count}})', { count })}
        </Typography>
        <Chip label={t('matchesFound', '{{count}} matches', { count })} />
      </Box>
      <InfiniteScrollCards items={tires}>
        {(tire) => <RecommendedTire key={tire.id} tire={tire} onAdd={() => onAdd(tire)} />}
      </InfiniteScrollCards>
    </>
  )
}
