import { observer } from 'mobx-react-lite'
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { dip } from '@/platform/device'
import { useFeatureFlagStatic } from '@/stores/featureFlagsStatic'
import { DTBlock } from '../frame/DTBlock'
import { DTButton } from '../frame/DTButton'
import { DTField } from '../frame/DTField'
import { DTLabelSmall } from '../frame/DTLabel'
import { type NetworkRequest, networkLog } from '../network/networkLog'

const toOutcome = ({ error, status, durationMs }: NetworkRequest): string =>
  durationMs === undefined ? 'waiting' : `${error ?? status}, ${durationMs} ms`

/** Shows the bodies, too, once it has been pressed. */
const RequestBlock = ({ request }: { request: NetworkRequest }) => {
  const [isOpen, setIsOpen] = useState(false)
  const { id, method, url, startedAt, requestBody, responseBody } = request
  return (
    <DTBlock index={id} onPress={() => setIsOpen(!isOpen)}>
      {() => (
        <>
          <DTField caption={`${new Date(startedAt).toISOString()}, ${toOutcome(request)}`} value={`${method} ${url}`} />
          {isOpen && requestBody ? <DTField caption="Sent" value={requestBody} /> : null}
          {isOpen && responseBody ? <DTField caption="Received" value={responseBody} /> : null}
        </>
      )}
    </DTBlock>
  )
}

const NetworkDebugDevtools = observer(() => {
  const [isOn, setIsOn] = useFeatureFlagStatic('networkDebug')
  useEffect(() => {
    if (isOn) networkLog.start()
  }, [isOn])

  return (
    <>
      <DTButton
        title="Clear requests"
        focusId="buttonClearRequests"
        requestFocus
        style={styles.button}
        onPress={() => networkLog.clear()}
      />
      <DTLabelSmall>Turning off logging needs app restart</DTLabelSmall>
      <DTButton
        title={`Logging enabled: ${isOn}`}
        focusId="buttonLogging"
        style={styles.button}
        onPress={() => setIsOn(!isOn)}
      />
      {networkLog.requests.map(request => (
        <RequestBlock key={request.id} request={request} />
      ))}
    </>
  )
})

export { NetworkDebugDevtools as NetworkDebugDevtoolsMobile, NetworkDebugDevtools as NetworkDebugDevtoolsTV }

const styles = StyleSheet.create({
  button: { marginBottom: dip(20) },
})
