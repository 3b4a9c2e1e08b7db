/** The parts that the pages of all events share. Put them directly into a `Page`, unless they say where else. */
import type { Ref } from '#engine';
import { type HostFigure, HostFigurePart } from '../HostFigure';
import type { Place } from '../scenery/places';
import { Scenery } from '../scenery/Scenery';
import {
  At,
  BalancedText,
  BelowNotch,
  Blocker,
  type Click,
  color,
  Flat,
  FOOT_TOP,
  List,
  type ListProps,
  Paper,
  type Placed,
  Ribbon,
  type RibbonPaint,
  RoundButton,
  TimeLeft,
  type TimeLeftProps,
  Top,
  type Words,
} from '../widgets';

/** Rows lie from `left`, and are `inner` wide. */
export const EVENT_SHEET = { left: 36, inner: 678, top: 470 };
/** The middle and the width of the title and the time beside the host. */
export const POSTER_WORDS = { x: 484, w: 484 };
export const ROW_PAINTS = { ready: '#ffe590', open: '#fffaf0', got: '#e9dccb' };
/** The height of the paper, which reaches the foot of the tallest screen. */
const DEPTH = 1500;

/** `lift` moves the place up, so that its landmark stands above the sheet; below it the `floor` goes on. */
export function EventGround({ place, lift = 0, floor }: { place: Place; lift?: number; floor: string }) {
  return (
    <>
      <Blocker />
      <Top>
        {/* The floor's colour also lies behind the place, which may load later than the page. */}
        <Flat y={-300} w={750} h={2100} paint={floor} radius={0} />
        <At x={375} y={667 - lift}>
          <Scenery place={place} />
        </At>
      </Top>
    </>
  );
}

/** Holds the poster and the paper, below the notch of the phone. */
export function EventTop({ back, children, ...node }: Omit<Placed, 'x' | 'y'> & { back?: Click }) {
  return (
    <Top {...node}>
      <BelowNotch />
      {children}
      {back && <RoundButton name="back" mark="back" x={20} y={60} size={76} click={back} />}
    </Top>
  );
}

interface PosterProps extends Placed {
  paint: RibbonPaint;
  title: Words;
  time?: TimeLeftProps;
  /** Call its `show` with a hero's id. */
  host?: Ref<HostFigure>;
  /** The upper edge of the sheet behind which the host stands. */
  top?: number;
}

/** An event's host, its title and the time left. Put it into `EventTop`, ahead of the paper. */
export function Poster({ paint, title, time, host, top = EVENT_SHEET.top, children, ...at }: PosterProps) {
  const { x, w } = POSTER_WORDS;
  return (
    <At name="poster" {...at}>
      {host && <HostFigurePart host={host} x={132} y={top + 22} room={300} scale={0.96} />}
      <Ribbon {...title} x={x - w / 2} y={152} w={w} paint={paint} />
      {time && <TimeLeft name="timeLeft" x={x} y={250} anchor="middle" {...time} />}
      {children}
    </At>
  );
}

/** Small print on a `Poster`, of up to two lines; y is their middle. */
export const PosterNote = ({ text, y }: { text: string; y: number }) => (
  <At x={POSTER_WORDS.x} y={y}>
    <Flat x={-226} y={-38} w={452} h={76} radius={24} paint={color.night} alpha={0.72} />
    <BalancedText text={text} w={420} h={64} size={22} paint={color.paper} strong />
  </At>
);

/** Put it into `EventTop`. */
export const EventPaper = ({ y = EVENT_SHEET.top }: { y?: number }) => (
  <Paper x={12} y={y} w={726} h={DEPTH} radius={46} />
);

/** Rows from `y` down to `foot`, however tall the screen is. */
export function EventList({ y, foot = FOOT_TOP, ...list }: Omit<ListProps, 'w' | 'h'> & { y: number; foot?: number }) {
  const [margin, top] = [16, y - 14];
  return (
    <List
      x={EVENT_SHEET.left - margin}
      y={top}
      w={EVENT_SHEET.inner + 2 * margin}
      h={foot - top}
      left={margin}
      top={14}
      bottom={44}
      spacing={8}
      stretch={{ top, bottom: 1334 - foot }}
      fitsEdges
      {...list}
    />
  );
}
