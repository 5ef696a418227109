import type { FlatList } from 'react-native'

interface ScrollNode {
  getScrollRef?: () => unknown
  getInnerViewRef: () => unknown
}

/**
 * Lists inside this one measure their place from its `getScrollRef`. That is the view that scrolls, so once it had
 * scrolled, they left the rows at its top empty. Measured from its content, their place stays the same.
 */
export const measureNestedLists = (list: FlatList): void => {
  const node = list.getNativeScrollRef() as unknown as ScrollNode
  node.getScrollRef = node.getInnerViewRef
}
