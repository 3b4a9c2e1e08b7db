/** One portrait to choose. That of a hero whom the player does not own is locked. */
import { type Node, partsOf, type Ref, type Sprite } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { getHeadBg, getHeadImg } from '#game/common/utils/assetPaths';
import {
  At,
  color,
  Flat,
  Frame,
  FrameLayer,
  frameTopPath,
  Icon,
  type Placed,
  Slab,
  Tappable,
} from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getHeroDataById } from '#game/data/lookups/heroes';
import { sameId } from '#game/data/lookups/rows';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { LayerType } from '#game/module/LayerType';
import { UIView } from '#game/module/UIView';
import { ViewType } from '#game/module/ViewType';
import { Http } from '#game/network/Http';
import { ServerMsg } from '#game/network/ServerMsg';

const SIZE = 126;
const LOCKED_TINT = '#8d859b';

export interface HeadRow {
  uuid: number;
  quality: number;
  /** The text key of the hero's name. */
  name: string;
}

/** A hero's portrait in the frame of its quality. */
export class FramedHead extends BaseItem<HeadRow> {
  headSpr!: Sprite;
  frame!: Sprite;
  frameTop!: Sprite;

  onData() {
    this.headSpr.path = getHeadImg(this.data.uuid);
    this.frame.path = getHeadBg(this.data.quality);
    this.frameTop.path = frameTopPath(this.data.quality);
  }

  /** Darkens the portrait with a colour. Real grey would need a drawing pass for each cell. */
  tint(tone: string) {
    for (const { node } of [this.headSpr, this.frame, this.frameTop]) node.color = tone;
  }
}

export class SettingHeadItem extends BaseItem<HeadRow> {
  face!: FramedHead;
  selectNode!: Node;
  lockNode!: Node;

  onData() {
    this.face.data = this.data;
    this.lockNode.active = !getHeroDataById(this.data.uuid);
    this.face.tint(this.lockNode.active ? LOCKED_TINT : color.white);
    this.selectNode.active = sameId(this.data.uuid, Data.PlayerData.headImg);
    this.node.name = `head${this.data.uuid}`;
  }

  onClickHead() {
    playClickSound();
    const row = this.data;
    if (this.lockNode.active) return void UIView._ins.showView(ViewType.SettingHeroView, LayerType.uiLayer, row);
    const onChosen = () => {
      Data.PlayerData.headImg = row.uuid;
      EventCenter.dispatchEvent(EventConst.CHANGE_HEAD, row);
    };
    Http._ins.postReq(ServerMsg.setting_modify_headImg, `headImg=${row.uuid}`, onChosen, undefined, { once: 'choice' });
  }
}

export function Face({ face, size, ...at }: Placed & { face: Ref<FramedHead>; size: number }) {
  const own = partsOf(FramedHead);
  return (
    <At {...at}>
      <Frame size={size} sprite={own.frame}>
        <Icon sprite={own.headSpr} x={62} y={62} size={110} />
        <FrameLayer sprite={own.frameTop} />
      </Frame>
      <FramedHead ref={face} parts={own} />
    </At>
  );
}

export function HeadCell() {
  const item = partsOf(SettingHeadItem);
  return (
    <Tappable w={SIZE} h={SIZE} click={[SettingHeadItem, 'onClickHead']}>
      <Face face={item.face} size={SIZE} />
      <Flat
        name="selectNode"
        ref={item.selectNode}
        x={1}
        y={1}
        w={SIZE - 2}
        h={SIZE - 2}
        radius={22}
        line={8}
        ink={color.yellow}
      >
        <Slab x={81} y={81} w={46} h={46} radius={20} paint={color.green} cut={4} width={4.5} />
        <Icon icon="check" x={104} y={103} size={38} />
      </Flat>
      <Icon name="lockNode" ref={item.lockNode} icon="lock" x={102} y={98} size={50} />
      <SettingHeadItem parts={item} />
    </Tappable>
  );
}
