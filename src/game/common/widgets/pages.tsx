/** Pages that turn sideways. */
import { type Handler, Layout, Mask, Node, PageView, partsOf, type Ref } from '#engine';
import { color } from './palette';
import { Plate } from './panels';
import { At, Box, HStack, type Sized } from './place';
import { Disc } from './shapes';

const MOST_DOTS = 12;

export interface PagesProps extends Sized {
  /** Its `content` takes the pages; after changing them call `scrollToPage`. */
  pages: Ref<PageView>;
  turned?: Handler<PageView>;
  /** The plate with a dot for each. */
  dots?: Ref<Node>;
}

/** Children are the pages, boxes of `w` × `h`. Their dots stand below. */
export function Pages({ pages, turned, dots, children, ...box }: PagesProps) {
  const { w, h } = box;
  const view = partsOf(PageView);
  for (const page of [children].flat(10)) if (page instanceof Node) page.y = 0;
  return (
    <Box name="pages" {...box}>
      <At name="view" x={w / 2} y={h / 2} width={w} height={h}>
        <Mask />
        <node ref={view.content} name="content" x={-w / 2} height={h} anchorX={0}>
          <Layout type="row" />
          {children}
        </node>
      </At>
      <Plate name="dots" ref={dots} x={w / 2} y={h + 24} h={38} padding={14}>
        <HStack ref={view.indicator} gap={12}>
          {Array.from({ length: MOST_DOTS }, () => (
            <Disc r={11} paint={color.ink}>
              <Disc r={7.5} paint={color.yellow} />
            </Disc>
          ))}
        </HStack>
      </Plate>
      <PageView ref={pages} parts={view} turned={turned} />
    </Box>
  );
}
