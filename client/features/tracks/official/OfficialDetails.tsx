/*
 * Renders the name, country, length and direction of a track as controlled inputs. Each input
 * reports a change of its own key through onChange, and the parent merges it into the fields. The
 * length stays the typed text, so a half-typed or invalid number remains visible beside its error.
 */
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import { DirectionField } from '../DirectionField'
import { mistakesIn, type OfficialFields } from './officialFields'

/**
 * The contract between the form and its sections: the full fields come in, and a change carries
 * just the keys that it replaces.
 */
export type Part = {
  fields: OfficialFields
  onChange: (changes: Partial<OfficialFields>) => void
}

export const OfficialDetails = ({ fields, onChange }: Part) => (
  <FormSection title="Track Details" spacing={2}>
    <FormField>
      <TextField
        label="Name"
        value={fields.name}
        onChange={({ target }) => onChange({ name: target.value })}
      />
    </FormField>
    <FormField>
      <TextField
        label="Country"
        value={fields.country}
        onChange={({ target }) => onChange({ country: target.value })}
      />
    </FormField>
    <FormField size="half">
      <TextField
        label="Length (meters)"
        decimal
        value={fields.length}
        error={mistakesIn(fields).length}
        onChange={({ target }) => onChange({ length: target.value })}
      />
    </FormField>
    <FormField size="half">
      <DirectionField
        none="Not set"
        value={fields.direction}
        onChange={(direction) => onChange({ direction })}
      />
    </FormField>
  </FormSection>
)
