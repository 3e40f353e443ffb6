/*
 * Sends each change of the own profile to the server and hands the answer on to the profile state.
 * Most workers return the payload of their SUCCESS and leave it to inTurn or latest to put it; two
 * put it themselves, because a callback has to run after it. Where the server answers a change
 * with nothing, the sent data or an empty object mostly stands in.
 */
import { call, put } from 'typed-redux-saga';
import { api } from '../../services/api';
import { action, inTurn, latest } from '../requests';
import * as own from './actions';

/** What the member changes of the own profile. Each family goes in turn, so that no change is lost to the next one. */
export const profileChangeWorkers = [
  inTurn(own.UPDATE_PROFILE, function* ({ data, router }) {
    yield* put(action(own.UPDATE_PROFILE.SUCCESS, { data: (yield* call(api.updateMyProfile, data)) ?? data }));
    // Reached only when the call did not throw, and after the SUCCESS, so the callback finds the
    // change in the state.
    router?.();
  }),
  inTurn(own.UPDATE_NAME, function* ({ params }) {
    return { data: (yield* call(api.updateName, params)) ?? params };
  }),
  inTurn(own.UPDATE_AFFLIATION, function* ({ data, router }) {
    yield* put(action(own.UPDATE_AFFLIATION.SUCCESS, { data: (yield* call(api.UpdateMyAffiliation, data)) ?? data }));
    router?.();
  }),
  inTurn(own.UPDATE_MY_DEGREES, function* ({ data }) {
    const { MainDegree, OtherDegrees } = data;
    // The server gets just the name of the main degree, undefined when there is none, while the
    // state gets the whole `data`.
    yield* call(api.setMyDegrees, { MainDegree: MainDegree?.Name, OtherDegrees });
    return { data };
  }),
  inTurn(own.UPDATE_AVATAR, function* ({ source }) {
    return { result: (yield* call(api.uploadMyAvatar, source)) ?? {} };
  }),
  inTurn(own.UPDATE_AVATAR_DATA, function* ({ source }) {
    return { result: (yield* call(api.uploadMyAvatarData, source)) ?? {} };
  }),

  inTurn(
    own.SAVE_MY_EXPERTISE,
    function* ({ data }) {
      // The key below puts saving and deleting in one queue; with separate ones a late saving
      // could bring back a deleted text.
      return { result: (yield* call(api.saveMyExpertise, { Expertise: data })) ?? {} };
    },
    () => 'Expertise',
  ),
  inTurn(
    own.DELETE_MY_EXPERTISE,
    function* () {
      yield* call(api.deleteMyExpertise);
      return {};
    },
    () => 'Expertise',
  ),
  inTurn(
    own.SAVE_MY_RESEARCH_AREA,
    function* ({ data }) {
      return { result: (yield* call(api.saveMyResearchArea, { Area: data })) ?? {} };
    },
    () => 'Area',
  ),
  inTurn(
    own.DELETE_MY_RESEARCH_AREA,
    function* () {
      yield* call(api.deleteMyResearchArea);
      return {};
    },
    () => 'Area',
  ),

  inTurn(own.UPDATE_CERTIFICATE, function* ({ source, params }) {
    const { uploadMutipleImages } = yield* call(() => import('../../services/uploads/uploadFiles'));
    // Must come first: if it throws, the certificate naming these pictures is not handed in.
    yield* call(uploadMutipleImages, source);
    return { result: (yield* call(api.uploadMyCertificate, params)) ?? {} };
  }),
  inTurn(own.UPDATE_CERTIFICATE_DATA, function* ({ params }) {
    return { result: (yield* call(api.uploadMyCertificateData, params)) ?? {} };
  }),
  latest(own.GET_SERVICE_AUTH_SAMPLE_IMGS, function* () {
    return { files: (yield* call(api.getServiceAuthSampleImgs))?.Files };
  }),
  inTurn(own.UPLOAD_SERVICE_AUTH_DATA, function* ({ payload }) {
    return { result: (yield* call(api.uploadServiceAuthData, payload)) ?? {} };
  }),
  inTurn(own.SET_SIGNATURE, function* ({ img }) {
    // An answer of null becomes undefined, as the optional `result` asks.
    return { result: (yield* call(api.setSignature, { SignatureFile: img })) ?? undefined };
  }),
  latest(own.GET_MY_SIGNATURE, function* ({ sId }) {
    return { data: (yield* call(api.getMySignature, { sId })) ?? undefined };
  }),
];
