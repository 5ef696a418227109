import { ToastStore } from '../../foundation/toasts/ToastStore'
import { ConcurrencyStore } from '../../pages/concurrency/ConcurrencyStore'
import { GridPageStoreV2 } from '../../pages/grid/GridPageStoreV2'
import { RecordRepository } from '../../viewing/recordings/RecordRepository'
import { LocalizationStore } from '../localization/LocalizationStore'
import { facadeOf, toPromise } from './facadeOf'

export class RecordRepositoryFacade extends facadeOf(RecordRepository, {
  fields: ['space', 'records', 'seriesRecords', 'deleteRecordsOptions'],
  queries: ['getSingleRecord', 'getSeriesRecord'],
  asyncOperations: ['getAllRecordList', 'getAvailableSpace', 'definingDeleteOptions', 'deleteRecords'],
}) {
  readonly addRecord: RecordRepository['addRecord'] = ({ assetId, seriesId }) =>
    toPromise(() => this.originalStore.addRecord({ assetId, seriesId }))

  readonly removeRecord: RecordRepository['removeRecord'] = ({ assetId, seriesId }, type) =>
    toPromise(() => this.originalStore.removeRecord({ assetId, seriesId }, type))
}

export class LocalizationStoreFacade extends facadeOf(LocalizationStore, {
  fields: ['languagesList', 'displayLanguage', 'audioLanguage', 'subTitleLanguage', 'latinLanguage', 'translation'],
  queries: ['languageNativeNameByCode', 'languageListForKey', 'activeLanguageByKey'],
  asyncOperations: ['setDisplayLanguage', 'setAudioLanguage', 'setSubTitleLanguage'],
}) {}

export class GridPageStoreFacade extends facadeOf(GridPageStoreV2, {
  fields: ['isReady', 'railStore', 'providerLogo'],
  operations: ['look'],
  asyncOperations: ['init', 'onInvisible', 'resetStore'],
}) {}

export class ConcurrencyStoreFacade extends facadeOf(ConcurrencyStore, {
  fields: ['household', 'concurrencyBuymore', 'streamingDevices', 'concurrencyPlayerErrorTtl'],
  asyncOperations: ['getConcurrencyDetails', 'getConcurrencyLimitations'],
}) {}

export class ToastStoreFacade extends facadeOf(ToastStore, {
  fields: ['list'],
  operations: ['addToast', 'clearToast', 'clearAll'],
}) {}
