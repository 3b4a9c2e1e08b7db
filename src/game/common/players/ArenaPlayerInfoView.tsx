/** The card of another player: head, guild, power and main troop. The guild's card of a member extends it. */
import { Button, type ComponentProps, Label, Node, ref, refs } from '#engine';
import type { PlayerCard } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { write } from '#game/i18n/i18nUtil';
import { formatNum } from '#game/i18n/numberFormat';
import { ClosableView } from '#game/module/ClosableView';
import { playClickSound } from '#game/module/clickSound';
import { RequestLock } from '#game/network/RequestLock';
import { CommonHero, HeroCard, PlayerHead, PlayerHeadItem, type TeamSlot } from '../cells';
import { CandyButton, color, Dialog, Heading, Icon, Page, type Placed, Text, Title, Well } from '../widgets';
import { isKnownId, reportPlayer, shortName, showOtherHero } from './playerActions';

declare module '#game/module/ViewType' {
  interface ViewData {
    ArenaPlayerInfoView: PlayerCard;
  }
}

export const PLAYER_CARD_SIZE = { w: 686, h: 546 };
const SLOTS = 5;

export class ArenaPlayerInfoView<Card extends PlayerCard = PlayerCard> extends ClosableView<Card> {
  head!: PlayerHeadItem;
  nameLab!: Label;
  IdLab!: Label;
  serverLab!: Label;
  powerLab!: Label;
  teamList: CommonHero[] = [];
  BtnGratitude!: Node;

  readonly #heroRequest = new RequestLock({ opensPage: true });

  onOpen() {
    const { u, h, g, n, p, crops } = this.data;
    this.head.data = { head: h, level: g };
    this.nameLab.string = shortName(n);
    write(this.serverLab, () => `${i18n.t('LEGION_82')}：${crops ? shortName(crops) : i18n.t('LEGION_104')}`);
    this.IdLab.string = `ID：${isKnownId(u) ? u : '???'}`;
    this.powerLab.string = formatNum(p);
    this.BtnGratitude.active = isKnownId(u);
    this.teamList.forEach((card, slot) => {
      card.data = teamSlotOf(this.data, slot);
    });
  }

  onClickHero(_event: unknown, slot: string) {
    playClickSound();
    showOtherHero(this.#heroRequest, this.data.u, this.data.t[Number(slot)] ?? 0, () => this.isOpen);
  }

  onClickBtnGratitude() {
    playClickSound();
    reportPlayer(this.data.u);
  }
}

export function teamSlotOf({ t, s, e, g }: Pick<PlayerCard, 't' | 's' | 'e' | 'g'>, slot: number): TeamSlot {
  return { id: t[slot], star: s[slot] ?? 0, equip: e[slot], lv: g };
}

type CardFields = Omit<ComponentProps<ArenaPlayerInfoView>, 'ref' | 'data'>;

interface PlayerCardPageProps extends Pick<Placed, 'name' | 'children'> {
  /** Makes the screen's component, of this class or of one that extends it, from the card's fields. */
  view(fields: CardFields): Placed['children'];
}

/** The whole prefab of a card. Its children are placed from the panel's corner. */
export function PlayerCardPage({ name, view, children }: PlayerCardPageProps) {
  const { w, h } = PLAYER_CARD_SIZE;
  const [nameLab, IdLab, serverLab, powerLab] = refs(Label, 4);
  const [head, BtnGratitude, teamList] = [ref(PlayerHeadItem), ref(Node), refs(CommonHero, SLOTS)];
  return (
    <Page name={name}>
      {view({ head, nameLab, IdLab, serverLab, powerLab, teamList, BtnGratitude })}
      <Dialog w={w} h={h} title="SETTING_INFO" close={[ArenaPlayerInfoView, 'onClickClose']}>
        <PlayerHead item={head} x={44} y={64} size={164} />
        <Title name="name" label={nameLab} x={236} y={96} size={42} anchor="start" max={258} />
        <Text name="id" label={IdLab} x={236} y={144} size={27} paint={color.muted} />
        <Text name="guild" label={serverLab} x={236} y={180} size={27} paint={color.muted} max={410} />
        <Icon icon="fist" x={254} y={223} size={42} />
        <Title name="power" label={powerLab} x={282} y={223} size={32} anchor="start" paint="#ffd75e" />
        <CandyButton
          name="report"
          ref={BtnGratitude}
          x={w - 168}
          y={72}
          size={[138, 58]}
          paint="blue"
          text="REPORT_7"
          click={[ArenaPlayerInfoView, 'onClickBtnGratitude']}
        />
        <Heading x={w / 2} y={286} w={w - 88} text="HERO_BUFF_287" />
        <Well x={30} y={318} w={w - 60} h={166} />
        {teamList.map((item, slot) => (
          <HeroCard name={`hero${slot + 1}`} item={item} x={44 + slot * 121} y={346} size={112}>
            <Button click={[ArenaPlayerInfoView, 'onClickHero', String(slot)]} />
          </HeroCard>
        ))}
        {children}
      </Dialog>
    </Page>
  );
}
