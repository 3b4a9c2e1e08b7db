/**
 * One pet, with its values for the troop and its skills. On the board it can be locked; in the manual a new one pays
 * gems.
 */
import type { Label, Node, Skeleton, Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { Data } from '#game/data/Data';
import { getPetInfoById } from '#game/data/lookups/pets';
import { updateData } from '#game/data/merge';
import { petDetail } from '#game/data/petShapes';
import type { PetAtlasEntry, PetDetail } from '#game/data/records';
import { rewards } from '#game/data/shapes';
import { i18nUtil } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { refuseTap } from '#game/module/effects/motions';
import { LayerType } from '#game/module/LayerType';
import type { MaskProgress } from '#game/module/MaskProgress';
import { showRewardCommon } from '#game/module/services/rewardPopups';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { expecting } from '#game/network/expecting';
import { RequestLock } from '#game/network/RequestLock';
import { ServerMsg } from '#game/network/ServerMsg';
import { showCollected } from './collectionBar';
import { type GradeSign, rankOf, showPet } from './PetSigns';
import type { SkillSlot } from './skills/SkillSlot';

type ShownPet = { petId: number; idx: number } | { petId: number; isPreview: true; atlasData: PetAtlasEntry };

declare module '#game/module/ViewType' {
  interface ViewData {
    PetInfoView: ShownPet;
  }
}

/** The level with which the manual shows skills, the highest of all. */
const PREVIEW_LEVEL = 200;
const RECLICK_SECONDS = 0.5;

export class PetInfoView extends ClosableView<ShownPet> {
  nameLab!: Label;
  quaBg!: Sprite;
  petSpine!: Skeleton;
  grade!: GradeSign;
  lockNode!: Node;
  lockMark!: Sprite;
  /** Hidden until the pet's values are known. */
  details!: Node;
  lvLab!: Label;
  /** The pet's attack and life; `shares` shows the part of each that comes from the shrine. */
  values: Label[] = [];
  shares: Label[] = [];
  skillArr: SkillSlot[] = [];
  atlasLv!: Label;
  atlasPro!: MaskProgress;
  atlasProLab!: Label;
  firstNode!: Node;
  firstLab!: Label;

  private petData?: PetDetail;
  private readonly request = new RequestLock();

  onOpen() {
    const { data } = this;
    const row = getPetInfoById(data.petId);
    if (row) i18nUtil.t(this.nameLab, row.name);
    this.quaBg.path = `images/pet/room-${rankOf(data.petId)}`;
    this.grade.show(rankOf(data.petId));
    showPet(this.petSpine, data.petId);
    this.showButtons();
    if ('isPreview' in data) {
      this.show({ ...data.atlasData, sLevel: 1, attack: [row?.damage ?? 0, 0], life: [row?.life ?? 0, 0] });
    } else {
      const onDetail = expecting(petDetail, (detail) => this.isOpen && this.show(detail));
      this.request.postReq(ServerMsg.pets_sys_pet_detail, `id=${data.idx + 1}`, onDetail);
    }
  }

  registerEvent() {
    this.follow(['petsSysInfo'], this.showButtons);
  }

  onClickLock() {
    playClickSound();
    if (!('idx' in this.data) || !this.petData || !this.guard('tap', RECLICK_SECONDS)) return;
    const { idx } = this.data;
    const path = Data.PetData.lock[idx] > 0 ? ServerMsg.pets_sys_pet_unlock : ServerMsg.pets_sys_pet_lock;
    this.request.postReq(path, `id=${idx + 1}`, updateData);
  }

  onClickSkill(_event: unknown, number: string) {
    playClickSound();
    const index = Number(number) - 1;
    const id = this.skills[index];
    if (!id) return refuseTap(this.skillArr[index].node);
    UIView._ins.showView(ViewType.PetSkillInfoView, LayerType.uiLayer, { id, lv: this.skillLevel });
  }

  onClickFirst() {
    playClickSound();
    const onGreeted = expecting({ rewards }, (answer) => {
      showRewardCommon(answer.rewards, true);
      updateData(answer);
      EventCenter.dispatchEvent(EventConst.PET_FIRST_GET);
    });
    this.request.postReq(ServerMsg.pets_sys_pic_click, `pid=${this.data.petId}`, onGreeted);
  }

  onClickAtlasAdd() {
    playClickSound();
    const level = this.petData?.level ?? 0;
    UIView._ins.showView(ViewType.PetAtlasAddView, LayerType.uiLayer, { petId: this.data.petId, level });
  }

  private get skills() {
    const row = getPetInfoById(this.data.petId);
    return row ? [row.energyAbility, ...row.touchAbility] : [];
  }

  private get skillLevel() {
    return 'isPreview' in this.data ? PREVIEW_LEVEL : (this.petData?.sLevel ?? 0);
  }

  private show(detail: PetDetail) {
    this.petData = detail;
    this.details.active = true;
    i18nUtil.t(this.lvLab, 'CH_XT_19', { 1: detail.sLevel });
    [detail.attack, detail.life].forEach(([value, share], index) => {
      this.values[index].string = `+${formatNum(value)}`;
      this.shares[index].string = 'isPreview' in this.data ? '' : `(${formatNum(share)})`;
    });
    for (const [index, slot] of this.skillArr.entries()) slot.show(this.skills[index] ?? 0, this.skillLevel);
    i18nUtil.t(this.atlasLv, 'CH_XT_37', { 1: detail.level });
    showCollected(this.atlasPro, this.atlasProLab, detail);
  }

  private showButtons() {
    const { data } = this;
    this.lockNode.active = 'idx' in data;
    if ('idx' in data) this.lockMark.path = `images/pet/pet_${Data.PetData.lock[data.idx] > 0 ? 37 : 38}`;
    this.firstNode.active = 'isPreview' in data && !(data.petId in Data.PetData.click);
    this.firstLab.string = String(Data.constConfig.collectDiamond);
  }
}
