import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit'
import { createApi } from '@reduxjs/toolkit/query/react'

import { settings } from '@/platform/settings'
import {
  type ContactRequest,
  type NotificationAction,
  type Page,
  pageOf,
  readAlert,
  readUserSettings,
  type UserNotification,
  type UserSettings,
} from '@/services/records/social'

import { sendWithRetry } from './sendChange'
import { path, serviceBaseQuery } from './serviceBaseQuery'

const tag = (id: string) => ({ type: 'Notifications' as const, id })
/** Tag of every notification list, whatever its page. */
const anyList = tag('PARTIAL-LIST')

type Store = {
  dispatch: (patch: ThunkAction<unknown, never, unknown, UnknownAction>) => unknown
  getState: () => unknown
}

const markAnswered = ({ dispatch, getState }: Store, code: string, answer: NotificationAction['Action']): void => {
  const pages = soicalApi.util.selectCachedArgsForQuery(getState() as never, 'getNotifications')
  for (const page of pages) {
    dispatch(
      soicalApi.util.updateQueryData('getNotifications', page, ({ Records }) => {
        for (const alert of Records) if (alert.EntityId === code) alert.ActionType = answer
      }),
    )
  }
}

/** Notifications, answers to them, and the user's settings. */
export const soicalApi = createApi({
  reducerPath: 'socialApi',
  baseQuery: serviceBaseQuery(settings.services.social, { keepsChanges: true }),
  invalidationBehavior: 'immediately',
  tagTypes: ['Notifications'],
  endpoints: build => ({
    getNotifications: build.query<Required<Page<UserNotification>>, { page: number; pageSize: number }>({
      query: ({ page, pageSize }) => ({
        url: path`notification?PageNumber=${page}&PageSize=${pageSize}`,
        read: pageOf(readAlert),
      }),
      providesTags: (reply = { Records: [], TotalRecords: 0 }) => [
        ...reply.Records.map(({ Id }) => tag(Id)),
        ...reply.Records.filter(({ EntityId }) => EntityId).map(({ EntityId }) => tag(EntityId)),
        anyList,
      ],
    }),
    updateNotificationsSeenStatus: build.mutation<unknown, object>({
      query: body => ({ url: 'notification/seen', method: 'POST', body }),
    }),
    updateNotificationAction: build.mutation<unknown, NotificationAction>({
      queryFn: (body, _api, _options, call) =>
        sendWithRetry(call, { url: 'notification/action', method: 'POST', body }),
      // The invitation is answered already, so the notification changes even if this request fails.
      onQueryStarted: ({ Code, Action }, api) => markAnswered(api, Code, Action),
      invalidatesTags: (_reply, _error, { Code }) => [tag(Code), anyList],
    }),
    deleteNotification: build.mutation<unknown, { Id?: string; EntityId?: string }>({
      query: ({ Id = '', EntityId = '' }) => ({
        url: path`notification/?Id=${Id}&EntityId=${EntityId}`,
        method: 'DELETE',
      }),
      invalidatesTags: (_reply, _error, { Id = '', EntityId }) => [tag(EntityId || Id), anyList],
    }),

    updateContact: build.mutation<unknown, { id: string; body: ContactRequest }>({
      query: ({ id, body }) => ({ url: path`contacts/${id}`, method: 'POST', body }),
    }),

    getUserSettings: build.query<UserSettings, void>({
      query: () => ({ url: 'profile/user-settings', read: readUserSettings }),
    }),
    updateUserSettings: build.mutation<unknown, Partial<UserSettings>>({
      query: body => ({ url: 'profile/user-settings', method: 'PUT', body }),
    }),
  }),
})

export const {
  useGetNotificationsQuery,
  useLazyGetNotificationsQuery,
  useUpdateNotificationsSeenStatusMutation,
  useUpdateNotificationActionMutation,
  useDeleteNotificationMutation,
  useUpdateContactMutation,
  useGetUserSettingsQuery,
  useLazyGetUserSettingsQuery,
  useUpdateUserSettingsMutation,
} = soicalApi
