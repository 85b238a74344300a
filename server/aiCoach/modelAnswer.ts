/** Phrases with which text models refuse to answer, in the application's languages. */
const refusals =
  /\b(i('m| am) (sorry|unable|not able)|i (can('|no)t|won't) (help|assist|answer|provide|comply|do|discuss)|as an ai\b|nie (mogę|jestem w stanie) (\w+ ){0,2}(pomóc|odpowiedzieć|udzielić)|przykro mi|(ich|dabei) kann (\w+ ){0,4}nicht (\w+ )?(helfen|beantworten|weiterhelfen)|tut mir leid|(no puedo|no me es posible) (\w+ ){0,2}(ayudar|responder|asistir|ayudarte)|lo siento)/i

/** Only shorter texts count as refusals, because a real answer may also contain "I'm sorry". */
const shortRefusal = 300

const longest = 1800

/**
 * Shortens an answer after a complete paragraph or, if that would remove too much, after a
 * sentence.
 */
function shortened(answer: string) {
  if (answer.length <= longest) return answer
  const start = answer.slice(0, longest)
  const end = Math.max(start.lastIndexOf('\n\n'), start.search(/[.!?][^.!?]*$/) + 1)
  return `${start.slice(0, end > longest / 3 ? end : longest).trimEnd()} …`
}

/** Prepares a text model's answer for the rider; throws if the model refused to answer. */
export function presentable(answer: string) {
  if (answer.length < shortRefusal && refusals.test(answer.replaceAll('’', "'")))
    throw new Error('The text model refused')
  return shortened(answer)
}
