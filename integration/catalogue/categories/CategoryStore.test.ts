/*
 * Checks page lookup and recursive disposal on small hand-built store trees.
 */
import { expect, it, vi } from 'vitest'
import { categoryNode } from '../../testing/categoryNode'
import { CategoryStore } from './CategoryStore'
import { WidgetStore } from './WidgetStore'

// The rail stands before the pages, so an empty reference must skip it to reach `films`.
it('finds an internal page by its reference, or the first one without a reference', () => {
  const store = new CategoryStore(categoryNode())
  const pages = ['films', 'series'].map(referenceId => ({ type: 'page', referenceId }))
  store.children = [new WidgetStore(categoryNode({}, {}, { referenceId: 'rail' })), ...pages]
  expect([store.getInternalPageById(''), store.getInternalPageById('series')]).toEqual(pages)
  expect(() => store.getInternalPageById('rail')).toThrow('InternalPage rail not found')
})

// The spy sits two levels down; its uncle `{}` shows that a child without `dispose` is passed
// over.
it('disposes its whole subtree', () => {
  const dispose = vi.fn()
  new WidgetStore(categoryNode(), undefined, [{}, new WidgetStore(categoryNode(), undefined, [{ dispose }])]).dispose()
  expect(dispose).toHaveBeenCalledOnce()
})
