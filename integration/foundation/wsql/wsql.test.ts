import { describe, expect, it } from 'vitest'
import { addWsql } from './addWsql'
import { quote } from './quote'
import { replaceTemplate } from './replaceTemplate'

it.each([
  [4711, '4711'],
  ['Nora’s (true) story', 'Nora’s (true) story'],
  [`x' or name!='`, 'x%27 or name!=%27'],
  ['"x"', '%22x%22'],
])('quotes %s as %s', (value, text) => expect(quote(value)).toBe(text))

describe('addWsql', () => {
  it.each([
    { base: '(and a)', clause: "(and adult!='1')", sum: "(and a (and adult!='1'))" },
    { base: "(and  Genre='x')", clause: 'b', sum: "(and  Genre='x' b)" },
    { base: '', clause: "(and adult='0')", sum: "(and adult='0')" },
    { base: undefined, clause: 'b', sum: 'b' },
    // To put the clause inside would only add an alternative, and let adult films through.
    { base: '(or a b)', clause: "(and adult!='1')", sum: "(and (or a b) (and adult!='1'))" },
    { base: "x='1'", clause: 'b', sum: "(and x='1' b)" },
    { base: '(and a) (or b c)', clause: 'd', sum: '(and (and a) (or b c) d)' },
    { base: "(and name='Part 1)')", clause: 'b', sum: "(and name='Part 1)' b)" },
  ])('$base and $clause give $sum', ({ base, clause, sum }) => expect(addWsql(base, clause)).toBe(sum))
})

describe('replaceTemplate', () => {
  const templates = { BUFFER: () => 604800, PRICE: () => '$& $1', NONE: () => undefined, ODD: () => "x' adult='1" }
  it.each([
    ["start_date>'-%BUFFER%'", "start_date>'-604800'"],
    ["start_date>'-% BUFFER %'", "start_date>'-604800'"],
    ['a%UNKNOWN%b%NONE%c%constructor%', 'abc'],
    ["name='%PRICE%'", "name='$& $1'"],
    ["name='%ODD%'", "name='x%27 adult=%271'"],
    // Escaped quotation marks, not a template called "27Tis".
    ["name='%27Tis%27 %BUFFER%'", "name='%27Tis%27 604800'"],
  ])('%s becomes %s', (text, result) => expect(replaceTemplate(text, templates)).toBe(result))
})
