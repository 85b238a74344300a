import type { Rolldown } from 'vite'

/** Folders and parts of `ui/` that need a library of their own are kept out of the kit by name. */
const kit =
  /\/client\/ui\/(?!(dates|logo|map)\/|forms\/(DetourLink|useRecheck|.*RecordForm)|figures\/Chart\.)/
const known =
  /\/client\/(api|app|i18n|start|state)\/|\/node_modules\/(@mui\/(?!x-)|@tanstack\/|dayjs\/|react(-i18next|-router)?\/)/
const ofFeatures = /\/(client\/features|contract)\//
const service = /\/client\/features\/[^/]+\/\w+(Service|Keys)\.ts$/

/** Whether a part of a feature is small, and so is all that it brings along. */
function isLight(id: string, graph: Rolldown.ChunkingContext): boolean {
  if (!ofFeatures.test(id)) return kit.test(id) || known.test(id)
  const { code, importedIds = [] } = graph.getModuleInfo(id) ?? {}
  return (code?.length ?? 0) < 1500 && importedIds.every((part) => isLight(part, graph))
}

const isShared = (id: string, graph: Rolldown.ChunkingContext) =>
  service.test(id) || (ofFeatures.test(id) && isLight(id, graph))

/**
 * Left alone, a screen would arrive in dozens of small files, and a line far from the server has room for
 * six at a time. The first rule that fits a module decides. `kit` comes with every screen, and so do the
 * small things that features share.
 */
export const fewFiles: Rolldown.CodeSplittingGroup[] = [
  { name: 'early', test: /\/client\/start\/early\.ts$/ },
  // three files of one size: the libraries get half of the line, and run while the rest arrives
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
 * Has browsers that know it compile a file whole and beside the page's own work, while it arrives; left
 * alone, they do so function by function while the first screen is drawn.
 */
export const postBanner = '//# allFunctionsCalledOnLoad'
