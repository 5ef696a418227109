/*
 * Checks what a node takes over from above: the filter of its assets, and its colours and fonts.
 * The table calls calculateAggregatedWSQL without templates, so each result shows the joining of
 * clauses alone. The design tests cover which values count as unset and which source a node
 * inherits from.
 */
import { describe, expect, it } from 'vitest'
import { calculateUiDesignElements, prepareCurrentUiDesignElements } from '../../catalogue/categories/designElements'
import { calculateAggregatedWSQL } from './calculateAggregatedWSQL'

describe('calculateAggregatedWSQL', () => {
  const adult = { hide_adult_assets: true, hide_adult_assets_wSQL: "(and adult!='1')" }
  const filter = (filtering_wSQL: string) => ({ filtering_wSQL })
  // A base in "(and …)" is unwrapped before clauses are added, so levels don't pile up brackets.
  // Runs of spaces in a node's filter shrink to one. The base "and x='1'" first gives "(and and
  // x='1' y='2')", whose doubled "and" is then removed.
  it.each([
    { metas: {}, base: undefined, result: '' },
    { metas: {}, base: "(and asset_type='1')", result: "(and asset_type='1')" },
    {
      metas: { ...filter("name='x'   season='2'"), enable_filter_by_entitlement: true },
      base: "(and asset_type='1')",
      result: "(and asset_type='1' entitled_assets='entitledSubscriptions' name='x' season='2')",
    },
    { metas: filter("d='1'"), base: '(and a (or b c))', result: "(and a (or b c) d='1')" },
    { metas: filter("y='2'"), base: "x='1'", result: "(and x='1' y='2')" },
    { metas: filter("y='2'"), base: "and x='1'", result: "(and x='1' y='2')" },
    { metas: { ...filter('a'), ...adult }, base: 'b', result: "(and b a (and adult!='1'))" },
    { metas: { hide_adult_assets: true }, base: '(and a)', result: '(and a)' },
    { metas: { ...adult, hide_adult_assets: false }, base: '(and a)', result: '(and a)' },
    // The first "(and " isn't always the outer one, and values stay as they are.
    { metas: filter('s'), base: '(or p (and q r))', result: '(and (or p (and q r)) s)' },
    { metas: {}, base: '(and a) (or b c)', result: '(and (and a) (or b c))' },
    { metas: filter("name='The band and and me'"), base: undefined, result: "(and name='The band and and me')" },
  ])('$base with $metas gives $result', ({ metas, base, result }) => {
    expect(calculateAggregatedWSQL(metas, base)).toBe(result)
  })
})

describe('design elements', () => {
  it('take over what a node leaves unset', () => {
    // Zero and the empty string count as unset: the opacity stays at the inherited 0.5, and only
    // the focus colour is the node's own.
    const own = { btn_background_opacity: 0, text_color: '', focus_color: '#f00' }
    const inherited = { btnBackgroundOpacity: 0.5, textColor: '#fff', focusColor: '#0f0' }
    expect(calculateUiDesignElements(own, inherited)).toEqual({ ...inherited, focusColor: '#f00' })
  })

  it('of a main menu come from its level, of every other node from its parent', () => {
    // Both nodes have the structure type menu; only the presentation type tells the main menu from
    // the footer.
    const menu = { metas: {}, tags: { UIDA_structure_type: 'menu', UIDA_presentation_type: 'menu' } }
    const footer = { metas: {}, tags: { UIDA_structure_type: 'menu', UIDA_presentation_type: 'footer' } }
    const level = { textColor: '#111' }
    const parent = { textColor: '#222' }
    expect(prepareCurrentUiDesignElements(menu, level, parent)).toEqual(level)
    expect(prepareCurrentUiDesignElements(footer, level, parent)).toEqual(parent)
  })
})
