/*
 * Collects the data of a new account, checks it in the browser and sends it to the server. The
 * typed values live in one state object, and the faults are derived from it again on each render,
 * so a message goes away as soon as its field is right. Submitting passes three gates in order:
 * the fields, the terms, then the request. Whether the terms are accepted is held by the parent,
 * which the form tells of changes and of a submission without consent. An invitation in the
 * address fills in the email and role beforehand and travels on to the sign-in page.
 */
import { Button, List, Stack } from '@mui/material'
import { useSnackbar } from 'notistack'
import { type ChangeEvent, type FormEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { authService } from '@/client/api/authService'
import { PasswordRuleItem } from '@/client/ui/forms/PasswordRuleItem'
import { SelectField } from '@/client/ui/forms/SelectField'
import { TextField } from '@/client/ui/forms/TextField'
import { registrationRoles } from '@/contract/auth'
import {
  hasDigit,
  hasLowercaseLetter,
  hasUppercaseLetter,
  shortestPassword,
} from '@/contract/passwordRules'
import { PasswordField } from '../form/PasswordField'
import { focusOnMount } from '../form/focusOnMount'
import { FormError } from '../form/FormError'
import { useRequest } from '../form/useRequest'
import { countryList } from './countryList'
import { useInvited } from './useInvited'
import { emptyFields, faultsOf, type Fields } from './registration'
import { TermsAgreement } from './TermsAgreement'

/**
 * The parent owns both terms flags. The form shows them and reports back, but keeps no copy that
 * could differ.
 */
type Props = {
  termsAccepted: boolean
  termsError: boolean
  onTermsChange: (isAccepted: boolean) => void
  /** Called when everything is valid except that the terms are not accepted. */
  onTermsError: () => void
}

export function RegisterForm({ termsAccepted, termsError, onTermsChange, onTermsError }: Props) {
  const { t } = useTranslation('auth')
  const navigate = useNavigate()
  const { enqueueSnackbar } = useSnackbar()
  // Without a valid role in the invitation, the role falls back to that of `emptyFields`, which is
  // RIDER.
  const { hash, email, role = emptyFields.role } = useInvited()
  // The invitation sets only the initial values. The user can overwrite them, and a later change
  // of the hash does not touch what was typed.
  const [fields, setFields] = useState({ ...emptyFields, email, role })
  // Faults stay hidden until the first attempt to submit, so that an untouched form does not open
  // full of errors.
  const [isSubmitted, setSubmitted] = useState(false)
  const { isBusy, error, setError, run } = useRequest()
  const failed = t('common:message.genericError', 'Something went wrong. Please try again.')
  // Computed even before the first submission, because `submit` needs the faults of the current
  // values and not those of an earlier attempt.
  const faults = faultsOf(fields, t)
  // Typed as a `Record` over the roles, so that a role added to the contract does not compile
  // until it has a name here.
  const roleNames: Record<Fields['role'], string> = {
    RIDER: t('roles.rider', 'Rider'),
    MECHANIC: t('roles.mechanic', 'Mechanic'),
  }

  // Runs inside `run`, to which it returns the text of a refusal. On success it returns nothing.
  async function register() {
    // The repeated password serves the comparison in the browser and is not part of a
    // `Registration`, so it is taken out before sending.
    const { confirmPassword: _, ...registration } = fields
    const { success, message } = await authService.register(registration)
    if (!success) return message || failed
    const welcome = 'Registration successful! Please check your email to verify your account.'
    enqueueSnackbar(t('registerSuccess', welcome), { variant: 'success' })
    // `hash` is either empty or starts with `#`, so it can be appended as it is. It keeps the
    // invitation for the sign-in form.
    await navigate(`/login${hash}`)
  }

  function submit(event: FormEvent<HTMLFormElement>) {
    event.preventDefault()
    setSubmitted(true)
    // `faultsOf` leaves out valid fields and lists the others in the order in which the form shows
    // them, so the first key is the topmost faulty field. With a bad email and no country, the
    // focus goes to the email.
    const [firstFault] = Object.keys(faults)
    if (firstFault)
      return event.currentTarget.querySelector<HTMLElement>(`[name=${firstFault}]`)?.focus()
    // Clears an earlier refusal before the terms are looked at, so that it does not stay on
    // display next to the notice about the terms.
    setError('')
    if (!termsAccepted) return onTermsError()
    void run(register, failed)
  }

  // Builds the props that the inputs share. `name` must equal the key in `fields`: it selects the
  // value and the fault, and `submit` finds the element by it in order to focus it.
  const field = (name: keyof Fields) => ({
    name,
    required: true,
    value: fields[name],
    error: isSubmitted ? faults[name] : undefined,
    // Updates from the latest state rather than from the rendered `fields`, so that two changes
    // before the next render, as when a browser fills in several fields, do not overwrite each
    // other.
    onChange: ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) =>
      setFields((typed) => ({ ...typed, [name]: target.value })),
  })

  return (
    <Stack component="form" noValidate onSubmit={submit} sx={{ gap: 2 }}>
      <FormError error={error} />
      <TextField
        label={t('nameLabel', 'Name')}
        autoComplete="name"
        ref={focusOnMount}
        {...field('name')}
      />
      <TextField
        label={t('emailLabel', 'Email Address')}
        type="email"
        autoComplete="email"
        {...field('email')}
      />
      <PasswordField
        label={t('passwordLabel', 'Password')}
        toggleLabel={t('togglePasswordVisibility', 'toggle password visibility')}
        {...field('password')}
      />
      <PasswordChecklist password={fields.password} />
      <TextField
        label={t('confirmPasswordLabel', 'Confirm Password')}
        type="password"
        autoComplete="new-password"
        {...field('confirmPassword')}
      />
      <SelectField
        label={t('countryLabel', 'Country')}
        autoComplete="country"
        placeholder={t('register.countryPlaceholder', 'Select your country')}
        options={countryList.map(({ code, name }) => ({
          value: code,
          label: t(`countries:${code}`, name),
        }))}
        {...field('country')}
      />
      <SelectField
        label={t('roleLabel', 'Role')}
        options={registrationRoles.map((role) => ({ value: role, label: roleNames[role] }))}
        {...field('role')}
      />
      <TermsAgreement accepted={termsAccepted} error={termsError} onChange={onTermsChange} />
      <Button type="submit" variant="contained" size="large" loading={isBusy}>
        {t('signUpButton', 'Sign Up')}
      </Button>
    </Stack>
  )
}

/**
 * Shows which password rules are met while the user types, even before submitting. It uses the
 * same predicates and minimum length as `faultsOf`, so the list and the error message agree.
 */
function PasswordChecklist({ password }: { password: string }) {
  const { t } = useTranslation('auth')
  const length = t('passwordRequirements.length', 'At least {{count}} characters', {
    count: shortestPassword,
  })
  return (
    <List disablePadding>
      <PasswordRuleItem met={password.length >= shortestPassword} text={length} />
      <PasswordRuleItem
        met={hasUppercaseLetter(password)}
        text={t('passwordRequirements.uppercase', 'Contains uppercase letter')}
      />
      <PasswordRuleItem
        met={hasLowercaseLetter(password)}
        text={t('passwordRequirements.lowercase', 'Contains lowercase letter')}
      />
      <PasswordRuleItem
        met={hasDigit(password)}
        text={t('passwordRequirements.number', 'Contains number')}
      />
    </List>
  )
}
