import { createReadStream, statSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { extname, join, resolve, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.mjs': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};

/** A file with a hash in its name never changes, so browsers may keep it. */
const HASHED = /[.-][0-9a-f]{16,}\.\w+$/;

const isFile = (path: string) => statSync(path, { throwIfNoEntry: false })?.isFile() ?? false;

export class StaticFiles {
  private readonly root: string;

  constructor(folder: string) {
    this.root = resolve(folder);
  }

  /** For an address without a file the answer is index.html: the game itself knows what to show there. */
  serve(pathname: string, response: ServerResponse): void {
    const asked = this.inside(pathname);
    const found = asked !== undefined && isFile(asked);
    const path = found ? asked : join(this.root, 'index.html');
    if ((!found && extname(pathname) !== '') || !isFile(path)) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end('Not found');
      return;
    }
    response.writeHead(200, {
      'Content-Type': TYPES[extname(path)] ?? 'application/octet-stream',
      'Cache-Control': HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache',
    });
    createReadStream(path).pipe(response);
  }

  private inside(pathname: string): string | undefined {
    try {
      const path = join(this.root, decodeURIComponent(pathname));
      return path === this.root || path.startsWith(this.root + sep) ? path : undefined;
    } catch {
      return undefined;
    }
  }
}
