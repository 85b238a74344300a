import LanguageIcon from '@mui/icons-material/Language'
import { NativeSelect, OutlinedInput } from '@mui/material'
import { useTranslation } from 'react-i18next'
import { changeLanguage } from '@/client/i18n/i18n'
import { type Language, languageOf, languages } from '@/contract/languages'

/** Each language is named in itself, so that it can be found from any. */
const names: Record<Language, string> = {
  en: '🇬🇧 English',
  pl: '🇵🇱 Polski',
  de: '🇩🇪 Deutsch',
  es: '🇪🇸 Español',
}

/** Small enough for a corner, and open to people who cannot read the screen yet. */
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
        style: { paddingRight: 8 }, // as narrow as its longest name, which would fade at the end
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
