import { get, required, text } from '@/api/operation';
import { resource } from '@/api/resource';

export class FigmaApi extends resource({
  figmaControllerRandom: get('/v1/figma/random', { resource: required(text) }).withoutToken(),
}) {}
