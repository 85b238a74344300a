import { type ComponentType, createElement, useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { logger } from '@/client/api/log'
import { ErrorAlert } from './ErrorAlert'
import { LoadingState } from './LoadingState'
import { lazyCode, type LazyCode } from './lazyCode'

/** A module with one component, or the component itself. */
type Part<Props> = ComponentType<Props> | { default: ComponentType<Props> }

type Placeholders<Props> = {
  /** Shown while the code is loading, with the props of the component. */
  Waiting?: ComponentType<Props>
  /** Shown if the code could not be loaded. */
  Failed?: ComponentType<Props & { failure: Failure }>
}

type Failure = { onRetry: () => void }

/**
 * Lazy loading of a component: its code is loaded when it is first rendered. Unlike `React.lazy` with
 * `Suspense`, loading and errors never affect the components around it. Users can retry after an error,
 * also by closing and opening a dialog again.
 */
export function lazyComponent<Props extends object>(
  load: (() => Promise<Part<Props>>) | LazyCode<Part<Props>>,
  { Waiting = Spinner, Failed = CodeLoadError }: Placeholders<Props> = {},
) {
  const code = typeof load === 'function' ? lazyCode(load) : load

  function LazyComponent(props: Props) {
    const isOpen = !('open' in props) || props.open !== false // a closed dialog can be mounted
    const [wasOpened, setOpened] = useState(isOpen)
    const [{ hasFailed }, settle] = useState({ hasFailed: false })
    const part = code.get()
    const isLoading = isOpen && !part && !hasFailed
    useEffect(() => {
      if (!isLoading) return
      let isUnmounted = false
      const end = (failed: boolean) => isUnmounted || settle({ hasFailed: failed })
      code.fetch().then(
        () => end(false),
        (error: unknown) => {
          logger('lazyComponent').warn('Code could not be loaded:', error)
          end(true)
        },
      )
      return () => void (isUnmounted = true)
    }, [isLoading])

    if (isOpen && !wasOpened) setOpened(true)
    if (!isOpen && hasFailed) settle({ hasFailed: false })
    if (!wasOpened || (!part && !isOpen)) return null
    if (part) return createElement('default' in part ? part.default : part, props)
    if (!hasFailed) return <Waiting {...props} />
    return <Failed {...props} failure={{ onRetry: () => settle({ hasFailed: false }) }} />
  }
  return Object.assign(LazyComponent, { preload: code.preload })
}

const Spinner = () => <LoadingState fullHeight={false} />

export function CodeLoadError({ failure }: { failure: Failure }) {
  const { t } = useTranslation('common')
  return (
    <ErrorAlert
      error={t('error.codeMissing', 'This part could not be loaded. Check your connection.')}
      onRetry={failure.onRetry}
      retryText={t('button.tryAgain', 'Try again')}
    />
  )
}
