/** The hub of the challenge modes. */
import { Data } from '#game/data/Data';
import { HubView } from './HubView';

export class ActivityView extends HubView {
  protected get modes() {
    return Data.activityConfig1;
  }
}
