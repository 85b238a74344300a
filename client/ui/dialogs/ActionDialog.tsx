import { Button, Stack, Typography } from '@mui/material'
import { useMutation, useQueryClient } from '@tanstack/react-query'
import { type ReactNode, useId } from 'react'
import { useTranslation } from 'react-i18next'
import { Refused } from '@/client/api/call'
import { ErrorAlert } from '../loading/ErrorAlert'
import { useFailureText } from '../loading/failureText'
import { ResponsiveDialog } from './ResponsiveDialog'
import { useSingleFlight } from '../forms/useSingleFlight'

type Props = {
  open: boolean
  onClose: () => void
  title: string
  /** Explains what the action does. */
  intro: string
  action: string
  /** Whether all required input is complete. */
  isReady?: boolean
  act: () => Promise<unknown>
  failed: string
  onDone: () => void
  children?: ReactNode
}

/** Asks for confirmation or input before an action. If it fails, the dialog stays open with the error. */
export function ActionDialog({ isReady = true, act, onDone, ...props }: Props) {
  const { t } = useTranslation('common')
  const formId = useId()
  const textOf = useFailureText()
  const once = useSingleFlight()
  const queries = useQueryClient()
  const { mutateAsync, isPending, error, reset } = useMutation({ mutationFn: act })

  const send = () =>
    once(async () => {
      await mutateAsync()
      onDone()
    }).catch((failure: unknown) => {
      // the alert shows the reason. Often another device was faster, so the data on the screen is outdated
      if (failure instanceof Refused) void queries.invalidateQueries()
    })
  function close() {
    if (isPending) return
    reset()
    props.onClose()
  }
  return (
    <ResponsiveDialog
      open={props.open}
      onClose={close}
      title={props.title}
      actions={
        <>
          <Button variant="outlined" onClick={close} disabled={isPending}>
            {t('cancel', 'Cancel')}
          </Button>
          <Button
            type="submit"
            form={formId}
            variant="contained"
            loading={isPending}
            disabled={!isReady}
          >
            {props.action}
          </Button>
        </>
      }
    >
      <Stack
        component="form"
        id={formId}
        noValidate
        onSubmit={(event) => {
          event.preventDefault()
          if (isReady) void send()
        }}
        sx={{ gap: 2 }}
      >
        <Typography>{props.intro}</Typography>
        {props.children}
        <ErrorAlert error={error && textOf(error, props.failed)} />
      </Stack>
    </ResponsiveDialog>
  )
}
