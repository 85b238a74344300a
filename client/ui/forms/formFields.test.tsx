/*
 * Drives form fields with real focus, clicks and key presses in a browser, because selection,
 * caret and focus moves are part of what is tested. Small components hold the state around the
 * fields, as a form would, so a reported value comes back as the next prop. The steps of a test
 * build on each other: later ones start from the text and focus that earlier ones left.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { expect, test, vi } from 'vitest'
import { userEvent } from 'vitest/browser'
import { openPart } from '@/test/openPart'
import { FormActions } from './FormActions'
import { LapTimeInput } from './LapTimeInput'
import { SelectField } from './SelectField'
import { TextField } from './TextField'

const tracks = [
  { value: 'most', label: 'Most' },
  { value: 'brno', label: 'Brno' },
]

// The form holds 'brno' before an option with that value exists, so the select has to pick it up
// once Load supplies the options.
test('fields show the values of their form, also if the options are loaded later', async () => {
  const save = vi.fn<(fields: object) => void>()
  function Form() {
    const [options, setOptions] = useState<typeof tracks>([])
    const form = useForm({ defaultValues: { name: 'Hot day', track: 'brno' } })
    return (
      <form onSubmit={(event) => void form.handleSubmit((fields) => save(fields))(event)}>
        <TextField label="Name" error="Taken" {...form.register('name')} />
        <SelectField label="Track" options={options} {...form.register('track')} />
        <button type="button" onClick={() => setOptions(tracks)}>
          Load
        </button>
        <FormActions />
      </form>
    )
  }
  const page = await openPart(<Form />)
  await expect.element(page.getByLabelText('Name')).toHaveValue('Hot day')
  await expect.element(page.getByLabelText('Name')).toHaveAccessibleDescription('Taken')

  await page.getByRole('button', { name: 'Load' }).click()
  await expect.element(page.getByLabelText('Track')).toHaveValue('brno')

  await page.getByLabelText('Name').fill('Cold day')
  await page.getByRole('button', { name: 'Save' }).click()
  // Nobody touched the select, so its default must survive the late options and be submitted
  // beside the typed name.
  expect(save).toHaveBeenCalledWith({ name: 'Cold day', track: 'brno' })
})

test('a select with many options renders all of them on focus', async () => {
  const options = Array.from({ length: 2000 }, (_, value) => ({ value, label: `Setup ${value}` }))
  function Choice() {
    const [value, setValue] = useState('7')
    const change = ({ target }: { target: { value: string } }) => setValue(target.value)
    return <SelectField label="Setup" options={options} value={value} onChange={change} />
  }
  const page = await openPart(<Choice />)
  const field = page.getByLabelText('Setup')
  // The text content of a select joins the labels of all its options, so the anchored pattern
  // fails if more than the chosen one is rendered before focus.
  expect(field.element()).toHaveTextContent(/^Setup 7$/)
  await userEvent.tab()
  // The browser's search by typing finds only options that exist, so reaching 1999 shows that
  // focus rendered the whole list.
  await userEvent.keyboard('Setup 1999')
  await expect.element(field).toHaveValue('1999')
})

test('typing replaces a prefilled number, also after a click', async () => {
  const page = await openPart(
    <>
      <TextField label="Odometer" decimal defaultValue="36.00" />
      <TextField label="Name" defaultValue="R6" />
    </>,
  )
  const odometer = page.getByLabelText('Odometer')
  // This click gives the focus and also places the caret; unless the number is selected
  // afterwards, 33 would join 36.00 instead of replacing it.
  await odometer.click()
  await userEvent.keyboard('33')
  await expect.element(odometer).toHaveValue('33')
  await odometer.click() // it has the focus already: the click only places the caret
  // End drops any selection, so 5 is appended to 33 and gives 335.
  await userEvent.keyboard('{End}5')
  await expect.element(odometer).toHaveValue('335')
  await page.getByLabelText('Name').click()
  await userEvent.keyboard('{End}!')
  await expect.element(page.getByLabelText('Name')).toHaveValue('R6!')
})

test('a lap time is reported after every key press', async () => {
  const report = vi.fn<(text: string) => void>()
  function Lap() {
    const [value, setValue] = useState('')
    const change = (text: string) => {
      report(text)
      setValue(text)
    }
    return (
      <>
        <LapTimeInput value={value} onChange={change} />
        <button type="button" onClick={() => setValue('83.456')}>
          Prefill
        </button>
      </>
    )
  }
  const page = await openPart(<Lap />)
  const minutes = page.getByLabelText('Minutes')
  const seconds = page.getByLabelText('Seconds', { exact: true })
  await minutes.click()
  await userEvent.keyboard('1{Enter}23{Enter}456')
  // One report for each of the six digits and none for Enter: 1 alone is no lap time, 2 is padded
  // to 02, and 4 counts as 400 milliseconds until more digits follow.
  const reported = ['', '1:02.000', '1:23.000', '1:23.400', '1:23.450', '1:23.456']
  expect(report.mock.calls.flat()).toEqual(reported)

  // minutes alone are no lap time, but stay in their field
  await seconds.fill('')
  await page.getByLabelText('Milliseconds').fill('')
  expect(report).toHaveBeenLastCalledWith('')
  await expect.element(minutes).toHaveValue('1')

  // A value set from outside replaces all three fields: 83.456 has no minutes, so the 1 typed
  // before must go, and 83 stays as it is although typing stops at 59.
  await page.getByRole('button', { name: 'Prefill' }).click()
  await expect.element(minutes).toHaveValue('')
  await expect.element(seconds).toHaveValue('83')
  await seconds.click()
  // Removing the 3 leaves 8, which is reported with 0 for the empty minutes and padded seconds.
  await userEvent.keyboard('{End}{Backspace}')
  expect(report).toHaveBeenLastCalledWith('0:08.456')
  // The first Backspace empties the seconds; the second finds nothing to delete and moves the
  // focus back to the minutes.
  await userEvent.keyboard('{Backspace}{Backspace}')
  await expect.element(minutes).toHaveFocus()

  await userEvent.keyboard('1.44.871') // the keypad of a phone has no colon
  expect(report).toHaveBeenLastCalledWith('1:44.871')
})
