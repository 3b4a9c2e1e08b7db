/** The quests of one period with their score boxes. They are fetched anew after a claim, and when the period ends. */

import { Component, type Node, tween } from '#engine';
import type { Countdown } from '#game/common/widgets';
import { questPeriod } from '#game/data/recordShapes';
import type { QuestPeriod } from '#game/data/records';
import type { BaseList } from '#game/module/BaseList';
import { expecting } from '#game/network/expecting';
import { Http } from '#game/network/Http';
import { type ListedQuest, listedQuests } from './listedQuests';
import type { Period } from './periods';
import type { ScoreBoxes } from './ScoreBoxes';

const FIRST_FILL_SECONDS = 0.3;

export class QuestPage extends Component {
  /** Hidden until the period's record has come, so that nothing of another period can be tapped. */
  content!: Node;
  boxes!: ScoreBoxes;
  countdown!: Countdown;
  list!: BaseList<ListedQuest>;

  private period?: Period;
  private firstLoad = true;

  /** Shows the quests of a period; without one, the page is hidden. */
  open(period: Period | undefined) {
    this.period = period;
    this.node.active = period !== undefined;
    this.content.active = false;
    this.boxes.fullBtn.active = false;
    this.countdown.stop();
    this.fetch();
  }

  fetch() {
    const { period } = this;
    if (!period) return;
    Http._ins.getReq(
      period.show,
      '',
      expecting(questPeriod, (record) => {
        if (this.isValid && this.period === period) this.draw(record, period);
      }),
    );
  }

  private draw({ task, scoreReward, remainTime }: QuestPeriod, period: Period) {
    const wasShown = this.content.active;
    this.content.active = true;
    this.boxes.show(scoreReward, period);
    this.countdown.format = period.timeLeft;
    this.countdown.run(remainTime, remainTime > 0 ? () => this.fetch() : undefined);

    // The first quests may still be appearing one by one. They must not replace those of another tab.
    this.unscheduleAll();
    const quests = listedQuests(task, period);
    this.list.scrollView.vertical = !this.firstLoad;
    if (this.firstLoad) this.showOneByOne(quests);
    else if (wasShown) this.list.replaceAll(quests);
    else this.list.setDataProvider(quests);
    this.firstLoad = false;
  }

  private showOneByOne(quests: ListedQuest[]) {
    const { list } = this;
    tween(this.boxes.panel).to(0.2, { scale: 1.1 }).to(0.1, { scale: 1 }).start();
    const letScroll = () => {
      list.scrollView.vertical = true;
    };
    this.scheduleOnce(() => list.setDataProviderDelay(quests, false, undefined, letScroll), FIRST_FILL_SECONDS);
  }
}
