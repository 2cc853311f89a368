/*
 * Stores uploaded pictures in a folder on disk and serves them over HTTP next to the bundled
 * samples. The constructor sets up the serving, while `takeUploads` adds the upload route, which
 * checks a request step by step and passes the bytes to `keep`. A stored path such as
 * `folder/name.type` links the file on disk, its entry in the table of uploads and its address.
 * That table records who owns a file, and `removeAllOf` goes by it.
 */
import { randomUUID } from 'node:crypto';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join, normalize } from 'node:path';

import multipart from '@fastify/multipart';
import serveFolder from '@fastify/static';
import type { FastifyInstance } from 'fastify';

import type { Service } from '../context';
import { callerOf } from '../http/api';
import { UPLOAD_FOLDERS, uploads } from '../records/uploads';
import type { State } from '../state';
import { hasTooManyPixels, MOST_PIXELS, pictureType } from './pictures';

const BIGGEST = 15_000_000;
const SAMPLES = join(__dirname, '..', 'sample', 'pictures');

/** Keeps pictures under names of its own and serves them, with the sample ones, under "/files/". */
export class Files {
  constructor(
    private app: FastifyInstance,
    private state: State,
    private folder: string,
  ) {
    // The folder has to exist before it is given to the static plugin as a root.
    mkdirSync(folder, { recursive: true });
    // Names are never used twice, so a picture can be kept for good.
    const cached = { maxAge: '365d', immutable: true, decorateReply: false };
    // Sample names are fixed, so their content may change under the same address; hence one hour
    // of caching instead of a year. The longer prefix wins over "/files/" in the router.
    // `decorateReply` is off for both, as the plugin can add its reply methods only once.
    app.register(serveFolder, {
      root: SAMPLES,
      prefix: '/files/sample/',
      maxAge: '1h',
      decorateReply: false,
    });
    app.register(serveFolder, { root: folder, prefix: '/files/', ...cached });
  }

  /** Answers the stored path. */
  async keep(userId: string, folder: string, bytes: Buffer, type: string): Promise<string> {
    const path = `${folder}/${randomUUID()}.${type}`;
    await mkdir(join(this.folder, folder), { recursive: true });
    // The file is written before its table entry, so a failed write leaves no entry behind.
    await writeFile(join(this.folder, path), bytes);
    uploads(this.state).set(path, { userId });
    this.state.changed();
    return path;
  }

  /** What is really on the disk, whatever the table of uploads says. */
  paths = () => readdirSync(this.folder, { recursive: true, encoding: 'utf8' });

  /**
   * Finds the files through the table, so call it while the user's entries are still there.
   * `force` passes over files that are already gone.
   */
  removeAllOf(userId: string) {
    for (const [path, owner] of uploads(this.state))
      if (owner.userId === userId) rmSync(join(this.folder, path), { force: true });
  }

  /** The bytes behind a stored path or an address under "/files/", else nothing. */
  async read(address: string): Promise<Buffer | undefined> {
    const path = /(?:^|\/files\/)([a-z_]+\/[\w.-]+)$/.exec(address)?.[1];
    // The pattern lets a name of only dots through: `folder/..` matches but normalizes to `.`, and
    // is turned away here.
    if (!path || normalize(path) !== path) return undefined;
    const file = path.startsWith('sample/') ? join(SAMPLES, path.slice(7)) : join(this.folder, path);
    return readFile(file).catch(() => undefined);
  }

  /** The upload server. */
  takeUploads(service: Service) {
    this.app.register(multipart, { limits: { fileSize: BIGGEST, files: 1 } });
    this.app.post<{ Querystring: { dirName?: string } }>('/uploadApi', async (request, reply) => {
      const refuse = (status: number, msg: string) =>
        reply.code(status).send({ code: status, msg, data: null });
      // Account and folder are checked before the body is read. The folder becomes part of a path
      // on disk, so only a name from the list is accepted.
      const account = callerOf(service, request);
      if (!account) return refuse(401, 'Please sign in.');
      const folder = UPLOAD_FOLDERS.find((name) => name === request.query.dirName);
      if (!folder) return refuse(400, 'There is no such folder.');
      // No file, a broken body and a file above the limit all end as undefined, and so share one
      // answer.
      const bytes = await request
        .file()
        .then((part) => part?.toBuffer())
        .catch(() => undefined);
      if (!bytes) return refuse(400, `This is no whole file of at most ${BIGGEST / 1e6} MB.`);
      // The type, which becomes the file's ending, is judged by the bytes and not by the name or
      // type the client sent.
      const type = pictureType(bytes);
      if (!type) return refuse(415, 'This is no picture.');
      if (hasTooManyPixels(bytes))
        return refuse(413, `This picture has more than ${MOST_PIXELS / 1e6} megapixels.`);
      const fullPath = await this.keep(account.id, folder, bytes, type);
      return { code: 0, msg: '', data: { url: service.callOf(request).picture(fullPath), fullPath } };
    });
  }
}
