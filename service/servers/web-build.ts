import serveFolder from '@fastify/static';
import type { FastifyInstance } from 'fastify';

/** The exported browser build beside the service: any other address is a route of the app. */
export function serveWebBuild(app: FastifyInstance, root: string) {
  app.register(serveFolder, {
    root,
    setHeaders(reply, path) {
      // Names of bundles and pictures carry a hash of what is in them.
      const isHashed = /[.-][0-9a-f]{32}\./.test(path);
      reply.setHeader('Cache-Control', isHashed ? 'public, max-age=31536000, immutable' : 'no-cache');
    },
  });
  app.setNotFoundHandler((request, reply) => {
    const isRoute = request.method === 'GET' && !/\.\w+$/.test(request.url.split('?')[0]!);
    return isRoute ? reply.sendFile('index.html') : reply.code(404).send({ code: 404, msg: 'Not found' });
  });
}
