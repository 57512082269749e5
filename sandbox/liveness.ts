import { Hono } from 'hono';
import { answerRequest } from './answering';
import { reply } from './handlers';
import { type Scene, sceneIn } from './phone/scenes';

// Credentials that the app must send to the simulated selfie check.

export const livenessKeys = { 'api-key': 'live-key', 'account-id': 'live-account' };

/**
 * Returns the result of the selfie check. `scene` is the scene that the simulated camera has photographed. Pictures of
 * a real camera count as a good selfie.
 */
function examine(scene: Scene = 'face') {
  const faces = { panCard: 1, face: 1, twoFaces: 2, nobody: 0, kit: 0, dark: 1 }[scene];
  const status = scene === 'dark' || scene === 'panCard' ? 'not_optimal' : 'optimal';
  return {
    face_detected: faces > 0,
    multiple_faces_detected: faces > 1,
    face_quality: { status },
    face_coverage: { percentage: 62, status },
    is_live: scene === 'face',
    is_nsfw: false,
  };
}

export const liveness = new Hono();

liveness.post('/v3/tasks/sync/check_photo_liveness/face', async (c) => {
  const { data, ...body } = await c.req.json();
  return answerRequest(c.req.raw, { key: 'liveness', path: c.req.path, body }, () => {
    const isKnown = Object.entries(livenessKeys).every(([name, value]) => c.req.header(name) === value);
    if (!isKnown || c.req.header('authorization-info')) return reply(401);
    return reply(200, { result: examine(sceneIn(data.document1)) });
  });
});
