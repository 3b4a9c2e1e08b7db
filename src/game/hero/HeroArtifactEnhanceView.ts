/** Enhances an artifact with dust and spare artifacts. */
import type { Label, Node } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { ARTIFACT_HEAD } from '#game/common/cells/goodsLook';
import { confirmPricesAreCurrent } from '#game/common/spending';
import type { GoodsEntry } from '#game/common/utils/rewardLists';
import { type Candy, type Choice, showPrice } from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getArtifactDataByUid } from '#game/data/lookups/artifacts';
import { getGoodsNum } from '#game/data/lookups/goods';
import { updateData } from '#game/data/merge';
import { optional, rewards } from '#game/data/shapes';
import { i18n } from '#game/i18n/i18n';
import { formatNum } from '#game/i18n/numberFormat';
import type { BaseList } from '#game/module/BaseList';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { Toast } from '#game/module/Toast';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { Feeding, type Material } from './artifacts/Feeding';
import type { Growth } from './artifacts/Growth';

/** The saved states of the lock that keeps "Auto Fill-in" from using up artifacts. It is on by default. */
const Lock = { On: 1, Off: 2 };
/** How far the "Enhance" button stands from the middle while "Auto Fill-in" is beside it. */
const ENHANCE_X = 200;

const say = (key: string) => Toast.show(i18n.t(key));

declare module '#game/module/ViewType' {
  interface ViewData {
    /** The artifact's uuid. */
    HeroArtifactEnhanceView: number;
  }
}

export class HeroArtifactEnhanceView extends ClosableView<number> {
  growth!: Growth;
  list!: BaseList<Material>;
  nothing!: Node;
  lock!: Choice;
  cost!: Node;
  costLab!: Label;
  fillBtn!: Node;
  enhanceSpot!: Node;
  candy!: Candy;

  #feeding!: Feeding;
  readonly #request = new RequestLock();

  onOpen() {
    this.lock.chosen = (Data.PlayerData.clientData[Const.ARTIFACT_FILTER] || Lock.On) === Lock.On;
    this.initView();
  }

  registerEvent() {
    this.listen(EventConst.UPDATE_ARTIFACT_UPGRADE_LIST, this.reserveUpdateCnt);
    this.listen(EventConst.STATE_RESYNCED, this.initView);
    // An enhancement may have been asked for before this page was closed and opened anew.
    this.listen(EventConst.HERO_ARTIFACT_UPDATA, this.initView);
  }

  onClickToggle() {
    playClickSound();
    this.lock.chosen = !this.lock.chosen;
    saveClientData(Const.ARTIFACT_FILTER, this.lock.chosen ? Lock.On : Lock.Off);
  }

  onClickBtnFilling() {
    playClickSound();
    if (this.#feeding.outcome.isTop) return say('HERO_BUFF_501');
    if (this.#feeding.fillOneLevel({ sparesArtifacts: this.lock.chosen })) this.preview();
    else say('HERO_BUFF_504');
  }

  onClickBtnStrengthen() {
    playClickSound();
    if (this.#feeding.isAtTop) return say('HERO_BUFF_502');
    if (this.#feeding.isEmpty) return say('HERO_BUFF_506');
    if (!this.#feeding.isPrecious) return this.upgradeArtifact();
    UIView._ins.showView(ViewType.CommonTipView, LayerType.uiLayer, {
      winType: 2,
      title: () => i18n.t('MINING_TIPS38'),
      des: () => i18n.t('HERO_BUFF_499'),
      btn: () => i18n.t('COMMON_CONFIRM'),
      endFunc: () => this.upgradeArtifact(),
    });
  }

  /** Shows the artifact and the first of its materials, with none picked. */
  private initView() {
    const artifact = getArtifactDataByUid(this.data);
    if (!artifact) return this.close();
    this.#feeding = new Feeding(artifact);
    this.preview();
    this.list.scrollToIndex(0);
  }

  private reserveUpdateCnt({ cnt, ...material }: GoodsEntry & { cnt: number }) {
    const feeding = this.#feeding;
    const isNewArtifact = material.icon === ARTIFACT_HEAD && !feeding.has(material.num);
    if (cnt > 0 && feeding.outcome.isTop) return say('HERO_BUFF_501');
    if (cnt > 0 && isNewArtifact && this.lock.chosen) return say('HERO_BUFF_507');
    feeding.change(material, cnt);
    this.preview();
  }

  private preview() {
    const { materials, isAtTop, outcome } = this.#feeding;
    this.growth.show(this.#feeding);
    this.list.refreshItems(materials);
    this.nothing.active = materials.length === 0;
    this.fillBtn.active = !isAtTop;
    this.enhanceSpot.x = isAtTop ? 0 : ENHANCE_X;
    this.cost.active = outcome.gold > 0;
    this.candy.paint = outcome.gold > 0 ? 'yellow' : 'grey';
    showPrice(this.costLab, formatNum(outcome.gold), { enough: outcome.gold <= getGoodsNum('gold') });
  }

  private upgradeArtifact() {
    const { dust, artifacts, target, isEmpty } = this.#feeding;
    if (isEmpty || !confirmPricesAreCurrent()) return;
    const uuids = artifacts.map(({ uuid }) => uuid);
    const body = `dust=${JSON.stringify(dust)}&artifacts=${JSON.stringify(uuids)}&artifactId=${target.uuid}` as const;
    const onFed = expecting({ rewards: optional(rewards) }, (answer) => {
      updateData(answer);
      say('HERO_XINXI_45');
      EventCenter.dispatchEvent(EventConst.HERO_ARTIFACT_UPDATA, Data.HeroData.heroes);
      if (answer.rewards && Object.keys(answer.rewards).length > 0) {
        UIView._ins.showView(ViewType.HeroArtifactEnhanceReturnView, LayerType.uiLayer, answer.rewards);
      }
      if (this.isOpen && this.#feeding.target.level > target.level) this.growth.celebrate();
    });
    this.#request.postReq(ServerMsg.artifact_upgrade, body, onFed);
  }
}
