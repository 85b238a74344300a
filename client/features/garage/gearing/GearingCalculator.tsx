/*
 * Lets the user choose a model and two pairs of sprockets, and compares the top speeds they give.
 * Submitting the form runs `calculate`, which stores a message and the speeds of both pairs;
 * `GearingResults` shows them until another model is chosen. If both pairs gave speeds, a further
 * button leads to the detailed analysis, and `openAnalysis` passes the model and the sprockets
 * along in the router's state.
 */
import { Box, Button, Card, Typography } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { SelectField } from '@/client/ui/forms/SelectField'
import type { MotorcycleSpecs } from '@/contract/specs'
import { calculateTopSpeeds, describeGearingChange, type GearTopSpeed } from './gearingCalculations'
import type { GearingParams, SprocketPair } from './gearingParams'
import { GearingResults } from './GearingResults'
import { SprocketFields } from './SprocketFields'

/**
 * Outcome of one calculation. In the state below, undefined means that there is nothing to show
 * for the chosen model.
 */
type Results = { message: string; original: GearTopSpeed[]; changed: GearTopSpeed[] }

export function GearingCalculator({ title, specs }: { title: string; specs: MotorcycleSpecs }) {
  const { t } = useTranslation('gearing')
  const navigate = useNavigate()
  // The empty string selects the disabled placeholder option and keeps the submit button disabled.
  const [modelName, setModelName] = useState('')
  // The starting values differ by one tooth at the front: 45/17 is about 2.65 and 45/16 about
  // 2.81, so the new gearing is roughly 6 % shorter.
  const [original, setOriginal] = useState<SprocketPair>({ front: 17, rear: 45 })
  const [changed, setChanged] = useState<SprocketPair>({ front: 16, rear: 45 })
  const [results, setResults] = useState<Results>()

  function calculate() {
    const spec = specs[modelName]
    // Without a spec, as for the initial empty name, earlier results are left as they are.
    if (!spec) return
    // Message and speeds are stored in one step, so they belong to the same two pairs.
    setResults({
      message: describeGearingChange(original.front, original.rear, changed.front, changed.rear),
      original: calculateTopSpeeds(spec, original.front, original.rear),
      changed: calculateTopSpeeds(spec, changed.front, changed.rear),
    })
  }

  function openAnalysis() {
    // `GearAnalysis` reads this object back with a cast that checks nothing at run time, so both
    // sides must keep to `GearingParams`.
    const params: GearingParams = {
      modelName,
      originalFront: original.front,
      originalRear: original.rear,
      newFront: changed.front,
      newRear: changed.rear,
    }
    // `void` marks the possible promise as deliberately not awaited.
    void navigate('/gear-analysis', { state: params })
  }

  return (
    <>
      <Card
        component="form"
        noValidate // the browser's validation would reject numbers outside of the buttons' range
        onSubmit={(event) => {
          // Otherwise the browser would submit the form itself and reload the page, and the
          // entries would be lost.
          event.preventDefault()
          calculate()
        }}
        sx={panel}
      >
        <Typography variant="h6" component="h2" sx={{ mb: 2 }}>
          {title}
        </Typography>
        <SelectField
          required
          label={t('label.motorcycle', 'Motorcycle')}
          options={[
            {
              value: '',
              label: t('select.motorcyclePlaceholder', 'Select Your Motorcycle'),
              disabled: true,
            },
            ...Object.keys(specs)
              .sort()
              .map((name) => ({ value: name, label: name })),
          ]}
          value={modelName}
          onChange={({ target }) => {
            setModelName(target.value)
            // Speeds of the previous model must not remain under the name of the new one.
            setResults(undefined)
          }}
        />
        <Box sx={pairs}>
          <SprocketFields
            title={t('label.setup', 'Setup (for Original Gearing)')}
            frontLabel={t('label.originalFrontSprocket', 'Original Front Sprocket')}
            rearLabel={t('label.originalRearSprocket', 'Original Rear Sprocket')}
            value={original}
            onChange={setOriginal}
          />
          <SprocketFields
            title={t('label.newGearing', 'New Gearing')}
            frontLabel={t('label.newFrontSprocket', 'New Front Sprocket')}
            rearLabel={t('label.newRearSprocket', 'New Rear Sprocket')}
            value={changed}
            onChange={setChanged}
          />
        </Box>
        <Box sx={buttons}>
          {results && results.original.length > 0 && results.changed.length > 0 && (
            <Button variant="outlined" onClick={openAnalysis}>
              {t('button.viewDetailedAnalysis', 'View Detailed Analysis Chart')}
            </Button>
          )}
          <Button type="submit" variant="contained" disabled={!modelName}>
            {t('button.calculateCompare', 'Calculate & Compare')}
          </Button>
        </Box>
      </Card>
      {results && <GearingResults {...results} />}
    </>
  )
}

const panel = { px: { xs: 2, sm: 2.5 }, py: '18px' }
const pairs = {
  display: 'grid',
  gridTemplateColumns: { xs: 'minmax(0, 1fr)', md: 'repeat(2, minmax(0, 1fr))' },
  columnGap: 5,
  rowGap: 3,
  my: 3,
}
/**
 * The submit button comes last in the markup: `column-reverse` puts it on top on phones, and in a
 * row it stands at the right.
 */
const buttons = {
  display: 'flex',
  flexDirection: { xs: 'column-reverse', sm: 'row' },
  justifyContent: 'flex-end',
  gap: 1.5,
}
