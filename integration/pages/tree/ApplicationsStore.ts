import { WidgetStore } from '../../catalogue/categories/WidgetStore'

/** The launcher's applications folder. Its children are the rails of installed applications. */
export class ApplicationsStore extends WidgetStore {}
