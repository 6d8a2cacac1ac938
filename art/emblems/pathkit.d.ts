declare module 'pathkit-wasm' {
  export interface SkPath {
    op(other: SkPath, op: unknown): SkPath | null;
    simplify(): SkPath | null;
    stroke(options: { width: number; join: unknown; cap: unknown; miter_limit: number }): SkPath | null;
    /** The nine numbers of a matrix, row by row. */
    transform(...matrix: number[]): SkPath;
    /** Each a verb with its points. */
    toCmds(): number[][];
  }

  export interface PathKit {
    FromSVGString(d: string): SkPath | null;
    PathOp: Record<'UNION' | 'DIFFERENCE' | 'INTERSECT', unknown>;
    StrokeJoin: Record<'MITER' | 'ROUND', unknown>;
    StrokeCap: Record<'BUTT' | 'ROUND', unknown>;
  }

  export default function init(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
