import { Skeleton } from '@mui/material'
import { type ComponentProps, type ReactNode, useState } from 'react'
import { HeaderPlace } from './headerPlace'
import { Loaded, type LoadedProps } from '../loading/Loaded'
import { PageHeader } from './PageHeader'

type Props<Data> = Omit<ComponentProps<typeof PageHeader>, 'children' | 'onPlace'> &
  LoadedProps<Data> & {
    /** Chips and further buttons in the header. */
    aside?: ReactNode
  }

/** A screen that reads: its title and the way back stay, whatever becomes of the read. */
export function Screen<Data>(props: Props<Data>) {
  const { reads, children, empty, skeleton, failure, notFound, isFresh, ...rest } = props
  const { aside, actionButton, secondaryButton, ...header } = rest
  // an empty list offers one of the buttons itself
  const isOffered =
    typeof empty === 'object' && !!empty.onAction && Array.isArray(reads.data) && !reads.data.length
  const isSecond = isOffered && secondaryButton?.text === empty.actionLabel
  const otherButton = actionButton && { ...actionButton, variant: 'outlined' as const }
  const buttons = isSecond
    ? { actionButton: otherButton }
    : { actionButton: isOffered ? undefined : actionButton, secondaryButton }
  // its line keeps its height while the facts are on their way
  const isAwaited = 'subtitle' in header && reads.data === undefined && !reads.error
  const subtitle = header.subtitle || (isAwaited && <Skeleton width={180} />)
  return (
    <Headed header={{ ...header, ...buttons, subtitle, children: aside }}>
      <Loaded {...{ reads, empty, skeleton, failure, notFound, isFresh }}>{children}</Loaded>
    </Headed>
  )
}

type HeadedProps = { header: ComponentProps<typeof PageHeader>; children: ReactNode }

/** Apart from the screen, which would be drawn a second time once the header has its place. */
function Headed({ header, children }: HeadedProps) {
  const [place, setPlace] = useState<HTMLElement | null>(null)
  return (
    <>
      <PageHeader {...header} onPlace={setPlace} />
      <HeaderPlace value={place}>{children}</HeaderPlace>
    </>
  )
}
