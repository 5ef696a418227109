import { noop } from '@/utils/noop'
import { DTButton } from '../frame/DTButton'

/** A place to try something. */
const EmptyDevtools = () => <DTButton title="Action" focusId="buttonAction" requestFocus onPress={noop} />

export { EmptyDevtools as EmptyDevtoolsMobile, EmptyDevtools as EmptyDevtoolsTV }
