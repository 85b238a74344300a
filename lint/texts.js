import { readdirSync, readFileSync } from 'node:fs'

/**
 * Keys that are not in the translation files on purpose: their English default is shown in every
 * language.
 */
const knowinglyWithout = [
  /^mechanic:/,
  /^profile:pageSubtitle$/,
  /^navigation:onboardOverlay$/,
  /^common:logout$/,
  /^common:(error|select)$/, // groups, not texts
]

/** The English texts: 'tires:form.title' → 'New Tire'. */
const english = new Map()
const namespaces = []
for (const folder of ['en', 'shared'])
  for (const file of readdirSync(`client/i18n/${folder}`)) {
    const namespace = file.replace('.json', '')
    namespaces.push(namespace)
    remember(`${namespace}:`, JSON.parse(readFileSync(`client/i18n/${folder}/${file}`, 'utf8')))
  }

function remember(path, texts) {
  for (const [name, text] of Object.entries(texts))
    if (typeof text === 'string') english.set(path + name, text)
    else remember(`${path}${name}.`, text)
}

/** The English texts of a key, with all its plural forms. */
const textsOf = (key) =>
  ['', '_one', '_other', '_plural'].flatMap((form) => english.get(key + form) ?? [])

const isKnown = (key) =>
  textsOf(key).length > 0 || knowinglyWithout.some((exception) => exception.test(key))

/** The namespaces that `t` looks in: that of its `useTranslation`, or any if `t` is a parameter. */
function namespacesOf(callee, { sourceCode }) {
  let scope = callee.type === 'Identifier' ? sourceCode.getScope(callee) : null
  while (scope && !scope.set.has(callee.name)) scope = scope.upper
  const hook = scope?.set.get(callee.name).defs[0]?.node.init
  if (hook?.callee?.name !== 'useTranslation') return namespaces
  const [named] = hook.arguments
  const first = named?.type === 'ArrayExpression' ? named.elements[0] : named
  return [first ? first.value : 'common']
}

/** Whether any text matches a template literal, such as `type.${type}`. */
function isPatternKnown({ quasis }) {
  const parts = quasis.map(({ value }) => value.cooked.replace(/[.\\[\](){}*+?^$|]/g, '\\$&'))
  const pattern = new RegExp(`^([\\w-]+:)?${parts.join('.+')}(_[a-z]+)?$`)
  return isKnown(quasis[0].value.cooked) || [...english.keys()].some((key) => pattern.test(key))
}

/** The English default in a call: `t(key, 'Tires')` or `t(key, { defaultValue: 'Tires' })`. */
function defaultOf(text) {
  const named = text?.properties?.find(({ key }) => key?.name === 'defaultValue')?.value ?? text
  return named?.type === 'TemplateLiteral' ? named.quasis[0].value.cooked : named?.value
}

/** Lint rule: every key exists in the English translation file, with the same text as in the code. */
export const texts = {
  create(context) {
    if (!/\bclient\/.*(?<!\.test)\.tsx?$/.test(context.filename)) return {}

    const missing = (node, key) =>
      context.report({ node, message: `No English text '${key}': write it in every language.` })

    function checkPlain(callee, node, text) {
      const isFull = node.value.includes(':')
      const keys = isFull
        ? [node.value]
        : namespacesOf(callee, context).map((namespace) => `${namespace}:${node.value}`)
      if (!isFull && !keys.some(isKnown)) return missing(node, node.value)

      const found = keys.flatMap(textsOf)
      const beside = defaultOf(text)
      if (typeof beside === 'string' && found.length > 0 && !found.includes(beside))
        context.report({ node: text, message: `The catalogue says '${found[0]}', and it wins.` })
    }

    return {
      CallExpression({ callee, arguments: [key, text] }) {
        const name = callee.property?.name ?? callee.name
        if (!key || !/^t([A-Z]\w*)?$/.test(name)) return
        const keys = key.type === 'ConditionalExpression' ? [key.consequent, key.alternate] : [key]
        for (const node of keys) {
          if (typeof node.value === 'string') checkPlain(callee, node, text)
          if (node.type === 'TemplateLiteral' && !isPatternKnown(node))
            missing(node, context.sourceCode.getText(node))
        }
      },
      // keys with a namespace may also be in tables, away from the call of `t`
      Literal(node) {
        const [, namespace] = /^([\w-]+):[\w.-]+$/.exec(node.value) ?? []
        if (namespaces.includes(namespace) && !isKnown(node.value)) missing(node, node.value)
      },
    }
  },
}
