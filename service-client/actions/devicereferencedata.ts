/*
 * Declares add, update, delete and list for devicereferencedata; the payload key is objectToAdd in
 * one call and objectToUpdate in the other.
 */
import { action } from '../core/action'
import { n, o, v } from '../core/properties'

export class DeviceReferenceDataAddAction extends action(
  'devicereferencedata',
  'add',
  { objectToAdd: o('RevudaDeviceReferenceData') },
  o('RevudaDeviceReferenceData'),
) {}
export class DeviceReferenceDataUpdateAction extends action(
  'devicereferencedata',
  'update',
  { id: n, objectToUpdate: o('RevudaDeviceReferenceData') },
  o('RevudaDeviceReferenceData'),
) {}
/**
 * The result is v here, whereas delete in discountdetails.ts has b, so the two results are not
 * interchangeable.
 */
export class DeviceReferenceDataDeleteAction extends action('devicereferencedata', 'delete', { id: n }, v) {}
export class DeviceReferenceDataListAction extends action(
  'devicereferencedata',
  'list',
  { filter: o('RevudaDeviceReferenceDataFilter'), pager: o('RevudaFilterPager') },
  o('RevudaDeviceReferenceDataListResponse'),
) {}
