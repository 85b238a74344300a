/*
 * Lets the user pick a tire and shows its analytics below the selection. The tires are loaded
 * through the screen frame, which gets the query and calls the inner function with the list. The
 * tire to show is derived on each render from the address and the last manual choice, then looked
 * up in that list. Without a match, a prompt to select a tire takes the dashboard's place.
 */
import Insights from '@mui/icons-material/Insights'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { lazyComponent } from '@/client/ui/loading/lazyComponent'
import { useNavigate, useSearchParams } from 'react-router'
import { EmptyState } from '@/client/ui/loading/EmptyState'
import { Panel } from '@/client/ui/screen/Panel'
import { Screen } from '@/client/ui/screen/Screen'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { Tire } from '@/contract/tires'
import { tireName } from '../tireText'
import { useTires } from '../tireService'
import { useTireWords } from '../useTireWords'

/** Lazy-loaded, because the chart library is large. */
const TirePerformanceDashboard = lazyComponent(() => import('./TirePerformanceDashboard'))

/** Usage, lap times and costs of a tire. The address may preselect one. */
export default function TireAnalytics() {
  const { t } = useTranslation('tire-analytics')
  const navigate = useNavigate()
  const [query] = useSearchParams()
  const asked = query.get('tireId') ?? ''
  // A choice is stored with the address parameter under which it was made, so that it can be told
  // later whether it still applies.
  const [choice, setChoice] = useState({ asked, id: asked })
  // With tire A in the address and B chosen by hand, the state is asked A, id B, and B is shown.
  // When the address changes to C, asked no longer matches and C wins. This needs no effect, so
  // there is no render with the outdated tire in between.
  const chosenId = choice.asked === asked ? choice.id : asked // another tire in the address replaces the selection
  return (
    <Screen
      title={t('title', 'Tire Performance Analytics')}
      intro={t('subtitle', 'Analyze tire degradation, cost efficiency, and optimal change points')}
      reads={useTires()}
      failure={t('tires:fetchErrorPrefix', 'Error fetching tires: ')}
      empty={{
        icon: <Insights />,
        title: t(
          'noTires',
          'No tires found. Add tires to your inventory to start analyzing their performance.',
        ),
        actionLabel: t('tires:addTireButton', 'Add Tire'),
        onAction: () => void navigate('/tires/new'),
      }}
    >
      {(tires) => {
        // An id that isn't in the list gives undefined, which leaves the selection empty too. The
        // dashboard below is keyed by the tire's id: another tire mounts it anew, so the view and
        // track filter of the previous one don't carry over.
        const tire = tires.find(({ id }) => id === chosenId)
        return (
          <>
            <TireChoice tires={tires} chosen={tire} onChoose={(id) => setChoice({ asked, id })} />
            {tire ? (
              <TirePerformanceDashboard key={tire.id} tire={tire} />
            ) : (
              <EmptyState
                icon={<Insights />}
                title={t(
                  'selectTirePrompt',
                  'Please select a tire from the dropdown above to view its performance analytics',
                )}
              />
            )}
          </>
        )
      }}
    </Screen>
  )
}

type ChoiceProps = { tires: Tire[]; chosen?: Tire; onChoose: (id: string) => void }

function TireChoice({ tires, chosen, onChoose }: ChoiceProps) {
  const { t } = useTranslation('tire-analytics')
  const word = useTireWords()
  // A tire without an orientation loses that part together with its separator, as in "ID: A1 • 50
  // laps".
  const facts = ({ uniqueID, orientation, laps }: Tire) =>
    [`ID: ${uniqueID}`, orientation && word(orientation), `${laps} ${t('common:laps', 'laps')}`]
      .filter(Boolean)
      .join(' • ')
  return (
    <Panel title={t('selectTire', 'Select a Tire to Analyze')} sx={{ mb: 2 }}>
      <SelectField
        label={t('tireSelection', 'Select Tire')}
        placeholder={t('common:select.none', 'None')}
        options={tires.map((tire) => ({
          value: tire.id,
          label: `${tireName(tire)} – ${facts(tire)}`,
        }))}
        value={chosen?.id ?? ''}
        onChange={({ target }) => onChoose(target.value)}
        sx={{ maxWidth: 560 }}
      />
    </Panel>
  )
}
