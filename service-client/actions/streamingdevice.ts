import { o } from '../core/properties'
import { action } from '../core/RevudaRequest'

export class StreamingDeviceListAction extends action(
  'streamingdevice',
  'list',
  { filter: o('RevudaStreamingDeviceFilter') },
  o('RevudaStreamingDeviceListResponse'),
) {}
