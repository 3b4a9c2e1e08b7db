/** One applicant, with the buttons to refuse and to admit. */
import { Button, ref } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { isOwnId, showPlayerCard } from '#game/common/players';
import { RoundButton, Row } from '#game/common/widgets';
import type { PlayerCard } from '#game/data/records';
import { BaseItem } from '#game/module/BaseItem';
import { playClickSound } from '#game/module/clickSound';
import { Facts, PLAYER_ROW_HEIGHT, PlayerFacts } from './PlayerFacts';

export class CorpsApplyItem extends BaseItem<PlayerCard> {
  facts!: PlayerFacts;

  override onData() {
    this.node.name = `applicant${this.data.u}`;
    this.facts.show(this.data);
  }

  onClickItem() {
    if (isOwnId(this.data.u)) return;
    playClickSound();
    showPlayerCard(this.data);
  }

  onClickAnswer(_: unknown, answer: string) {
    playClickSound();
    EventCenter.dispatchEvent(EventConst.UPDATE_CORPS_APPLY_ITEM, { uid: this.data.u, isYes: answer === 'yes' });
  }
}

export function ApplicantRow() {
  const facts = ref(PlayerFacts);
  return (
    <Row w={562} h={PLAYER_ROW_HEIGHT}>
      <CorpsApplyItem facts={facts} />
      <Button click={[CorpsApplyItem, 'onClickItem']} transition="none" />
      <Facts facts={facts} />
      <RoundButton
        name="ignore"
        mark="cross"
        paint="red"
        x={366}
        y={10}
        size={78}
        click={[CorpsApplyItem, 'onClickAnswer', 'no']}
      />
      <RoundButton
        name="accept"
        mark="check"
        paint="yellow"
        x={464}
        y={10}
        size={78}
        click={[CorpsApplyItem, 'onClickAnswer', 'yes']}
      />
    </Row>
  );
}
