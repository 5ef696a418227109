import { stores } from '../../../integration/container'
import '../../../integration/dms/DmsStore'
import { JsonTree } from '../frame/JsonTree'

/** The operator's configuration. */
const DMSViewer = () => <JsonTree data={stores.dmsStore.dms} />

export { DMSViewer as DMSViewerMobile, DMSViewer as DMSViewerTV }
