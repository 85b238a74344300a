/*
 * The building blocks of the setup details, each a panel that takes the whole setup and picks its
 * own share. Values come from three places: fields of the setup, its optional extendedData, and
 * the linked motorcycle. Since the last two may be missing, each block that depends on them has a
 * text to show instead. SetupDetailView arranges the blocks in tabs or folding panels.
 */
import { Box, Typography } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { useIsPhone } from '@/client/ui/theme/breakpoints'
import type { Setup } from '@/contract/setups'
import { DetailGroup, DetailPanel, type Fact, Facts, known } from './DetailPanel'
import { SetupFigures, SuspensionFigures } from './SetupFigures'

type Props = { setup: Setup }

/** Settings that are changed between sessions: suspension clicks, springs and sprockets. */
export function BasicSettings({ setup }: Props) {
  const { t } = useTranslation('setups')
  const isPhone = useIsPhone()
  // Joined into a single figure, since the pair is read as one: 15 and 45 teeth give "15/45".
  const teeth = `${setup.sprocketFront}/${setup.sprocketRear}`
  // On phones the folding panel around it already has a title, so this one is left out. Chain
  // slack is added to the gearing there, so that it is at hand in the first panel.
  return (
    <DetailPanel title={isPhone ? undefined : t('detail.section.basicSettings', 'Basic Settings')}>
      <DetailGroup title={t('detail.label.frontSuspension', 'Front Suspension')}>
        <SuspensionFigures setup={setup} end="front" />
      </DetailGroup>
      <DetailGroup title={t('detail.label.rearSuspension', 'Rear Suspension')}>
        <SuspensionFigures setup={setup} end="rear" />
      </DetailGroup>
      <DetailGroup title={t('detail.label.gearing', 'Gearing')}>
        <SetupFigures figures={[{ value: teeth, unit: t('form.units.teeth', 'teeth') }]} />
        {isPhone && (
          <Facts
            facts={[
              [t('detail.label.chainSlack', 'Chain Slack'), setup.extendedData?.misc?.chainSlack],
            ]}
          />
        )}
      </DetailGroup>
    </DetailPanel>
  )
}

/**
 * Shown in the first tab on wider screens only. Nickname and year go to Facts as they are, even
 * when unset.
 */
export function MotorcycleInformation({ setup: { motorcycle } }: Props) {
  const { t } = useTranslation('setups')
  return (
    <DetailPanel title={t('detail.section.motorcycleInfo', 'Motorcycle Information')}>
      {motorcycle ? (
        <Facts
          facts={[
            [
              t('detail.label.motorcycle', 'Motorcycle'),
              `${motorcycle.bikeMake} ${motorcycle.bikeModel}`,
            ],
            [t('detail.label.year', 'Year'), motorcycle.productionYear],
            [t('detail.label.nickname', 'Nickname'), motorcycle.nickname],
          ]}
        />
      ) : (
        <Nothing>{t('detail.noMotorcycle', 'No motorcycle selected')}</Nothing>
      )}
    </DetailPanel>
  )
}

/** All stored values in their order, including those that other programs have added. */
export function Geometry({ setup }: Props) {
  const { t } = useTranslation('setups')
  const geometry = setup.extendedData?.geometry
  // Labels are looked up by the stored key, with the key itself as the default. So rake is found
  // under form.label.rake, while a key without a translation appears under its raw name. Missing
  // or null geometry gives an empty list rather than an error.
  const facts = known(
    Object.entries(geometry ?? {}).map(([name, value]) => [t(`form.label.${name}`, name), value]),
  )
  // Values can be of different types, so String turns each into text; React would render nothing
  // for a boolean. The label serves as the key of its cell.
  return (
    <DetailPanel title={t('detail.section.geometry', 'Geometry')}>
      {geometry ? (
        <Box sx={cells}>
          {facts.map(([label, value]) => (
            <div key={label}>
              <Typography variant="caption" color="text.secondary">
                {label}
              </Typography>
              <Typography variant="h3" component="div" className="num">
                {String(value)}
              </Typography>
            </div>
          ))}
        </Box>
      ) : (
        <Nothing>{t('detail.noGeometryData', 'No geometry data available')}</Nothing>
      )}
    </DetailPanel>
  )
}

/**
 * One column on phones, then two, then three: six values take six, three or two rows.
 */
const cells = {
  display: 'grid',
  gap: 2,
  gridTemplateColumns: { xs: '1fr', sm: 'repeat(2, 1fr)', md: 'repeat(3, 1fr)' },
}

export function Brakes({ setup: { motorcycle } }: Props) {
  const { t } = useTranslation('setups')
  // Both values belong to the motorcycle, not to the setup, so they change for its setups
  // together. Without a motorcycle both are undefined.
  const facts = known([
    [t('detail.label.brakeCalipers', 'Brake Calipers'), motorcycle?.brakeCalipers],
    [t('detail.label.brakePads', 'Brake Pads'), motorcycle?.brakePads],
  ])
  return (
    <DetailPanel title={t('detail.section.brakes', 'Brakes')}>
      <FactsOr facts={facts} none={t('detail.noBrakeData', 'No brake data available')} />
    </DetailPanel>
  )
}

export function Miscellaneous({ setup }: Props) {
  const { t } = useTranslation('setups')
  // The empty object keeps the destructuring from failing when extendedData or misc is null or
  // missing; the three values are then undefined.
  const { chainSlack, fuelAmount, fuelMap } = setup.extendedData?.misc ?? {}
  const facts = known([
    [t('detail.label.chainSlack', 'Chain Slack'), chainSlack],
    [t('detail.label.fuelAmount', 'Fuel Amount'), fuelAmount],
    [t('detail.label.fuelMap', 'Fuel Map'), fuelMap],
  ])
  return (
    <DetailPanel title={t('detail.section.misc', 'Miscellaneous')}>
      <FactsOr facts={facts} none={t('detail.noMiscData', 'No miscellaneous data available')} />
    </DetailPanel>
  )
}

/**
 * Notes are plain text in which line breaks carry meaning, so pre-wrap keeps them, and
 * overflowWrap breaks long words that would widen a phone screen. Empty notes count as none.
 */
export function Notes({ setup: { notes } }: Props) {
  const { t } = useTranslation('setups')
  const isPhone = useIsPhone()
  return (
    <DetailPanel title={isPhone ? undefined : t('detail.section.notes', 'Notes')}>
      {notes ? (
        <Box sx={{ whiteSpace: 'pre-wrap', overflowWrap: 'anywhere' }}>{notes}</Box>
      ) : (
        <Nothing>{t('detail.noNotes', 'No notes available')}</Nothing>
      )}
    </DetailPanel>
  )
}

/**
 * Chooses by the number of facts that are left, so callers have to pass the list through known
 * first. Otherwise pairs without a value would count and the text in none would not appear.
 */
const FactsOr = ({ facts, none }: { facts: Fact[]; none: string }) =>
  facts.length > 0 ? <Facts facts={facts} /> : <Nothing>{none}</Nothing>

/**
 * Muted text in the place of absent content. It takes a string only, which callers translate
 * beforehand.
 */
const Nothing = ({ children }: { children: string }) => (
  <Typography color="text.secondary">{children}</Typography>
)
