/*
 * The folding sections of the setup form. They hold no state for the values: fields are bound by
 * name to the surrounding react-hook-form context, so the panels work only inside such a form. The
 * chosen motorcycle comes in as a prop, and its built-in parts are shown for reference beside the
 * values that are entered. Sections with number fields also tell their FoldingPanel when one of
 * these has an error.
 */
import { Typography } from '@mui/material'
import type { ReactNode } from 'react'
import { useFormContext } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import { FormRow } from '@/client/ui/forms/FormRow'
import { TextField } from '@/client/ui/forms/TextField'
import type { SetupMotorcycle } from '@/contract/setups'
import { FoldingPanel } from './FoldingPanel'
import type { SetupFields, WholeField } from './setupFields'
import { DataField, FittedField, NumberField } from './setupFormFields'

/**
 * Undefined as long as no motorcycle is chosen or found. The prop is required all the same, so a
 * caller can't forget to pass it.
 */
type Props = { motorcycle: SetupMotorcycle | undefined }

/**
 * Each list serves twice, for rendering the fields and for the error mark of the panel, so a name
 * added here gets both. The const assertion keeps the exact names, which the typed form fields
 * require.
 */
const frontNumbers = ['frontCompression', 'frontRebound', 'frontSpring'] as const
const rearNumbers = ['rearCompression', 'rearRebound', 'rearSpring'] as const
const sprockets = ['sprocketFront', 'sprocketRear'] as const

/**
 * True when at least one of the named fields has an error. Reading errors from formState also
 * subscribes the panel, so the mark follows validation. The panels call this inside their JSX,
 * which is fine as long as the call stays unconditional.
 */
function useHasError(names: readonly WholeField[]) {
  const { errors } = useFormContext<SetupFields>().formState
  return names.some((name) => errors[name])
}

/** Takes the full width. */
const Subheading = ({ children }: { children: ReactNode }) => (
  <Typography variant="subtitle2" component="h3" sx={{ width: '100%', mb: { xs: -0.5, md: -1.5 } }}>
    {children}
  </Typography>
)

/** Suspension: settings first, then the built-in parts. */
export function SuspensionPanel({ motorcycle }: Props) {
  const { t } = useTranslation('setups')
  // Both ends use the same two labels; the subheadings tell them apart.
  const make = t('form.label.suspensionMake', 'Make')
  const model = t('form.label.suspensionModel', 'Model')
  // Only the six number fields count for the error mark, not the free values under extendedData.
  // The fitted parts get a label and a value but no field name: they come from the motorcycle and
  // change when another one is picked.
  return (
    <FoldingPanel
      title={t('form.section.suspension', 'Suspension')}
      isOpenAtFirst
      hasError={useHasError([...frontNumbers, ...rearNumbers])}
    >
      <FormRow>
        <Subheading>{t('form.section.frontSuspension', 'Front Suspension')}</Subheading>
        {frontNumbers.map((name) => (
          <NumberField key={name} name={name} />
        ))}
        <DataField name="extendedData.suspension.front.preload" />
        <DataField name="extendedData.suspension.front.oilHeight" />
        <DataField name="extendedData.suspension.front.oilType" />
        {motorcycle && (
          <>
            <FittedField label={make} value={motorcycle.frontSuspensionMake} />
            <FittedField label={model} value={motorcycle.frontSuspensionModel} />
          </>
        )}
        <Subheading>{t('form.section.rearSuspension', 'Rear Suspension')}</Subheading>
        {rearNumbers.map((name) => (
          <NumberField key={name} name={name} />
        ))}
        <DataField name="extendedData.suspension.rear.preload" />
        <DataField name="extendedData.suspension.rear.rideHeight" />
        {motorcycle && (
          <>
            <FittedField label={make} value={motorcycle.rearSuspensionMake} />
            <FittedField label={model} value={motorcycle.rearSuspensionModel} />
          </>
        )}
      </FormRow>
    </FoldingPanel>
  )
}

/**
 * Chain slack is entered here with the sprockets but stored under misc. The detail view therefore
 * reads it from there, and MiscellaneousPanel doesn't offer it again.
 */
export function GearingPanel() {
  const { t } = useTranslation('setups')
  return (
    <FoldingPanel
      title={t('form.section.gearing', 'Gearing')}
      isOpenAtFirst
      hasError={useHasError(sprockets)}
    >
      <FormRow>
        {sprockets.map((name) => (
          <NumberField key={name} name={name} />
        ))}
        <DataField name="extendedData.misc.chainSlack" />
      </FormRow>
    </FoldingPanel>
  )
}

/**
 * Starts without isOpenAtFirst, unlike suspension, gearing and notes. The names after "geometry."
 * become the keys of the stored object, and the Geometry part of the detail view looks up its
 * labels by these same keys.
 */
export function GeometryPanel() {
  const { t } = useTranslation('setups')
  return (
    <FoldingPanel title={t('form.section.geometry', 'Geometry')}>
      <FormRow>
        <DataField name="extendedData.geometry.wheelbase" />
        <DataField name="extendedData.geometry.forkPosition" />
        <DataField name="extendedData.geometry.swingarmPivot" />
        <DataField name="extendedData.geometry.rake" />
        <DataField name="extendedData.geometry.trail" />
        <DataField name="extendedData.geometry.tripleClampOffset" />
      </FormRow>
    </FoldingPanel>
  )
}

/**
 * Has no input at all. Calipers and pads belong to the motorcycle, so without one there is nothing
 * to show but the hint to select it.
 */
export function BrakesPanel({ motorcycle }: Props) {
  const { t } = useTranslation('setups')
  return (
    <FoldingPanel title={t('form.section.brakes', 'Brakes')}>
      <FormRow>
        {motorcycle ? (
          <>
            <FittedField
              label={t('form.label.brakeCalipers', 'Brake Calipers')}
              value={motorcycle.brakeCalipers}
            />
            <FittedField
              label={t('form.label.brakePads', 'Brake Pads')}
              value={motorcycle.brakePads}
            />
          </>
        ) : (
          <Typography color="text.secondary" sx={{ width: '100%' }}>
            {t(
              'form.helper.selectMotorcycleToViewBrakes',
              'Select a motorcycle to view brake information',
            )}
          </Typography>
        )}
      </FormRow>
    </FoldingPanel>
  )
}

/**
 * Holds the two remaining values of extendedData.misc.
 */
export function MiscellaneousPanel() {
  const { t } = useTranslation('setups')
  return (
    <FoldingPanel title={t('form.section.miscellaneous', 'Miscellaneous')}>
      <FormRow>
        <DataField name="extendedData.misc.fuelAmount" />
        <DataField name="extendedData.misc.fuelMap" />
      </FormRow>
    </FoldingPanel>
  )
}

/**
 * Serves as the placeholder only, so it never becomes part of the saved notes. The headings are a
 * suggestion; the form doesn't parse them. The line breaks count, as the text is shown in a field
 * of several rows.
 */
const notesExample = `=== ELECTRONICS ===
TC: Level 2 (Rain: 4, Wet: 3)
Engine Brake: Level 2
Power Mode: Race 1
Anti-Wheelie: Level 1
Quickshifter: Fast mode

=== TRACK NOTES ===
- Use TC3 if track is dusty
- Reduce engine brake for tight sections`

/**
 * Needs the form context for register, whose result is spread last and binds the text field to
 * notes.
 */
export function NotesPanel() {
  const { t } = useTranslation('setups')
  const { register } = useFormContext<SetupFields>()
  return (
    <FoldingPanel title={t('form.section.notes', 'Notes')} isOpenAtFirst>
      <FormRow>
        <FormField>
          <TextField
            label={t('form.label.notes', 'Notes')}
            multiline
            rows={6}
            placeholder={notesExample}
            helperText={t(
              'form.helper.notesForElectronics',
              'Use this field for electronics settings and track notes',
            )}
            {...register('notes')}
          />
        </FormField>
      </FormRow>
    </FoldingPanel>
  )
}
