/** The buttons that lead from the workshop to its other screens, with their dots and locks. */

import { Component, type Node, partsOf, type Ref } from '#engine';
import {
  AboveHomeBar,
  BelowNotch,
  Bottom,
  type Click,
  color,
  Deck,
  Door,
  Entry,
  Flat,
  Icon,
  inTwoLines,
  Tag,
  Top,
} from '#game/common/widgets';
import { Const } from '#game/data/Const';
import { Data } from '#game/data/Data';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { Toast } from '#game/module/Toast';
import { ViewType } from '#game/module/ViewType';
import { saveClientData } from '#game/network/clientData';
import { isAuditHide } from '#game/platform/Platform';
import { canGrowStoreroom, isUnseen, openScreen, smithy, waresIn } from '../state';

const DECK = [
  { name: 'codex', mark: 'codex', text: 'HERO_XINXI_29', view: ViewType.BlacksmithDexView },
  { name: 'tools', mark: 'hammer', text: 'TJP_26', view: ViewType.BlacksmithToolView },
  { name: 'shelves', mark: 'shelf', text: 'TJP_25', view: ViewType.BlacksmithShelfView },
  { name: 'shop', mark: 'shop', text: 'COMMON_SHOP', view: ViewType.BlacksmithShopView },
];

const forgesUntilCard = () => Data.constConfig.forgingVip - smithy().breadCost;
const hasSeenCard = () => Boolean(Data.PlayerData.clientData[Const.UNLOCK_SMITH_CARD]);

export class Doors extends Component {
  codex!: Node;
  codexDot!: Node;
  toolsDot!: Node;
  shelvesDot!: Node;
  card!: Node;
  cardDot!: Node;
  cardLock!: Node;
  cardNew!: Node;

  redraw() {
    const { smithyToolInfo } = smithy();
    this.codexDot.active = waresIn(Data.smithyIllustratedsConfig).some(isUnseen);
    this.toolsDot.active = Object.values(smithyToolInfo).some(({ dot }) => dot);
    this.shelvesDot.active = canGrowStoreroom();
    this.card.active = !isAuditHide();
  }

  showCard() {
    this.cardDot.active = smithy().spDot > 0;
    this.cardLock.active = forgesUntilCard() > 0;
    this.cardNew.active = !this.cardDot.active && !this.cardLock.active && !hasSeenCard();
  }

  onClickBtnCard() {
    playClickSound();
    if (forgesUntilCard() > 0) return Toast.show(i18n.t('TJP_DZ_2', { 1: forgesUntilCard() }));
    if (!hasSeenCard()) saveClientData(Const.UNLOCK_SMITH_CARD, 1, () => this.isValid && this.showCard());
    openScreen(ViewType.BlacksmithCardView);
  }
}

/** The click handler of a button that only opens a screen. */
export const opening =
  (
    view: (typeof ViewType)[`Blacksmith${'Dex' | 'Tool' | 'Shelf' | 'Shop' | 'Change' | 'Order' | 'Material'}View`],
  ): Click =>
  () => {
    playClickSound();
    openScreen(view);
  };

/** Put it directly into the `Page`. */
export function DoorsPart({ doors }: { doors: Ref<Doors> }) {
  const own = partsOf(Doors);
  const dots = [own.codexDot, own.toolsDot, own.shelvesDot];
  return (
    <>
      <Doors ref={doors} parts={own} />
      <Top>
        <BelowNotch />
        <Entry
          name="card"
          ref={own.card}
          x={634}
          y={196}
          mark="vip"
          {...inTwoLines({ text: 'TJP_143' })}
          max={124}
          dot={own.cardDot}
          click={[Doors, 'onClickBtnCard']}
        >
          <Icon name="lock" ref={own.cardLock} icon="lock" x={72} y={10} size={42} />
          <Tag ref={own.cardNew} text="PIC_15" x={56} y={-4} />
        </Entry>
        <Entry
          name="scene"
          x={634}
          y={326}
          mark="workshop"
          text="TJP_24"
          click={opening(ViewType.BlacksmithChangeView)}
        />
      </Top>
      <Bottom>
        <AboveHomeBar />
        <Flat y={1300} w={750} h={160} paint={color.plum} radius={0} />
        <Deck y={1158} />
        {DECK.map(({ view, ...door }, i) => (
          <Door
            {...door}
            ref={i === 0 ? own.codex : undefined}
            dot={dots[i]}
            x={50 + i * 182}
            y={1184}
            max={174}
            click={opening(view)}
          />
        ))}
      </Bottom>
    </>
  );
}
