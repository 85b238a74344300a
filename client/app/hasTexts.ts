import { isFluent } from '@/client/i18n/i18n'
import { pageAt } from './pageAt'
import { isPublic } from './routes'

/** Whether all that an address says is here; what stands before the sign-in came with the page. */
export const hasTexts = (path: string) => isPublic(pageAt(path)) || isFluent(path)
