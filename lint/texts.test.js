/*
 * Checks the lint rule `house/texts` against code that must pass and code that must be reported.
 * Short templates wrap calls of `t` into source text, and each case is linted under the same file
 * name. The catalogue is not passed in here, so a changed English text such as 'Tires' can break
 * these cases.
 */
import { RuleTester } from 'oxlint/plugins-dev'
import { describe, it } from 'vitest'
import { texts } from './texts.js'

// Set before `run`, which registers its cases through these two.
RuleTester.describe = describe
RuleTester.it = it

/**
 * `named` is pasted in as source code, so a namespace must bring its own quotes; '' gives a hook
 * without an argument.
 */
const hook = (code, named = `'tires'`) => `const { t } = useTranslation(${named}); ${code}`
const filename = 'client/ui/Sample.tsx'
const valid = (code) => ({ code, filename })
/**
 * With one entry in `errors`, a second report fails the case too.
 */
const invalid = (code, message) => ({ code, filename, errors: [{ message }] })

new RuleTester().run('house/texts', texts, {
  valid: [
    hook(`t('pageTitle', 'Tires')`),
    hook(`t('common:save', 'Save')`),
    hook(`t('save', 'Save')`, ''),
    hook(`t('pageTitle')`, `['tires', 'common']`),
    hook(`t(isNew ? 'form.title.add' : 'form.title.edit')`),
    hook('t(`types.${type}`, type)'),
    hook(`t('recentSessions.lapsSuffix', '{{count}} laps', { count })`, `'dashboard'`),
    hook(`t('participants.totalCount', '{{count}} participants', { count })`, `'calendar'`),
    hook(`t('filterByRider', 'Filter by Rider')`, `'mechanic'`),
    `const entry = ({ t }) => t('appTitle', 'Dovezido')`,
    `const path = 'tires/list', time = '12:30'`,
  ].map(valid),
  invalid: [
    invalid(hook(`t('pageTitel', 'Tires')`), /No English text 'pageTitel'/),
    invalid(hook(`t('save', 'Save')`, `['tires', 'common']`), /No English text 'save'/),
    invalid(hook(`t('pageTitle', 'My Tires')`), /The catalogue says 'Tires'/),
    invalid(hook(`t('pageTitle', { defaultValue: 'Tyres' })`), /The catalogue says 'Tires'/),
    invalid(hook(`t('form')`), /No English text 'form'/),
    invalid(hook('t(`colours.${name}`)'), /No English text/),
    invalid(`const labels = { save: 'common:sav' }`, /No English text 'common:sav'/),
    invalid(`const entry = ({ t }) => t('no.such.text')`, /No English text/),
  ],
})
