/*
 * Connects the catalogue search to the temperature chart. A search result is cut to a fixed number
 * of tires, stored here and passed to the chart; until there is one, a hint takes the chart's
 * place.
 */
import Thermostat from '@mui/icons-material/DeviceThermostat'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Screen } from '@/client/ui/screen/Screen'
import type { OfficialTire } from '@/contract/tires'
import { useOfficialTires } from '../tireService'
import { CatalogueSearch } from './CatalogueSearch'
import { SampleDataNote } from './SampleDataNote'
import { TireTemperatureRangeChart } from './TireTemperatureRangeChart'

/**
 * The first ten found tires are kept, in the order the search delivers them. Tires without a
 * temperature range count too, as the chart drops those later.
 */
const mostTires = 10

/** Temperature ranges of the tires in the catalogue. */
export default function TireTempChart() {
  const { t } = useTranslation('tire-temp-chart')
  // Undefined shows the hint. An empty array is truthy, so it goes to the chart, which has its own
  // message for having nothing to draw.
  const [tires, setTires] = useState<OfficialTire[]>()
  return (
    <Screen
      title={t('title', 'Tire Temperature Chart')}
      intro={t('subtitle', 'Analyze tire temperature performance across different conditions')}
      reads={useOfficialTires()}
      failure={t('tires:catalogModal.fetchErrorPrefix', 'Error fetching tire catalog: ')}
    >
      {(catalogue) => (
        <>
          <CatalogueSearch
            catalogue={catalogue}
            searchLabel={t('updateButton', 'Update Chart')}
            onFound={(found) => setTires(found?.slice(0, mostTires))}
          />
          {tires ? (
            <TireTemperatureRangeChart tires={tires} />
          ) : (
            <EmptyState
              icon={<Thermostat />}
              title={t('emptyStateTitle', 'No Temperature Data Selected')}
              message={t(
                'instructionText',
                'Select filters to view tire temperature recommendations',
              )}
            />
          )}
          <SampleDataNote />
        </>
      )}
    </Screen>
  )
}
