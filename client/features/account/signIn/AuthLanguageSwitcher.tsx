import Language from '@mui/icons-material/Language'
import { NativeSelect, OutlinedInput } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { changeLanguage } from '@/client/i18n/i18n'
import { baseCode, languages } from './languages'

/** Small enough for a corner, and open to people who cannot read the screen yet. */
export function AuthLanguageSwitcher() {
  const { t, i18n } = useTranslation('settings')
  return (
    <NativeSelect
      variant="outlined"
      input={<OutlinedInput size="small" startAdornment={<Language fontSize="small" />} />}
      value={baseCode(i18n.language)}
      onChange={({ target }) => void changeLanguage(target.value)}
      inputProps={{
        'aria-label': t('languageSwitcher.label', 'Language'),
        style: { paddingRight: 8 }, // as narrow as its longest name, which would fade at the end
      }}
    >
      {languages.map(({ code, name, flag }) => (
        <option key={code} value={code}>
          {flag} {name}
        </option>
      ))}
    </NativeSelect>
  )
}
