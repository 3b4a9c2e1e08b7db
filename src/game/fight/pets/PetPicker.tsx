/** The sheet on which a team's pet is chosen. A choice counts at once, and Cancel takes all of them back. */
import { Component, Layout, type Ref, ref, ScrollView } from '#engine';
import { EventCenter } from '#game/base/EventCenter';
import { EventConst } from '#game/base/EventConst';
import { AboveHomeBar, Bottom, CandyButton, Page, Paper, Scroll, Text, Veil, Well } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { getPetInfoById } from '#game/data/lookups/pets';
import { PET_PLACE_FACTOR, petIdOf } from '#game/data/petTroop';
import type { PetTroop } from '#game/data/records';
import { i18n } from '#game/i18n/i18n';
import { playClickSound } from '#game/module/clickSound';
import { playOpening } from '#game/module/effects/opening';
import { Toast } from '#game/module/Toast';
import { askPlayer } from '../question';
import type { TeamRules, Teams } from '../troop/Teams';
import { FightPetItem, PetCell } from './FightPetItem';

const TOP = 560;

export class PetPicker extends Component {
  list!: ScrollView;
  /** Raised after every change of the chosen team's pet. */
  changeEvent: 'CHANGE_PET_TROOP' | 'CHANGE_DEFENCE_PET' = EventConst.CHANGE_PET_TROOP;

  #teams!: Teams;
  #rules: TeamRules = {};
  #before: PetTroop = {};
  #cells: FightPetItem[] = [];

  open(teams: Teams, rules: TeamRules) {
    this.#teams = teams;
    this.#rules = rules;
    this.#before = { ...teams.pets };
    this.list.content.destroyChildren();
    this.#cells = listedPets().map((realId) => {
      const item = ref(FightPetItem);
      this.list.content.addChild(<PetCell item={item} realId={realId} click={() => this.onPetTapped(realId)} />);
      return item.value;
    });
    this.node.active = true;
    this.list.scrollToTop();
    this.refresh();
    playOpening(this.node, () => {});
  }

  onClickPetSure() {
    playClickSound();
    this.node.active = false;
  }

  onClickPetCancel() {
    const dropped = this.#teams.petCode;
    Object.assign(this.#teams.pets, this.#before);
    this.announce(dropped);
    this.onClickPetSure();
  }

  private onPetTapped(realId: number) {
    const otherTeam = this.#teams.otherTeamOfPet(realId);
    const isChosen = realId === this.#teams.petCode;
    const refusal = !isChosen && this.#rules.petRefusal?.(realId, otherTeam);
    if (refusal) return Toast.show(i18n.t(refusal));
    if (otherTeam !== undefined) return askPlayer('CH_XT_27', { yes: () => this.isValid && this.choose(realId) });
    playClickSound();
    this.choose(isChosen ? 0 : realId);
  }

  private choose(realId: number) {
    const dropped = this.#teams.petCode;
    this.#teams.choosePet(realId);
    this.refresh();
    this.announce(dropped);
  }

  private announce(dropped: number) {
    const { petCode } = this.#teams;
    EventCenter.dispatchEvent(this.changeEvent, { realId: petCode || dropped, changeType: petCode ? 1 : 2 });
  }

  private refresh() {
    for (const cell of this.#cells) {
      const otherTeam = this.#teams.otherTeamOfPet(cell.realId);
      const isLocked = otherTeam !== undefined || this.#rules.petRefusal?.(cell.realId) !== undefined;
      cell.show({ isChosen: cell.realId === this.#teams.petCode, isLocked });
    }
  }
}

/** The codes of all pets on the board, the highest rank first. */
function listedPets() {
  const rankOf = (code: number) => getPetInfoById(petIdOf(code))?.petRank ?? 0;
  return (Data.PetData.pets ?? [])
    .flatMap((id, place) => (id > 0 ? [id + PET_PLACE_FACTOR * place] : []))
    .sort((a, b) => rankOf(b) - rankOf(a) || petIdOf(a) - petIdOf(b));
}

export function PetPickerPart({
  picker,
  ...own
}: { picker: Ref<PetPicker> } & Partial<Pick<PetPicker, 'changeEvent'>>) {
  const list = ref(ScrollView);
  const button = { y: 1184, size: [270, 100] } as const;
  return (
    <Page name="petPicker" active={false}>
      <Veil alpha={0.6} />
      <Bottom>
        <AboveHomeBar />
        <Paper x={-10} y={TOP} w={770} h={900} radius={46} />
        <Text text="CH_XT_26" x={375} y={TOP + 56} size={32} anchor="middle" max={690} strong />
        <Well x={24} y={TOP + 96} w={702} h={490} />
        <Scroll name="pets" scroll={list} x={27} y={TOP + 100} w={696} h={483} radius={22}>
          <Layout type="grid" gapX={18} gapY={24} paddingLeft={21} paddingTop={24} paddingBottom={24} />
        </Scroll>
        <CandyButton
          name="cancel"
          {...button}
          x={80}
          paint="blue"
          text="HERO_CANCEL"
          click={[PetPicker, 'onClickPetCancel']}
        />
        <CandyButton name="confirm" {...button} x={400} text="COMMON_CONFIRM" click={[PetPicker, 'onClickPetSure']} />
      </Bottom>
      <PetPicker ref={picker} list={list} {...own} />
    </Page>
  );
}
