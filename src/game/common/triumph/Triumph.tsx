/** The page of a `CelebrationView`: rays, confetti and a golden ribbon. Its children pop in. */
import type { Children, Node, Ref } from '#engine';
import { Box, Burst, type Click, Confetti, Ribbon, TapAnywhere, TapToClose } from '../widgets';
import { CelebrationView } from './celebration';

interface TriumphProps {
  paint: string;
  /** Left out where the title needs two lines: then the page itself puts it on the ribbon. */
  text?: string;
  closeHint: Ref<Node>;
  hintY: number;
  /** For a screen that is no `CelebrationView`. */
  close?: Click;
  children: Children;
}

export function Triumph({ paint, text, closeHint, hintY, close, children }: TriumphProps) {
  return (
    <>
      <Burst name="veil" paint={paint} y={435} />
      <Confetti y={-190} h={1090} count={48} />
      <TapAnywhere click={close ?? [CelebrationView, 'onClickClose']} />
      <Box name="effectNode" w={750} h={1334}>
        {children}
      </Box>
      <Ribbon x={45} y={84} w={660} h={130} paint="yellow" text={text} />
      <TapToClose ref={closeHint} y={hintY} active={false} />
    </>
  );
}
