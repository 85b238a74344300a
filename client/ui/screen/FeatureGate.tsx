import type { ReactNode } from 'react'
import { logger } from '@/client/api/log'
import { useFeatureFlag } from '@/client/state/featureFlags'

type Props = { feature: string; children: ReactNode; fallback?: ReactNode }

const log = logger('FeatureGate')

/** Renders its children only while a feature flag is enabled. */
export function FeatureGate({ feature, children, fallback = null }: Props) {
  const isOn = useFeatureFlag(feature)
  log.info(`Feature '${feature}' = ${isOn ? 'ENABLED' : 'DISABLED'}`)
  return isOn ? children : fallback
}
