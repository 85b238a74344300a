export { FeatureUnavailable as default } from '@/client/ui/FeatureUnavailable'
