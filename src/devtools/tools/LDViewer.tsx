import { featureEnabler } from '@integration'
import { JsonTree } from '../frame/JsonTree'

/** The remote flags. */
const LDViewer = () => <JsonTree data={featureEnabler.variations} />

export { LDViewer as LDViewerMobile, LDViewer as LDViewerTV }
