/** A fine edge in one colour around whatever a drawing shows. */
import { Color, defaultFilterVert, Filter, GlProgram, UniformGroup } from 'pixi.js';

/** In pixels of the design. */
const WIDTH = 4;
const DIRECTIONS = 8;

const fragment = `
in vec2 vTextureCoord;
out vec4 finalColor;
uniform sampler2D uTexture;
uniform highp vec4 uInputSize;
uniform vec4 uInputClamp;
uniform vec3 uEdge;

void main(void) {
  vec4 own = texture(uTexture, vTextureCoord);
  float around = 0.0;
  for (int i = 0; i < ${DIRECTIONS}; i++) {
    float angle = float(i) * ${((2 * Math.PI) / DIRECTIONS).toFixed(4)};
    vec2 there = vTextureCoord + vec2(cos(angle), sin(angle)) * ${WIDTH.toFixed(1)} * uInputSize.zw;
    around = max(around, texture(uTexture, clamp(there, uInputClamp.xy, uInputClamp.zw)).a);
  }
  finalColor = own + vec4(uEdge, 1.0) * around * (1.0 - own.a);
}`;

/** Figures whose edges have the same colour share a filter, which makes them faster to draw. */
const byColor = new Map<string, Filter>();

export function edgeFilter(color: string): Filter {
  const filter = byColor.get(color) ?? createFilter(color);
  byColor.set(color, filter);
  return filter;
}

function createFilter(color: string) {
  const [red, green, blue] = Color.shared.setValue(color).toArray();
  return new Filter({
    glProgram: GlProgram.from({ vertex: defaultFilterVert, fragment, name: 'edge' }),
    resources: {
      edge: new UniformGroup({ uEdge: { value: new Float32Array([red, green, blue]), type: 'vec3<f32>' } }),
    },
    padding: WIDTH + 1,
    resolution: 'inherit',
    antialias: 'off',
  });
}
