/*
 * Holds one group's saved values next to the drafts that the user is editing. load fills the saved
 * values, the setters write the drafts, and save sends the drafts and takes the saved values from
 * the answer. A save that throws leaves the form open, and isStillHere, taken when the save
 * starts, decides how the failure is told. Changes that matter to the groups behind this screen
 * are passed on by refreshing storeGroups, which the params may lack.
 */
import { makeAutoObservable } from 'mobx';
import { askAboutGroup, RemovedFromGroupError } from '@/core/groups/askAboutGroup';
import { whatsAppInviteToGroup } from '@/core/groups/whatsAppInviteToGroup';
import { t } from '@/core/i18n/t';
import { httpCall } from '@/core/server/httpCall';
import { whyFailed } from '@/core/server/whyFailed';
import { createStoreContext } from '@/core/state/createStoreContext';
import { Load } from '@/core/state/Load';
import { OneAtATime } from '@/core/state/OneAtATime';
import { saveLatest } from '@/core/state/saveLatest';
import { newsOf } from '@/core/toast/newsOf';
import { getFailureText, showFailureToast } from '@/core/toast/showFailureToast';
import { showToast } from '@/core/toast/showToast';
import { tidyText } from '@/core/validation/tidyText';
import type { ParamsOf } from '@/navigation/params';
import { rememberScreen } from '@/navigation/rememberScreen';
import { routes } from '@/navigation/routes';
import type { RootStore } from '@/shell/RootStore';
import type { GroupMember } from '../contract';
import { returnToGroups } from '../GroupsOwner';
import { LeaveGroup } from '../leave/LeaveGroup';

type Params = ParamsOf<typeof routes.GROUP_DETAILS>;

/** One of the user's groups: its name, its description and its members. */
export class StoreGroupDetails {
  groupName = '';
  groupDescriptionText = '';
  isInEdit = false;
  /** Empty until the user types a name. The server reads an empty name as "unchanged". */
  groupNameNew = '';
  /**
   * Unlike the name's draft, this one starts as a copy of the saved description and is kept
   * exactly as typed.
   */
  groupDescriptionTextNew = '';
  nameError = '';

  readonly load = new Load(
    'getScreenData - screenGroupDetails',
    () => httpCall('screens/groupDetails/getData', { groupId: this.params.groupId }),
    ({ name = '', description = '' }) => {
      this.groupName = name;
      this.groupDescriptionText = description;
      // A refresh can arrive in the middle of editing and must not replace the typed description.
      // The name needs no such guard, because its draft is never filled from an answer.
      if (!this.isInEdit) this.groupDescriptionTextNew = description;
    },
  );

  readonly save = new OneAtATime(
    'saveChanges - screenGroupDetails',
    async () => {
      // The field already shows the error, so the form simply stays open and nothing is sent.
      if (this.nameError) return;
      this.isStillHere = rememberScreen();
      await this.saveChanges();
      // Reached when saveChanges() has not thrown. A failure skips it and goes to the callback
      // below with the drafts untouched.
      this.setIsInEdit(false);
    },
    // The form stays open on what was typed, and saving the same again is harmless.
    (error) => {
      const text = getFailureText(error, 'groupDetails:saveFailed');
      // Someone who has left the screen needs the group's name in the toast to know what it is
      // about. Those still here are told of a removal in its own words, and of other failures in
      // the usual way.
      if (!this.isStillHere()) showToast(newsOf(this.groupName, text), 'error', true);
      else if (error instanceof RemovedFromGroupError) showToast(t('Groups:noLongerMember'), 'error', true);
      else showFailureToast(error, 'groupDetails:saveFailed', 'Common:failed.noAnswer');
      this.tellIfRemoved(error);
    },
  );

  /**
   * Someone who has already gone on must not be moved to another screen, so for them the groups
   * are just refreshed.
   */
  readonly leaving = new LeaveGroup((isStillHere) => {
    if (isStillHere) returnToGroups(this.params, isStillHere);
    else void this.params.storeGroups?.refresh(this.params.groupId);
  });

  private isStillHere = () => true;

  constructor(
    readonly rootStore: RootStore,
    readonly params: Params,
  ) {
    // autoBind lets the card and the list pass methods such as setGroupNameNew as bare callbacks
    // without losing "this".
    makeAutoObservable<this, 'isStillHere'>(
      this,
      { rootStore: false, params: false, isStillHere: false },
      { autoBind: true },
    );
  }

  get groupMembers(): GroupMember[] {
    return this.load.data?.groupMembers ?? [];
  }

  /**
   * Reads as not allowed until the data has arrived, and also when the answer names no features.
   */
  get isAllowedToLeave(): boolean {
    return Boolean(this.load.data?.groupFeatures?.LEAVE_GROUP);
  }

  /** Whether the user may invite others to join. */
  get isAllowedToJoin(): boolean {
    return Boolean(this.load.data?.groupFeatures?.ADD_FRIEND);
  }

  /**
   * The failure is read from load.error once the run has ended, so a refused load also refreshes
   * the groups behind.
   */
  async onMount() {
    await this.load.run();
    this.tellIfRemoved(this.load.error);
  }

  setIsInEdit(isInEdit: boolean) {
    this.isInEdit = isInEdit;
    // The fields open on what is saved, so nothing typed earlier must be sent unseen.
    this.groupNameNew = '';
    this.groupDescriptionTextNew = this.groupDescriptionText;
    this.nameError = '';
  }

  /**
   * An empty draft has two meanings, told apart by nameError: untouched, it has no error and may
   * be sent as "unchanged"; emptied by the user, it has one, which blocks the save. For example,
   * two blanks are tidied to an empty name and set the error, and typing "Gate" clears it.
   */
  setGroupNameNew(text: string) {
    this.groupNameNew = tidyText(text);
    this.nameError = this.groupNameNew ? '' : t('newGroup:newGroup.errorText.noName');
  }

  setGroupDescriptionTextNew(text: string) {
    this.groupDescriptionTextNew = text;
  }

  async onPressInviteFriend() {
    const { segmentId } = this.rootStore.userInfoStore;
    const password = this.load.data?.password;
    await whatsAppInviteToGroup(this.params.groupId, password, this.groupName, segmentId, rememberScreen());
  }

  /** Someone who was removed from the group is told, and must not come back to its board. */
  private tellIfRemoved(error: unknown) {
    if (whyFailed(error) === 'refused') void this.params.storeGroups?.refresh();
  }

  private async saveChanges() {
    if (this.groupNameNew === this.groupName && this.groupDescriptionTextNew === this.groupDescriptionText) return;

    // Taken before saving, because each answer overwrites groupName and the comparison at the end
    // needs the earlier one.
    const oldName = this.groupName;
    // The drafts are read through a function, so what is typed during a request can still be
    // picked up. With the description "Noon, by the gate" under way and an empty name, typing
    // "Gate Walkers" leads to a second request that holds both.
    await saveLatest(
      () => ({ name: this.groupNameNew, description: this.groupDescriptionTextNew }),
      async (newDetails) => {
        const { groupId } = this.params;
        const answer = await askAboutGroup(groupId, () =>
          httpCall('screens/groupDetails/setGroupDetails', { groupId, newDetails }),
        );
        // An empty value in the answer leaves the saved one standing, here and for the
        // description.
        this.groupName = answer.newName || this.groupName;
        this.groupDescriptionText = answer.newDescription || this.groupDescriptionText;
      },
    );
    // A blank draft beside a description that is still there means the server kept the old text.
    // This has to run before setIsInEdit() copies the saved description over the draft.
    if (!tidyText(this.groupDescriptionTextNew) && this.groupDescriptionText)
      showToast(t('groupDetails:descriptionKept'), undefined, true);
    // The groups behind this screen show the name too.
    if (this.groupName !== oldName) void this.params.storeGroups?.refresh();
  }
}

export const [GroupDetailsStoreProvider, useGroupDetailsStore] = createStoreContext(
  (rootStore, { params }: { params: Params }) => new StoreGroupDetails(rootStore, params),
);
