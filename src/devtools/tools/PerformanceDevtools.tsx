import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useRunOnMount } from '@/hooks/useRunOnMount'
import { dip } from '@/platform/device'
import { COLORS } from '@/ui/colors'
import { FastText } from '@/ui/FastText'
import { font400 } from '@/ui/fonts'
import { DTButton } from '../frame/DTButton'
import { compareTimes } from './compareTimes'

interface Experiment {
  name: string
  /** Items in a batch. */
  number: number
  renderFirst: (index: number) => ReactNode
  renderSecond: (index: number) => ReactNode
}

const SAMPLE = 'Text Component'
const sampleStyle = font400(20, COLORS.grayscale6)

const experiments: [Experiment, ...Experiment[]] = [
  {
    name: 'Text vs FastText',
    number: 200,
    renderFirst: index => (
      <Text key={String(index)} style={sampleStyle}>
        {SAMPLE}
      </Text>
    ),
    renderSecond: index => (
      <FastText key={String(index)} style={sampleStyle}>
        {SAMPLE}
      </FastText>
    ),
  },
]

type Phase = 'idle' | 'measureFirst' | 'cleanFirst' | 'measureSecond' | 'cleanSecond'

interface MeasureComponentProps {
  onRenderComplete: (time: number) => void
  children: ReactNode
}

/** Calls back once, after its children have mounted. */
export const MeasureComponent = ({ onRenderComplete, children }: MeasureComponentProps) => {
  useRunOnMount(() => onRenderComplete(Date.now()))
  return children
}

const renderBatch = ({ number }: Experiment, render: (index: number) => ReactNode) =>
  Array.from({ length: number }, (_, index) => render(index))

const PerformanceDevtools = () => {
  const [experiment, setExperiment] = useState(experiments[0])
  const [phase, setPhase] = useState<Phase>('idle')
  const [startTime, setStartTime] = useState(0)
  const [firstTime, setFirstTime] = useState(0)
  const [secondTime, setSecondTime] = useState(0)
  const [result, setResult] = useState('')

  const start = (chosen: Experiment) => {
    if (phase !== 'idle') return
    setExperiment(chosen)
    requestAnimationFrame(() => {
      setStartTime(Date.now())
      setPhase('measureFirst')
    })
  }

  // Each batch has left the screen before the next step begins.
  useEffect(() => {
    if (phase === 'cleanFirst') {
      setStartTime(Date.now())
      setPhase('measureSecond')
    }
    if (phase === 'cleanSecond') {
      setResult(compareTimes(firstTime, secondTime))
      setPhase('idle')
    }
  }, [phase, firstTime, secondTime])

  return (
    <>
      <FastText style={styles.heading}>{`${experiment.name} ${result}`}</FastText>
      <View style={styles.buttons}>
        {experiments.map((choice, index) => (
          <DTButton
            key={choice.name}
            title={choice.name}
            focusId={`performanceExperiemntBtn${index}`}
            requestFocus={index === 0}
            style={styles.button}
            onPress={() => start(choice)}
          />
        ))}
      </View>
      {phase === 'measureFirst' ? (
        <MeasureComponent
          onRenderComplete={time => {
            setFirstTime(time - startTime)
            setPhase('cleanFirst')
          }}
        >
          {renderBatch(experiment, experiment.renderFirst)}
        </MeasureComponent>
      ) : null}
      {phase === 'measureSecond' ? (
        <MeasureComponent
          onRenderComplete={time => {
            setSecondTime(time - startTime)
            setPhase('cleanSecond')
          }}
        >
          {renderBatch(experiment, experiment.renderSecond)}
        </MeasureComponent>
      ) : null}
    </>
  )
}

export { PerformanceDevtools as PerformanceDevtoolsMobile, PerformanceDevtools as PerformanceDevtoolsTV }

const styles = StyleSheet.create({
  heading: { ...font400(30, COLORS.grayscale6), marginBottom: dip(40) },
  buttons: { flexDirection: 'row', flexWrap: 'wrap' },
  button: { width: dip(560), marginBottom: dip(50), marginRight: dip(40) },
})
