import { body, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class InvitationsApi extends resource({
  invitationApiControllerCreateInvitation: post('/v1/invitations', {
    createInvitationRequest: body(),
  }).json(),
  invitationApiControllerEditInvitation: put('/v1/invitations/{invitationId}', {
    editInvitationRequest: body(),
  }),
}) {}
