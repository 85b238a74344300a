/*
 * Checks the repair of Markdown answers with one small text per case. Several cases expect no
 * change, because a rule that matches too much would damage ordinary sentences.
 */
import { expect, test } from 'vitest'
import { cleanAnswer } from './cleanAnswer'

// Each row holds the name of the case, the answer and the expected result. "Problem #1" stays
// whole because a heading needs a blank after its signs, and "Ł" is not among the capitals that
// start a list item.
test.each([
  ['a heading at the start stays', '## Brno', '## Brno'],
  ['a heading after a sentence', 'Good laps. ## Next', 'Good laps.\n\n## Next'],
  ['a heading glued to a word', 'laps:### Turn 3', 'laps:\n\n### Turn 3'],
  ['a heading after one line break', 'laps\n# Turn 3', 'laps\n\n# Turn 3'],
  ['seven signs are no heading', 'laps ####### x', 'laps ####### x'],
  ['a number sign without a blank', 'Problem #1 is grip', 'Problem #1 is grip'],
  ['steps in one line', 'Do: 1. Brake 2. **Turn**', 'Do:\n\n1. Brake\n\n2. **Turn**'],
  ['a step in small letters', 'in lap 2. then', 'in lap 2. then'],
  ['points in one line', 'Check: - Oil * **Chain**', 'Check:\n- Oil\n* **Chain**'],
  ['a Polish capital', 'Sprawdź: - Łańcuch', 'Sprawdź: - Łańcuch'],
  ['a label after a sentence', 'Fine. **Next:** go', 'Fine.\n\n**Next:** go'],
  ['a label after a comma', 'Fine, **Next:** go', 'Fine, **Next:** go'],
  ['sources', 'Wet [CITABLE: note 3] today [DO NOT CITE].', 'Wet today.'],
  ['only sources', ' [DO NOT CITE] ', ''],
  ['many empty lines', 'a\n\n\n\nb', 'a\n\nb'],
])('%s', (_, answer, clean) => expect(cleanAnswer(answer)).toBe(clean))
