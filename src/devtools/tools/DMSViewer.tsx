/*
 * Shows the dms object from the integration layer's stores as an expandable tree.
 */
import { stores } from '@integration'
import { JsonTree } from '../frame/JsonTree'

/** The operator's configuration. */
const DMSViewer = () => <JsonTree data={stores.dmsStore.dms} />

export { DMSViewer as DMSViewerMobile, DMSViewer as DMSViewerTV }
