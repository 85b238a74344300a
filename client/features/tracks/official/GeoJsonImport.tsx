/*
 * Takes pasted GeoJSON, has readGeoJson turn it into track parts and passes these one by one to
 * onImport, with a notice for each. The text lives here until it has been imported; the imported
 * parts belong to the parent.
 */
import { Button } from '@mui/material'
import { useSnackbar } from 'notistack'
import { useState } from 'react'
import { complain } from '@/client/api/log'
import { FormField } from '@/client/ui/forms/FormField'
import { FormSection } from '@/client/ui/forms/FormSection'
import { TextField } from '@/client/ui/forms/TextField'
import { useUnsavedChanges } from '@/client/ui/forms/unsavedChanges'
import { type Imported, readGeoJson } from './geoJson'

/** Imports lines and points from GeoJSON. */
export function GeoJsonImport({ onImport }: { onImport: (part: Imported) => void }) {
  const { enqueueSnackbar } = useSnackbar()
  const [text, setText] = useState('')
  // Pasted text counts as unsaved from its first character, until a successful import empties the
  // field.
  useUnsavedChanges(text !== '')

  function parse() {
    try {
      // Spreading runs the generator to its end before anything is imported. A fault in the last
      // feature thus throws here, and no earlier part has reached the form.
      const parts = [...readGeoJson(text)]
      if (parts.length === 0)
        return enqueueSnackbar('No line or point for a track in this GeoJSON', {
          variant: 'warning',
        })
      // Parts arrive in file order, so of two outlines the later one replaces the earlier in the
      // form.
      for (const part of parts) {
        onImport(part)
        enqueueSnackbar(`${nameOf(part)} imported from GeoJSON`, { variant: 'success' })
      }
      // Reached after an import alone; after a warning or an error the text stays for correction.
      setText('')
    } catch (error) {
      complain('Invalid GeoJSON', error)
      enqueueSnackbar('Invalid GeoJSON format', { variant: 'error' })
    }
  }

  return (
    <FormSection title="Import from GeoJSON" spacing={2}>
      <FormField>
        <TextField
          label="GeoJSON"
          placeholder="Paste GeoJSON from an online GeoJSON editor"
          multiline
          rows={3}
          slotProps={{ htmlInput: { maxLength: undefined } }} // cut off, it could not be read
          value={text}
          onChange={({ target }) => setText(target.value)}
        />
      </FormField>
      <Button variant="outlined" disabled={!text} onClick={parse}>
        Parse GeoJSON
      </Button>
    </FormSection>
  )
}

function nameOf(part: Imported) {
  if ('startFinish' in part) return 'Start/Finish line'
  return 'outline' in part ? 'Track outline' : 'Center point'
}
