/** The five places of the player's side on the field: heroes are dropped onto them, and dragged or tapped away. */
import { Component, Node, type Point, type Ref, ref, type TouchEvent } from '#engine';
import { WAITING_SPOTS } from '#game/battle/view/Lanes';
import { FIGHTER_CARD, FighterCard, FighterItem } from '#game/common/cells';
import { At } from '#game/common/widgets';
import { getHeroDataById } from '#game/data/lookups/heroes';
import type { Troop } from '#game/data/records';
import type { PlaceMarks } from './PlaceMarks';

/** From the feet to the middle of a figure, and how far from there a touch still means it. */
const BODY = { height: 70, reach: 85 };
const DRAG_FROM = 12;
/** Below this, seen from the battle line, lies the sheet with the list. */
const FIELD_BOTTOM = -56;

export interface PlacesOwner {
  readonly troop: Troop;
  toggle(uuid: number): void;
  /** Without a place the hero leaves the troop. */
  move(uuid: number, place?: number): void;
}

/** Its node's origin is the middle of the battle line. */
export class TroopPlaces extends Component {
  area!: Node;
  marks!: PlaceMarks;
  carried!: FighterItem;
  owner!: PlacesOwner;

  #uuid = 0;

  override onLoad() {
    this.area.on('touchmove', this.onAreaMove, this);
    this.area.on('touchend', this.onAreaTap, this);
    this.node.on('touchobserve', this.onCarry, this);
  }

  override onDisable() {
    this.letGo();
  }

  pickUp(uuid: number, event: TouchEvent) {
    if (event.claim(this.node)) this.lift(uuid, event);
  }

  /** For a touch that the list has claimed: from the moment it is on a place, it carries the hero. */
  followFromList(uuid: number, event: TouchEvent) {
    const [nearest] = placesByDistance(this.node.toLocal(event.location));
    if (this.#uuid) this.onCarry(event);
    else if (event.phase === 'move' && nearest.distance <= BODY.reach) this.lift(uuid, event);
  }

  private lift(uuid: number, event: TouchEvent) {
    const hero = getHeroDataById(uuid);
    if (!hero) return;
    this.#uuid = uuid;
    this.carried.show(hero);
    this.carried.node.active = true;
    this.onCarry(event);
  }

  private onAreaMove(event: TouchEvent) {
    const { location, startLocation } = event;
    if (Math.hypot(location.x - startLocation.x, location.y - startLocation.y) < DRAG_FROM) return;
    const uuid = this.heroAt(startLocation);
    if (uuid) this.pickUp(uuid, event);
  }

  private onAreaTap({ startLocation }: TouchEvent) {
    const uuid = this.heroAt(startLocation);
    if (uuid) this.owner.toggle(uuid);
  }

  private onCarry(event: TouchEvent) {
    const uuid = this.#uuid;
    if (!uuid) return;
    const point = this.node.toLocal(event.location);
    const place = point.y > FIELD_BOTTOM ? this.placeFor(uuid, point) : undefined;
    this.carried.node.setPosition(point.x, point.y + FIGHTER_CARD.h / 2);
    this.marks.show(place);
    if (event.phase === 'move') return;
    this.letGo();
    // This node has no box, so a lifted finger always comes as a cancel outside it.
    if (event.phase === 'end' || event.releasedOutside) this.owner.move(uuid, place);
  }

  private letGo() {
    this.#uuid = 0;
    this.carried.node.active = false;
    this.marks.hide();
  }

  /** Dropped away from the troop, a hero keeps its place or takes a free one. */
  private placeFor(uuid: number, point: Point) {
    const { troop } = this.owner;
    const [nearest] = placesByDistance(point);
    if (nearest.distance <= BODY.reach) return nearest.place;
    return [troop.indexOf(uuid), troop.indexOf(0), nearest.place].find((place) => place >= 0);
  }

  private heroAt(worldPoint: Point) {
    const near = placesByDistance(this.node.toLocal(worldPoint)).filter(({ distance }) => distance <= BODY.reach);
    return near.map(({ place }) => this.owner.troop[place]).find(Boolean);
  }
}

function placesByDistance({ x, y }: Point) {
  return WAITING_SPOTS.map((feet, place) => ({
    place,
    distance: Math.hypot(x - feet.x, y - feet.y - BODY.height),
  })).sort((a, b) => a.distance - b.distance);
}

export function TroopPlacesPart({ places, marks, y }: { places: Ref<TroopPlaces>; marks: Ref<PlaceMarks>; y: number }) {
  const [area, carried] = [ref(Node), ref(FighterItem)];
  return (
    <At x={375} y={y}>
      <node ref={area} x={-187} y={FIELD_BOTTOM} width={375} height={300} anchorY={0} />
      {WAITING_SPOTS.map(({ x, y }, place) => (
        <node name={`place${place}`} x={x} y={y + BODY.height} />
      ))}
      <FighterCard name="carried" item={carried} scale={0.8} opacity={235} active={false} />
      <TroopPlaces ref={places} {...{ area, marks, carried }} />
    </At>
  );
}
