import { createContext, type Ref, use, useImperativeHandle, useLayoutEffect, useRef } from 'react'
import { type LayoutChangeEvent, StyleSheet, Text } from 'react-native'
import { toElementProps } from '@/platform/elementProps'
import { createStyleCache } from './createStyleCache'
import { type FastTextProps, isPlainText } from './FastTextProps'
import { readTextLines } from './port/readTextLines'

const TextAncestorContext = createContext(false)

const getLineClamp = createStyleCache((lines: number) => ({ WebkitLineClamp: lines }))

/** The application's text view: a bare element, without the press, locale and layout handling of Text. */
export const FastText = (props: FastTextProps) => {
  const { ref, style, numberOfLines = 0, ellipsizeMode, testID, children } = props
  const isInsideText = use(TextAncestorContext)
  if (props.onLayout || props.onTextLayout) return <MeasuredText {...props} />

  const elementProps = {
    ref: ref as Ref<never>,
    'data-testid': testID,
    children: isPlainText(children) ? children : <TextAncestorContext value>{children}</TextAncestorContext>,
  }
  if (isInsideText) return <span {...elementProps} {...toElementProps([styles.nested$raw, style])} />
  const limit = [
    numberOfLines === 1 && styles.oneLine,
    numberOfLines > 1 && [styles.lines, getLineClamp(numberOfLines)],
    ellipsizeMode === 'clip' && styles.clipped,
  ]
  return <div dir="auto" {...elementProps} {...toElementProps([styles.text$raw, limit, style])} />
}

/** Uses Text for its `onLayout`, and reads the line boxes from the DOM. */
const MeasuredText = ({ ref, onLayout, onTextLayout, children, ...props }: FastTextProps) => {
  const text = useRef<Text>(null)
  useImperativeHandle(ref, () => text.current as Text, [])
  const reportLines = () => {
    if (!text.current || !onTextLayout) return
    const lines = readTextLines(text.current as unknown as HTMLElement, props.numberOfLines || undefined)
    onTextLayout({ nativeEvent: { lines } } as never)
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: new text can wrap differently without changing the size.
  useLayoutEffect(reportLines, [children])

  return (
    <Text
      {...props}
      ref={text}
      onLayout={(event: LayoutChangeEvent) => {
        onLayout?.(event)
        reportLines()
      }}
    >
      <TextAncestorContext value>{children}</TextAncestorContext>
    </Text>
  )
}

const plain = { boxSizing: 'border-box', margin: 0, padding: 0, position: 'relative', wordWrap: 'break-word' }

// React Native's types lack the browser-only styles.
const styles = StyleSheet.create({
  text$raw: {
    ...plain,
    color: 'black',
    fontSize: 14,
    fontFamily: 'regular',
    textAlign: 'start',
    whiteSpace: 'pre-wrap',
  },
  nested$raw: plain,
  oneLine: { maxWidth: '100%', overflow: 'hidden', textOverflow: 'ellipsis', whiteSpace: 'nowrap', wordWrap: 'normal' },
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
  clipped: { textOverflow: 'clip' },
} as Record<string, object>)
