/** What all cards of a draw do: they come face down, turn over in flight and land with a ring of light. */
import { type Children, Component, easing, type Node, type Parts, type Point, tween } from '#engine';
import type { GoodsEntry } from '../utils/rewardLists';
import { At, Box, Icon, Picture, Pulse, Tag, TwinkleBurst } from '../widgets';

export const FLIGHT_SECONDS = 0.2;
export const CARD_WIDTH = 140;

export interface DealtEntry extends GoodsEntry {
  /** The part of the goods key behind the "+". */
  _uuid?: string;
}

export class DealtCard extends Component {
  /** The part that turns over. The scale of the card's own node is left to the flight. */
  body!: Node;
  back!: Node;
  face!: Node;
  ring!: Node;
  twinkles!: Node;
  /** The light around a rare card, which appears when the card lands. */
  halo!: Node;
  fresh!: Node;

  #hasHalo = false;

  /** A subclass draws the entry here, and calls `light` to say how the card lands. */
  fill(_entry: DealtEntry) {}

  flyTo(place: Point, onLanded: () => void) {
    const { node, body } = this;
    Object.assign(node, { scale: 0.35, angle: place.x < node.x ? 28 : -28 });
    tween(body)
      .to(FLIGHT_SECONDS / 2, { scaleX: 0 }, easing.quadIn)
      .call(() => {
        this.back.active = false;
        this.face.active = true;
      })
      .to(FLIGHT_SECONDS / 2, { scaleX: 1 }, easing.quadOut)
      .start();
    tween(node)
      .to(FLIGHT_SECONDS, { x: place.x, y: place.y, scale: 1.22, angle: 0 }, easing.sineOut)
      .call(onLanded)
      .start();
  }

  land(scale: number) {
    tween(this.node).to(0.24, { scale }, easing.backOut).start();
    this.ring.active = true;
    tween(this.ring).to(0.36, { scale: 2.1, opacity: 0 }, easing.quadOut).set({ active: false }).start();
    this.twinkles.active = this.fresh.active || this.#hasHalo;
    if (!this.#hasHalo) return;
    Object.assign(this.halo, { active: true, scale: 0.6 });
    tween(this.halo).to(0.3, { scale: 1 }, easing.backOut).start();
  }

  protected light(paint: string, { hasHalo }: { hasHalo: boolean }) {
    this.ring.color = paint;
    this.#hasHalo = hasHalo;
    // The halo lies under the neighbouring cards.
    if (hasHalo) this.node.zIndex = -1;
  }
}

interface CardBodyProps {
  parts: Parts<DealtCard>;
  h: number;
  /** Placed from the card's middle. */
  halo: Children;
  /** The face, placed from the card's corner. */
  children: Children;
}

export function CardBody({ parts, h, halo, children }: CardBodyProps) {
  const middle = { x: CARD_WIDTH / 2, y: h / 2 };
  return (
    <>
      <At name="halo" ref={parts.halo} {...middle} active={false}>
        {halo}
      </At>
      <Icon ref={parts.ring} path="images/dealing/ring" {...middle} size={150} active={false} />
      <Box ref={parts.body} w={CARD_WIDTH} h={h}>
        <Picture ref={parts.back} path="images/dealing/cardBack" w={CARD_WIDTH} h={h} />
        <At ref={parts.face} active={false}>
          {children}
          <At name="new" ref={parts.fresh} x={30} y={6} turn={-8}>
            <Pulse swell={0.95} seconds={1.2} />
            <Tag text="PIC_15" scale={1.1} />
          </At>
        </At>
      </Box>
      <At ref={parts.twinkles} {...middle} active={false}>
        <TwinkleBurst count={9} reach={190} />
      </At>
    </>
  );
}
