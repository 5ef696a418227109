/*
 * Declares add, delete, get, list and update for exporttask, with RevudaExportTask as both the
 * payload and the result of add and update.
 */
import { action } from '../core/action'
import { b, n, o } from '../core/properties'

export class ExportTaskAddAction extends action(
  'exporttask',
  'add',
  { task: o('RevudaExportTask') },
  o('RevudaExportTask'),
) {}
export class ExportTaskDeleteAction extends action('exporttask', 'delete', { id: n }, b) {}
export class ExportTaskGetAction extends action('exporttask', 'get', { id: n }, o('RevudaExportTask')) {}
export class ExportTaskListAction extends action(
  'exporttask',
  'list',
  { filter: o('RevudaExportTaskFilter') },
  o('RevudaExportTaskListResponse'),
) {}
/**
 * The payload key is task, as in add, with the id beside it.
 */
export class ExportTaskUpdateAction extends action(
  'exporttask',
  'update',
  { id: n, task: o('RevudaExportTask') },
  o('RevudaExportTask'),
) {}
