import { type ComponentType, createElement, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { logger } from '@/client/api/log'
import { ErrorAlert } from './ErrorAlert'
import { LoadingState } from './LoadingState'
import { onDemand, type OnDemand } from './onDemand'

/** A module with one component, or the component itself. */
type Part<Props> = ComponentType<Props> | { default: ComponentType<Props> }

type Looks<Props> = {
  /** Stands in the place while the code is on its way; it is given what the part will be given. */
  Waiting?: ComponentType<Props>
  /** Stands there when the code did not come. */
  Failed?: ComponentType<Props & { failure: Failure }>
}

type Failure = { onRetry: () => void }

/**
 * A component whose code comes when it is first shown. Meanwhile its place, and nothing around it, shows
 * that; when the code cannot be had, the place says so and offers to try again. So does opening it anew.
 */
export function latePart<Props extends object>(
  load: (() => Promise<Part<Props>>) | OnDemand<Part<Props>>,
  { Waiting = Spinner, Failed = CodeMissing }: Looks<Props> = {},
) {
  const code = typeof load === 'function' ? onDemand(load) : load

  function LatePart(props: Props) {
    const isOpen = !('open' in props) || props.open !== false // dialogs can be there and closed
    const [wasOpened, setOpened] = useState(isOpen)
    const [{ hasFailed }, settle] = useState({ hasFailed: false })
    const part = code.get()
    const isAwaited = isOpen && !part && !hasFailed
    useEffect(() => {
      if (!isAwaited) return
      let isLeft = false
      const end = (failed: boolean) => isLeft || settle({ hasFailed: failed })
      code.fetch().then(
        () => end(false),
        (error: unknown) => {
          logger('latePart').warn('Code could not be loaded:', error)
          end(true)
        },
      )
      return () => void (isLeft = true)
    }, [isAwaited])

    if (isOpen && !wasOpened) setOpened(true)
    if (!isOpen && hasFailed) settle({ hasFailed: false })
    if (!wasOpened || (!part && !isOpen)) return null
    if (part) return createElement('default' in part ? part.default : part, props)
    if (!hasFailed) return <Waiting {...props} />
    return <Failed {...props} failure={{ onRetry: () => settle({ hasFailed: false }) }} />
  }
  return Object.assign(LatePart, { preload: code.preload })
}

const Spinner = () => <LoadingState fullHeight={false} />

export function CodeMissing({ failure }: { failure: Failure }) {
  const { t } = useTranslation('common')
  return (
    <ErrorAlert
      error={t('error.codeMissing', 'This part could not be loaded. Check your connection.')}
      onRetry={failure.onRetry}
      retryText={t('button.tryAgain', 'Try again')}
    />
  )
}
