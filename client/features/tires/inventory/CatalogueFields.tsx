/*
 * Form inputs for a tire's make, model, compound and size, with suggestions from the catalogue,
 * plus an optional button that fills them from a picked tire. The values live in the surrounding
 * react-hook-form context, so both components here need that provider above them and share no
 * other state. Each choice narrows the next: the make limits the models, and make and model limit
 * compounds and sizes.
 */
import { Button } from '@mui/material'
import { useState } from 'react'
import { useFormContext, useWatch } from 'react-hook-form'
import { useTranslation } from 'react-i18next'
import { FormField } from '@/client/ui/forms/FormField'
import type { OfficialTire } from '@/contract/tires'
import { valuesOf } from '../catalogue/tireFacets'
import { TireCatalogModal } from '../catalogue/TireCatalogModal'
import { useOfficialTires } from '../tireService'
import { SuggestField } from './SuggestField'
import { type TireFields, toFields } from './tireFields'
import { fromCatalogue } from './tirePrefill'

/** Make, model and type of a tire, typed or taken from the catalogue. */
export function CatalogueFields({ canPick }: { canPick: boolean }) {
  const { t } = useTranslation('tires')
  const { setValue } = useFormContext<TireFields>()
  // Subscribes to these two fields, so a change in either renders the component again with new
  // suggestions.
  const [make, model] = useWatch<TireFields, ['make', 'model']>({ name: ['make', 'model'] })
  // The empty default lets the suggestions be computed before the catalogue has arrived.
  const { data: catalogue = [], isLoading } = useOfficialTires()
  // An exact comparison: a typed make that the catalogue lacks, or writes with other capitals,
  // leaves the later fields without suggestions.
  const ofMake = catalogue.filter(({ manufacturer }) => manufacturer === make)
  const ofModel = ofMake.filter((tire) => tire.model === model)

  /** Clears fields whose value belongs to the previous tire. */
  function clear(...names: (keyof TireFields)[]) {
    // Marks the field as changed but does not validate it, so emptying the required model causes
    // no error message at this point.
    for (const name of names) setValue(name, '', { shouldDirty: true })
  }
  return (
    <>
      {canPick && <CatalogueButton />}
      <FormField size="half">
        <SuggestField
          name="make"
          label={t('form.label.make', 'Make')}
          required
          suggestions={valuesOf(catalogue, 'manufacturer')}
          onChosen={() => clear('model', 'compound', 'size', 'type')}
        />
      </FormField>
      <FormField size="half">
        <SuggestField
          name="model"
          label={t('form.label.model', 'Model')}
          required
          disabled={!make || isLoading}
          suggestions={valuesOf(ofMake, 'model')}
          onChosen={() => clear('compound', 'size', 'type')}
        />
      </FormField>
      <FormField size="half">
        <SuggestField
          name="compound"
          label={t('form.label.compound', 'Compound')}
          disabled={!make || !model || isLoading}
          suggestions={valuesOf(ofModel, 'compound')}
        />
      </FormField>
      <FormField size="half">
        <SuggestField
          name="size"
          label={t('form.label.size', 'Size')}
          disabled={!make || !model || isLoading}
          suggestions={valuesOf(ofModel, 'size')}
        />
      </FormField>
    </>
  )
}

/**
 * Renders the dialog even while closed, which preserves its filters between openings.
 */
function CatalogueButton() {
  const { t } = useTranslation('tires')
  const { setValue } = useFormContext<TireFields>()
  const { isLoading } = useOfficialTires()
  const [isOpen, setOpen] = useState(false)

  function take(tire: OfficialTire) {
    // Converts the catalogue tire to the form's representation, then names the six fields to
    // write. Anything else that toFields returns is dropped, so it cannot overwrite what the user
    // has entered elsewhere in the form.
    const { make, model, compound, size, type, orientation } = toFields(fromCatalogue(tire))
    const taken = { make, model, compound, size, type, orientation }
    // Validates with each write, so an earlier error on an empty make or model is re-evaluated
    // once the picked tire supplies a value.
    for (const [name, value] of Object.entries(taken))
      setValue(name as keyof typeof taken, value, {
        shouldDirty: true,
        shouldValidate: true,
      }) // the keys are members of the fields
  }
  return (
    <FormField>
      <Button variant="outlined" disabled={isLoading} onClick={() => setOpen(true)}>
        {isLoading
          ? t('common:label.loading', 'Loading...')
          : t('form.button.selectFromCatalog', 'Select from Catalog')}
      </Button>
      <TireCatalogModal open={isOpen} onClose={() => setOpen(false)} onSelect={take} />
    </FormField>
  )
}
