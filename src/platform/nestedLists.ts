import type { FlatList } from 'react-native'
import { noop } from '@/utils/noop'

/** Lets the lists inside this one know which of their rows are in sight. Only the browser needs it. */
export const measureNestedLists: (list: FlatList) => void = noop
