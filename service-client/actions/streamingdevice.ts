import { action } from '../core/action'
import { o } from '../core/properties'

export class StreamingDeviceListAction extends action(
  'streamingdevice',
  'list',
  { filter: o('RevudaStreamingDeviceFilter') },
  o('RevudaStreamingDeviceListResponse'),
) {}
