import type { Rolldown } from 'vite'

/** Shared components in `ui/`, except those that need a library of their own. */
const kit =
  /\/client\/ui\/(?!(dates|logo|map)\/|forms\/(DetourLink|useRevalidation|.*RecordForm)|figures\/Chart\.)/
const known =
  /\/client\/(api|app|i18n|start|state)\/|\/node_modules\/(@mui\/(?!x-)|@tanstack\/|dayjs\/|react(-i18next|-router)?\/)/
const ofFeatures = /\/(client\/features|contract)\//
const service = /\/client\/features\/[^/]+\/\w+(Service|Keys)\.ts$/

/** Whether a module of a feature is small, including its imports. */
function isLight(id: string, graph: Rolldown.ChunkingContext): boolean {
  if (!ofFeatures.test(id)) return kit.test(id) || known.test(id)
  const { code, importedIds = [] } = graph.getModuleInfo(id) ?? {}
  return (code?.length ?? 0) < 1500 && importedIds.every((part) => isLight(part, graph))
}

const isShared = (id: string, graph: Rolldown.ChunkingContext) =>
  service.test(id) || (ofFeatures.test(id) && isLight(id, graph))

/**
 * How modules are grouped into files (code splitting). By default a screen would load dozens of small
 * files, and browsers load only six at a time over HTTP/1. The first matching rule decides. `kit` and
 * `shared` are loaded with almost every screen.
 */
export const fewFiles: Rolldown.CodeSplittingGroup[] = [
  { name: 'early', test: /\/client\/start\/early\.ts$/ },
  // three files of similar size, loaded in parallel; the libraries run while the rest arrives
  { name: 'react', test: /\/node_modules\/(react|react-dom|scheduler)\//, tags: ['$initial'] },
  { name: 'mui', test: /\/node_modules\/@(mui|emotion)\//, tags: ['$initial'] },
  { name: 'libraries', test: /\/node_modules\//, tags: ['$initial'] },
  { name: 'start', tags: ['$initial'] },
  { name: 'icons', test: /\/@mui\/icons-material\//, minShareCount: 2 },
  { name: 'toolkit', test: /\/@mui\/(?!x-)/, minShareCount: 10 },
  { name: 'kit', test: kit, minShareCount: 2 },
  { name: 'forms', test: /\/react-hook-form\/|\/client\/ui\/forms\//, minShareCount: 2 },
  { name: (id, graph) => (isShared(id, graph) ? 'shared' : null), minShareCount: 3 },
]

/**
 * A hint for V8: compiles a whole file in the background while it loads, instead of each function when
 * it is first called.
 */
export const postBanner = '//# allFunctionsCalledOnLoad'
