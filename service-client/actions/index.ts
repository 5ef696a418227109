export * from './asset'
