import { body, del, post, put } from '@/api/operation';
import { resource } from '@/api/resource';

export class UserGroupApi extends resource({
  userGroupApiControllerActivateUserGroup: put('/v1/user-groups/{userGroupId}:activate'),
  userGroupApiControllerAddUserToGroup: post('/v1/user-groups/{userGroupId}/users', {
    addUserToGroupRequest: body(),
  }),
  userGroupApiControllerCreateUserGroup: post('/v1/user-groups', { createUserGroupDto: body() }).json(),
  userGroupApiControllerDeactivateUserGroup: put('/v1/user-groups/{userGroupId}:deactivate'),
  userGroupApiControllerDeleteUserFromGroup: del('/v1/user-groups/{userGroupId}/users/{userId}'),
  userGroupApiControllerExportUserGroupUsersAsCSV: post(
    '/v1/user-groups/{userGroupId}/users:export-csv',
  ).text(),
  userGroupApiControllerUpdateUserGroup: put('/v1/user-groups/{userGroupId}', {
    updateUserGroupDto: body(),
  }).json(),
}) {}
