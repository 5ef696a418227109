import { noop } from '../../services/noop'
import { DTButton } from '../frame/DTButton'

/** A place to try something. */
export const EmptyDevtools = () => <DTButton title="Action" focusId="buttonAction" requestFocus onPress={noop} />
