/** A row of faces passes under a magnifying glass. */
import { Component, Mask, type Node, prefab, refs, Sprite } from '#engine';
import { RoundHead } from '#game/common/menu/RoundHead';
import { getHeadImg } from '#game/common/utils/assetPaths';
import { At, CandyButton, color, Disc, Flat, Icon, Page, Pulse, Slab, Title, Veil } from '#game/common/widgets';
import { Data } from '#game/data/Data';
import { ArenaSearchView } from './ArenaSearchView';

const STRIP = { y: 604, h: 208, face: 132, step: 160, faces: 7 };
const LENS = { r: 136, glass: 112, zoom: 1.75 };
const FACES_PER_SECOND = 2.2;

/** Moves the faces, and their enlarged twins behind the glass. Each rests there for a moment. */
class PassingFaces extends Component {
  row!: Node;
  enlarged!: Node;
  faces: Sprite[] = [];
  twins: Sprite[] = [];

  #passed = Math.floor(Math.random() * 100);

  override update(dt: number) {
    this.#passed += dt * FACES_PER_SECOND;
    const first = Math.floor(this.#passed);
    const share = this.#passed - first;
    const heroes = Data.HeroAtlasData;
    this.row.x = -STRIP.step * (share - Math.sin(2 * Math.PI * share) / (2 * Math.PI));
    this.enlarged.x = this.row.x * LENS.zoom;
    this.faces.forEach((face, place) => {
      face.path = this.twins[place].path = getHeadImg(heroes.at((first + place) % heroes.length)?.uuid ?? 0);
    });
  }
}

export const bundles = ['heads'];

export default prefab(() => {
  const [faces, twins] = [refs(Sprite, STRIP.faces), refs(Sprite, STRIP.faces)];
  const xOf = (place: number) => (place - (STRIP.faces - 1) / 2) * STRIP.step;
  const row = (
    <At>
      {faces.map((sprite, place) => (
        <RoundHead sprite={sprite} x={xOf(place)} size={STRIP.face} />
      ))}
    </At>
  );
  const enlarged = (
    <At>
      {twins.map((sprite, place) => (
        <Icon sprite={sprite} x={xOf(place) * LENS.zoom} y={8} size={240} />
      ))}
    </At>
  );
  return (
    <Page name="ArenaSearchView">
      <ArenaSearchView />
      <Veil alpha={0.84} />
      <At name="effectNode" x={375} y={STRIP.y}>
        <PassingFaces row={row} enlarged={enlarged} faces={faces} twins={twins} />
        <Slab x={-420} y={-STRIP.h / 2} w={840} h={STRIP.h} paint={color.blue} cutY={12} rim={5} width={7} />
        <At y={-6}>{row}</At>
        <At>
          <Pulse swell={1.04} seconds={1 / FACES_PER_SECOND} />
          <At turn={45}>
            <Slab x={150} y={-27} w={180} h={54} radius={27} paint="#c27a3e" cutY={8} width={7} />
            <Slab x={120} y={-24} w={66} h={48} radius={14} paint={color.yellow} cutY={6} width={7} />
          </At>
          <Disc r={LENS.r + 4} paint={color.ink} />
          <Disc r={LENS.r - 4} paint={color.yellow} />
          <Disc r={LENS.glass} paint="#d9f1ff" />
          <At width={2 * LENS.glass} height={2 * LENS.glass}>
            <Mask radius={LENS.glass} />
            {enlarged}
            <Flat x={-190} y={-62} w={300} h={30} radius={0} paint={color.white} alpha={0.4} turn={-45} />
          </At>
          <Flat
            x={-LENS.glass - 3}
            y={-LENS.glass - 3}
            w={2 * LENS.glass + 6}
            h={2 * LENS.glass + 6}
            radius={LENS.glass + 3}
            line={7}
          />
        </At>
      </At>
      <Title text="HERO_BUFF_266" x={375} y={906} size={44} max={680} />
      <CandyButton
        name="cancel"
        x={240}
        y={1010}
        size={[270, 100]}
        paint="blue"
        text="HERO_CANCEL"
        click={[ArenaSearchView, 'onClickClose']}
      />
    </Page>
  );
});
