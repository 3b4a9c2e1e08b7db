/** A player on the ladder: guild, server, income, and the three teams that defend his place. */
import type { Label, Node } from '#engine';
import type { PlayerHeadItem } from '#game/common/cells';
import { isKnownId, isOwnId, reportPlayer, shortName } from '#game/common/players';
import type { LadderProfile } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { i18nUtil, write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { showIncome } from './stages';
import type { TeamSlots } from './TeamCards';

declare module '#game/module/ViewType' {
  interface ViewData {
    PvpPlayerInfoView: LadderProfile;
  }
}

const UNKNOWN = '???';

export class PvpPlayerInfoView extends ClosableView<LadderProfile> {
  head!: PlayerHeadItem;
  NameLab!: Label;
  CorpLab!: Label;
  ZoneLab!: Label;
  SpeedLab!: Label;
  PowerLabs: Label[] = [];
  HeroList: TeamSlots[] = [];
  BtnGratitude!: Node;

  onOpen() {
    const { uid, headImg, name, corpName, zone, teamLevel, speed, troops } = this.data;
    const isKnown = isKnownId(uid);
    this.BtnGratitude.active = isKnown && !isOwnId(uid);
    this.head.data = { head: headImg, level: teamLevel };
    this.NameLab.string = shortName(name);
    const guild = () => (isKnown ? corpName || i18n.t('LEGION_104') : UNKNOWN);
    write(this.CorpLab, () => `${i18n.t('LEGION_82')}：${guild()}`);
    i18nUtil.t(this.ZoneLab, 'HERO_BUFF_286', { 1: isKnown ? zone : UNKNOWN });
    showIncome(this.SpeedLab, speed);
    this.HeroList.forEach((slots, team) => {
      slots.show(troops[team], teamLevel);
      this.PowerLabs[team].string = formatNum(troops[team]?.p ?? 0);
    });
  }

  onClickBtnGratitude() {
    playClickSound();
    reportPlayer(this.data.uid);
  }
}
