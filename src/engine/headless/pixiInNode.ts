/** Lets PixiJS load and measure text in Node.js. Must be imported before anything else of the engine. */
import { createCanvas, GlobalFonts } from '@napi-rs/canvas';
import { fixedFont } from './fixedFont';

Object.assign(globalThis, globalThis.navigator ? {} : { navigator: { userAgent: 'node' } });

const { DOMAdapter } = await import('pixi.js');
DOMAdapter.set({
  ...DOMAdapter.get(),
  createCanvas: (width = 1, height = 1) => createCanvas(width, height) as unknown as HTMLCanvasElement,
});
GlobalFonts.register(fixedFont(), 'sans-serif');
