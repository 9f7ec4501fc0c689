import { body, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class EventSettingTemplateApi extends resource({
  eventSettingTemplateApiControllerCreateEventSettingTemplate: post('/v1/event-setting-templates', {
    createEventSettingTemplateRequest: body(),
  }).json(),
  eventSettingTemplateApiControllerEditEventSettingTemplate: put('/v1/event-setting-templates/{templateId}', {
    editEventSettingTemplateRequest: body(),
  }),
}) {}
