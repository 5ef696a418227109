/*
 * Checks the parser by writing its tree back as text in one fixed form, so that a single string
 * shows grouping, field case, operators and decoded values. Malformed queries must fail with a
 * position and a problem instead.
 */
import { describe, expect, it } from 'vitest'
import { parseQuery, type Query } from './parseQuery'

/**
 * A group of one term appears as the bare term, because the parser unwraps it. An empty query
 * gives an empty text, but an empty or gives "(or )".
 */
const write = (query: Query | undefined): string => {
  if (!query) return ''
  if (query.kind === 'condition') return `${query.field}${query.operator}"${query.value}"`
  return `(${query.kind} ${query.terms.map(write).join(' ')})`
}

describe('parseQuery', () => {
  it.each([
    ["(and SeriesID = '42' asset_type = '603')", '(and seriesid="42" asset_type="603")'],
    ["(and (or CategoryId = '1' CategoryId = '2' )(or ))", '(or categoryid="1" categoryid="2")'],
    [
      "(and  ( and start_date <= '5' end_date  >= '5')auto_fill= true)",
      '(and (and start_date<="5" end_date>="5") auto_fill="true")',
    ],
    ['epg_id: 12,13', 'epg_id:"12,13"'],
    ['(and epg_id: )', 'epg_id:""'],
    ["a='1' b!='2'", '(and a="1" b!="2")'],
    ["and a='1' b='2'", '(and a="1" b="2")'],
    ["(or original_name^'x' order='1')", '(or original_name^"x" order="1")'],
    ["(OR a='1'(b<2))", '(or a="1" b<"2")'],
    [`name="it's"`, `name="it's"`],
    ["name='it%27s %22late%22, (and)'", `name="it's "late", (and)"`],
    ["name='100%'", 'name="100%"'],
    ['  ', ''],
    ['(and ( ))', ''],
    ['(and (or ) ( ))', '(or )'],
  ])('reads %s', (text, expected) => {
    expect(write(parseQuery(text))).toBe(expected)
  })

  // Positions count from 1. An unclosed bracket or quote is reported where it opens. In the last
  // row "or" is read as a field, since keywords count only at the start of a group.
  it.each([
    ["(and a='1' b '2')", 14, 'expected an operator after "b"'],
    ["(and a='1' (or b='2')", 1, 'this bracket is never closed'],
    ["(and a='1'))", 12, 'this bracket closes nothing'],
    ["(and a='1)", 8, 'this quote is never closed'],
    ['(and a= )', 9, 'expected a value'],
    ["(and ='1')", 6, 'expected a field name or a bracket'],
    ["(and a='1' or b='2')", 15, 'expected an operator after "or"'],
  ])('says where %s is wrong', (text, position, problem) => {
    expect(() => parseQuery(text)).toThrow(
      expect.objectContaining({ code: '4004', args: { position }, message: expect.stringContaining(problem) }),
    )
  })
  // The parser gives up at the 501st open bracket.
  it('refuses brackets that are nested too deeply', () => {
    expect(() => parseQuery('(and '.repeat(50_000))).toThrow('too many brackets')
  })
})
