import LanguageIcon from '@mui/icons-material/Language'
import { NativeSelect, OutlinedInput } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { changeLanguage } from '@/client/i18n/i18n'
import { type Language, languageOf, languages } from '@/contract/languages'

/** Names are not translated, so that everybody finds their own language. */
const names: Record<Language, string> = {
  en: '🇬🇧 English',
  pl: '🇵🇱 Polski',
  de: '🇩🇪 Deutsch',
  es: '🇪🇸 Español',
}

/** The language menu of the pages before the sign-in. */
export function AuthLanguageSwitcher() {
  const { t, i18n } = useTranslation('settings')
  return (
    <NativeSelect
      variant="outlined"
      input={<OutlinedInput size="small" startAdornment={<LanguageIcon fontSize="small" />} />}
      value={languageOf(i18n.language)}
      onChange={({ target }) => void changeLanguage(languageOf(target.value))}
      inputProps={{
        'aria-label': t('languageSwitcher.label', 'Language'),
        style: { paddingRight: 8 }, // makes room for the longest name, which would be cut off
      }}
    >
      {languages.map((code) => (
        <option key={code} value={code}>
          {names[code]}
        </option>
      ))}
    </NativeSelect>
  )
}
