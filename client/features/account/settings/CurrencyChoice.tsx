/*
 * Offers eight currencies in a list and opens a code field for the rest. A listed choice is sent
 * at once, while a typed code waits for the Save button and a format check. The list and the field
 * both derive from `stored` and `typed`, and a draft in `typed` takes precedence until a save
 * succeeds or a listed currency is chosen.
 */
import { Button, Stack } from '@mui/material'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { getCurrencySymbol } from '@/client/ui/formats/currencyFormat'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import type { Send } from './preference'
import { useNotice } from './useNotice'

const DISPLAY_CURRENCY_OPTIONS = Object.entries({
  EUR: 'Euro',
  USD: 'US Dollar',
  GBP: 'British Pound',
  PLN: 'Polish Zloty',
  CHF: 'Swiss Franc',
  CZK: 'Czech Koruna',
  SEK: 'Swedish Krona',
  AUD: 'Australian Dollar',
}).map(([code, name]) => ({ value: code, label: `${getCurrencySymbol(code)} - ${code} (${name})` }))

const isListed = (code: string) => DISPLAY_CURRENCY_OPTIONS.some(({ value }) => value === code)
const other = 'other'

type Props = { stored: string; send: Send }

/** A list of common currencies, with a field for any other ISO code. */
export function CurrencyChoice({ stored, send }: Props) {
  const { t } = useTranslation('settings')
  const notify = useNotice()
  /** The code being typed; undefined while a stored currency is displayed. */
  const [typed, setTyped] = useState<string>()
  // An unlisted stored currency opens the field too: with `stored` BRL and nothing typed, the list
  // stands on Other and the field contains BRL.
  const isOther = typed !== undefined || !isListed(stored)
  const code = typed ?? stored

  function choose(value: string) {
    // An empty string is a draft as well, unlike undefined, so choosing Other opens an empty field
    // and sends nothing.
    setTyped(value === other ? '' : undefined)
    if (value !== other) void send('displayCurrency', value)
  }

  async function save() {
    // The button tests only the length, so three characters such as `H F` get this far and are
    // refused here.
    if (!/^[A-Z]{3}$/.test(code))
      return notify(
        'error',
        t('currencyInvalid', 'Currency must be a 3-letter code (e.g., EUR, USD)'),
      )
    // A failed send keeps the draft, so the code stays in the field for another try.
    if (await send('displayCurrency', code)) setTyped(undefined)
  }

  return (
    <Stack direction="row" sx={{ gap: 1.5, alignItems: 'flex-start', flexWrap: 'wrap' }}>
      <SelectField
        label={t('currencyLabel', 'Display Currency')}
        helperText={t('currencyDescription', 'Currency symbol shown for costs and prices')}
        options={[
          ...DISPLAY_CURRENCY_OPTIONS,
          { value: other, label: t('currencyCustom', 'Other (enter code)') },
        ]}
        value={isOther ? other : stored}
        onChange={({ target }) => choose(target.value)}
        sx={{ flex: '1 1 220px' }}
      />
      {isOther && (
        <Stack direction="row" sx={{ gap: 1.5, alignItems: 'center', mt: '24px' }}>
          <TextField
            placeholder="e.g., BRL, HUF"
            value={code}
            onChange={({ target }) => setTyped(target.value.toUpperCase().slice(0, 3))}
            slotProps={{
              htmlInput: { maxLength: 3, 'aria-label': t('currencyCustom', 'Other (enter code)') },
            }}
            sx={{ width: 150 }}
          />
          <Button variant="outlined" disabled={code.length !== 3} onClick={() => void save()}>
            {t('currencySave', 'Save')}
          </Button>
        </Stack>
      )}
    </Stack>
  )
}
