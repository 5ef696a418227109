/** Also the rail type of a launcher's rail, which selects its card kind. */
export enum LauncherCategoryApp {
  ALL = 'CATEGORY_ALL',
  APP = 'CATEGORY_APP',
  GAMES = 'CATEGORY_GAMES',
  LINKS = 'CATEGORY_LINKS',
}
