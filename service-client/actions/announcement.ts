/*
 * Declares the requests of the `announcement` service. Each class hands `action` the service, the
 * action, the parameters and the kind of answer, and its name must repeat the first two for the
 * test of this folder to pass.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class AnnouncementAddAction extends action(
  'announcement',
  'add',
  { announcement: o('RevudaAnnouncement') },
  o('RevudaAnnouncement'),
) {}
export class AnnouncementDeleteAction extends action('announcement', 'delete', { id: n }, b) {}
export class AnnouncementEnableSystemAnnouncementsAction extends action(
  'announcement',
  'enableSystemAnnouncements',
  {},
  b,
) {}
export class AnnouncementListAction extends action(
  'announcement',
  'list',
  { filter: o('RevudaAnnouncementFilter'), pager: o('RevudaFilterPager') },
  o('RevudaAnnouncementListResponse'),
) {}
/**
 * Takes `announcementId`, where the delete and status requests take `id`.
 */
export class AnnouncementUpdateAction extends action(
  'announcement',
  'update',
  { announcementId: n, announcement: o('RevudaAnnouncement') },
  o('RevudaAnnouncement'),
) {}
export class AnnouncementUpdateStatusAction extends action('announcement', 'updateStatus', { id: n, status: b }, b) {}
