import { useState } from 'react'
import { type LogEntry, logger } from '@/logging/logger'
import { safeStringify } from '@/utils/safeStringify'
import { DTBlock } from '../frame/DTBlock'
import { DTField } from '../frame/DTField'
import { DTLabelSmall } from '../frame/DTLabel'

const toText = (message: unknown): string => (typeof message === 'string' ? message : safeStringify(message))

const DevtoolsLogger = () => {
  const [focused, setFocused] = useState<LogEntry>()
  const entries = logger.getLogs().toReversed()
  return (
    <>
      <DTLabelSmall>
        {entries.length
          ? 'Last list of logs. Some are stored on device, some only in memory (they will disappear after app restart).'
          : 'No logs to show'}
      </DTLabelSmall>
      {entries.map((entry, index) => (
        <DTBlock
          // biome-ignore lint/suspicious/noArrayIndexKey: two entries can be alike in everything.
          key={entries.length - index}
          index={index}
          initialFocus={index === 0}
          isMarked={entry === focused}
          onFocus={() => setFocused(entry)}
        >
          {() => (
            <>
              <DTField caption="Date" value={new Date(entry.date).toISOString()} />
              {entry.category ? <DTField caption="Group" value={entry.category} /> : null}
              <DTField caption="Message" value={toText(entry.message)} />
            </>
          )}
        </DTBlock>
      ))}
    </>
  )
}

export { DevtoolsLogger as DevtoolsLoggerMobile, DevtoolsLogger as DevtoolsLoggerTV }
