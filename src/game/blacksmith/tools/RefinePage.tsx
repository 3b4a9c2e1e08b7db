/** A tool's refined attributes beside those of its last refining, and the coin that refining is paid in. */
import { Component, type Label, Node, partsOf, type Ref, refs, type Sprite } from '#engine';
import { getRwdPath } from '#game/common/utils/goodsPictures';
import {
  At,
  BalancedText,
  Board,
  CandyButton,
  Checkbox,
  type Choice,
  type Click,
  HStack,
  List,
  PaidButton,
  showPrice,
  Text,
  Title,
} from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { getGoodsNum } from '#game/data/lookups/goods';
import type { ForgeTool, RefinedAttr } from '#game/data/records';
import { BaseList } from '#game/module/BaseList';
import { playClickSound } from '#game/module/clickSound';
import { saveClientData } from '#game/network/clientData';
import { UpgradeLight } from '../parts/UpgradeLight';
import { RefinedRow } from './attributeRows';

const BOARD = { y: 44, w: 335, h: 372 };
const BUTTON = { y: -58, size: [330, 116] } as const;
/** The coins, by the numbers under which the server keeps the player's choice. */
const PaidIn = { Diamonds: 1, Cast: 2 };

export class RefinePage extends Component {
  /** The attributes in force, then those of the last refining. */
  lists!: BaseList<RefinedAttr>[];
  notes!: Node[];
  lights!: Node[];
  adopt!: Node;
  useGems!: Choice;
  coin!: Sprite;
  price!: Label;

  /** How many choices are still being saved. Until then the store has an older one. */
  private unsaved = 0;

  get payType() {
    return this.useGems.chosen ? 'diamond' : 'cast';
  }

  show({ currRecoinAttr, newRecoinAttr }: ForgeTool) {
    [currRecoinAttr, newRecoinAttr].forEach((attributes, i) => {
      this.lists[i].refreshItems(attributes);
      this.notes[i].active = attributes.length === 0;
    });
    this.adopt.active = newRecoinAttr.length > 0;
    if (!this.unsaved) {
      this.useGems.chosen = Data.PlayerData.clientData[Const.SMITHY_TOOL_RECORD] === PaidIn.Diamonds;
    }
    this.showPrice();
  }

  onClickToggle() {
    playClickSound();
    this.useGems.chosen = !this.useGems.chosen;
    this.unsaved++;
    const onEnd = () => {
      this.unsaved--;
    };
    saveClientData(Const.SMITHY_TOOL_RECORD, this.useGems.chosen ? PaidIn.Diamonds : PaidIn.Cast, onEnd, onEnd);
    this.showPrice();
  }

  private showPrice() {
    const price = this.useGems.chosen ? Data.constConfig.toolReformA : Data.constConfig.toolReformB;
    this.coin.path = getRwdPath(this.payType);
    showPrice(this.price, price, { enough: price <= getGoodsNum(this.payType) });
  }
}

export function RefinePagePart({
  page,
  onRefine,
  onAdopt,
}: {
  page: Ref<RefinePage>;
  onRefine: Click;
  onAdopt: Click;
}) {
  const [lists, notes, lights] = [refs(BaseList<RefinedAttr>, 2), refs(Node, 2), refs(Node, 2)];
  const own = partsOf(RefinePage);
  const board = (i: number, title: string, note: string) => (
    <Board name={i ? 'newStats' : 'stats'} x={32 + i * 351} {...BOARD} radius={28}>
      <Title text={title} x={BOARD.w / 2} y={44} size={28} max={300} />
      <List list={lists[i]} item={<RefinedRow />} x={18} y={84} w={299} h={270} spacing={8} />
      <BalancedText ref={notes[i]} text={note} x={BOARD.w / 2} y={200} w={260} size={26} paint="#cdb6d6" strong />
      <UpgradeLight ref={lights[i]} x={BOARD.w / 2} y={BOARD.h / 2} r={190} />
    </Board>
  );
  return (
    <At name="refinePage" active={false}>
      <RefinePage ref={page} parts={own} lists={lists} notes={notes} lights={lights} />
      {board(0, 'TJP_39', 'TJP_113')}
      {board(1, 'TJP_40', 'TJP_114')}
      <HStack x={375} y={468} gap={12}>
        <Checkbox name="useGems" y={-26} choice={own.useGems} click={[RefinePage, 'onClickToggle']} />
        <Text text="TJP_41" />
      </HStack>
      <HStack x={375} y={588} gap={26}>
        <CandyButton
          name="adopt"
          ref={own.adopt}
          text="HERO_BUFF_490"
          mark="auto"
          paint="green"
          {...BUTTON}
          click={onAdopt}
        />
        <PaidButton
          name="refine"
          text="TJP_27"
          mark=""
          markSprite={own.coin}
          amount={{ label: own.price }}
          {...BUTTON}
          click={onRefine}
        />
      </HStack>
    </At>
  );
}
