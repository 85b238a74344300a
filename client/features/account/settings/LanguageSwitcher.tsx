/*
 * Shows the language in use and hands a new choice to `changeLanguage`; nothing is sent as a user
 * setting from here.
 */
import { useTranslation } from 'react-i18next'
import { changeLanguage } from '@/client/i18n/i18n'
import { logger } from '@/client/api/log'
import { SelectField } from '@/client/ui/forms/SelectField'
import { type Language, languageOf, languages } from '@/contract/languages'

export function LanguageSwitcher() {
  const { t, i18n } = useTranslation('settings')

  // The `Record` type makes a language without a name a compile error. The order of the menu comes
  // from `languages`, not from this object.
  const names: Record<Language, string> = {
    en: t('languageSwitcher.english', 'English'),
    pl: t('languageSwitcher.polish', 'Polish'),
    de: t('languageSwitcher.german', 'German'),
    es: t('languageSwitcher.spanish', 'Spanish'),
  }

  function change(code: Language) {
    logger('LanguageSwitcher').info(`Changing language to: ${code}`)
    void changeLanguage(code)
  }

  return (
    <SelectField
      id="language-select"
      label={t('languageSwitcher.label', 'Language')}
      options={languages.map((value) => ({ value, label: names[value] }))}
      value={languageOf(i18n.language)}
      onChange={({ target }) => change(languageOf(target.value))}
    />
  )
}
