/**
 * Without a graphics card, decoding a picture file and handing it to WebGL costs more than a frame. So the test's page
 * does both only for pictures that it really draws.
 */
import type { Page } from 'playwright-core';

export async function sendPicturesLate(page: Page) {
  await page.addInitScript(() => {
    // Gives image elements in place of bitmaps: the browser decodes them only when they are sent to the graphics card.
    const decode = window.createImageBitmap;
    window.createImageBitmap = async (...values: unknown[]) => {
      const [file] = values;
      if (!(file instanceof Blob)) return Reflect.apply(decode, window, values);
      const image = Object.assign(new Image(), { src: URL.createObjectURL(file), close() {} });
      await new Promise((resolve, reject) => Object.assign(image, { onload: resolve, onerror: reject }));
      return image;
    };

    const gl = WebGL2RenderingContext.prototype;
    const { texImage2D, generateMipmap } = gl;
    const late = new WeakMap<WebGLTexture, { values: unknown[]; isPremultiplied: boolean; hasMipmaps: boolean }>();

    gl.texImage2D = function (this: WebGL2RenderingContext, ...values: unknown[]) {
      const texture = this.getParameter(this.TEXTURE_BINDING_2D);
      if (!(values.at(-1) instanceof HTMLImageElement)) {
        late.delete(texture);
        return Reflect.apply(texImage2D, this, values);
      }
      const isPremultiplied = this.getParameter(this.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
      late.set(texture, { values, isPremultiplied, hasMipmaps: false });
    };
    gl.generateMipmap = function (target) {
      const picture = late.get(this.getParameter(this.TEXTURE_BINDING_2D));
      if (picture) picture.hasMipmaps = true;
      else generateMipmap.call(this, target);
    };

    function sendBound(card: WebGL2RenderingContext) {
      const texture = card.getParameter(card.TEXTURE_BINDING_2D);
      const picture = texture && late.get(texture);
      if (!picture) return;
      late.delete(texture);
      const before = card.getParameter(card.UNPACK_PREMULTIPLY_ALPHA_WEBGL);
      card.pixelStorei(card.UNPACK_PREMULTIPLY_ALPHA_WEBGL, picture.isPremultiplied);
      Reflect.apply(texImage2D, card, picture.values);
      card.pixelStorei(card.UNPACK_PREMULTIPLY_ALPHA_WEBGL, before);
      if (picture.hasMipmaps) generateMipmap.call(card, card.TEXTURE_2D);
    }
    for (const name of ['drawArrays', 'drawElements', 'drawArraysInstanced', 'drawElementsInstanced'] as const) {
      const draw = gl[name];
      gl[name] = function (this: WebGL2RenderingContext, ...values: unknown[]) {
        const unit = this.getParameter(this.ACTIVE_TEXTURE);
        for (let index = 0; index < this.getParameter(this.MAX_TEXTURE_IMAGE_UNITS); index++) {
          this.activeTexture(this.TEXTURE0 + index);
          sendBound(this);
        }
        this.activeTexture(unit);
        Reflect.apply(draw, this, values);
      };
    }
  });
}
