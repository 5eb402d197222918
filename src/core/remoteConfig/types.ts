/**
 * Describes the captions of the member's screens as nested groups of strings. `Texts` turns a
 * union of names into a record with a required string under each, so a group is declared by
 * listing its names, and `DialogTexts` does so for the parts of a dialog. `RemoteValues` adds the
 * whole under `profile`, a key that `published` accepts and `remoteValue` doesn't, since
 * `settings` has no reader for it. These are types alone: they check nothing of what arrives at
 * run time.
 */
type Texts<Name extends string> = Record<Name, string>;
type DialogTexts = Texts<'modalsTitle' | 'modalsContent' | 'modalsButton'>;

/** The captions of the member's own screens, grouped by screen. */
export interface ProfileTexts {
  /**
   * A text of its own beside the group `myAccount`, not inside it.
   */
  myAccountTitle: string;
  myAccount: {
    userInfo: Texts<'userNumber'>;
    userAvatar: Texts<'editPhoto' | 'chooseLibrary' | 'takePhoto' | 'deletePhoto'>;
    accountOptions: Texts<
      | 'personalInfo'
      | 'personalInfoDescription'
      | 'contactInfo'
      | 'contactInfoDescription'
      | 'myPaymentMethods'
      | 'myPaymentMethodsDescription'
      | 'securityAndPrivacy'
      | 'securityAndPrivacyDescription'
      | 'closeSession'
      | 'closeSessionTitle'
      | 'closeSessionDescription'
      | 'closeSessionConfirm'
      | 'closeSessionCancel'
    >;
  };
  /**
   * A `Texts` record holds nothing but strings, so the two nested groups are joined to it with
   * `&`.
   */
  personalInformation: Texts<
    | 'personalInfo'
    | 'name'
    | 'lastName'
    | 'secondLastName'
    | 'birthdate'
    | 'gender'
    | 'idDoc'
    | 'DNINumber'
    | 'NIENumber'
    | 'passportNumber'
    | 'children'
    | 'childrenLowercase'
    | 'modify'
  > & {
    alertInfo: Texts<'title' | 'description'>;
    userInfoItem: Texts<'notSpecified' | 'years'>;
  };
  modifyPersonalInformation: Texts<
    | 'personalInfo'
    | 'name'
    | 'enterYourName'
    | 'lastName'
    | 'enterYourLastName'
    | 'secondLastName'
    | 'enterYourSecondLastName'
    | 'birthdate'
    | 'birthdatePlaceholder'
    | 'modifyBirthdate'
    | 'velariMail'
    | 'gender'
    | 'choiceAnOption'
    | 'selectGender'
    | 'documentType'
    | 'documentNumber'
    | 'documentNumberExample'
    | 'save'
  > & {
    /** Stored with the member, and recognised by the rules for each document's number. */
    nif: 'NIF';
    /**
     * A literal type like that of `nif`: the compiler refuses any other text in code, though a
     * differing published value would still get through at run time.
     */
    nie: 'NIE';
    passport: 'Pasaporte';
    /**
     * Its `name`, `lastName` and `birthdate` are separate from those of the member's form around
     * it, so changing a caption here leaves the other as it was.
     */
    addChildren: Texts<
      | 'children'
      | 'info'
      | 'add'
      | 'addChild'
      | 'name'
      | 'enterName'
      | 'lastName'
      | 'enterLastName'
      | 'secondLastName'
      | 'enterSecondLastName'
      | 'birthdate'
      | 'birthdatePlaceholder'
      | 'acceptDate'
      | 'cancelDate'
      | 'confirmBtn'
      | 'cancelBtn'
      | 'confirmation'
      /** The child's name follows at once. */
      | 'doYouWantRemove'
      | 'yesRemove'
      | 'noCancel'
    >;
  };
  contactInformation: Texts<
    'contactInformation' | 'email' | 'phoneNumber' | 'address' | 'detail' | 'zipCode' | 'modify'
  >;
  modifyContactInformation: Texts<'contactInformation'>;
  securityAndPrivacy: Texts<'securityAndPrivacyTitle' | 'resetPassword'> & {
    communications: Texts<
      | 'communicationsTitle'
      | 'description'
      | 'brands'
      | 'velari'
      | 'alertCardDescription'
      | 'save'
      | 'modalTitleSuccess'
      | 'modalDescriptionSuccess'
    >;
    /**
     * The option labels are separate names and not a list, so one more option needs a new name
     * here.
     */
    deleteAcccount: Texts<
      | 'deleteAcccountTitle'
      | 'description'
      | 'modalLabel'
      | 'modalPlaceholder'
      | 'modalTitle'
      | 'optionLabel1'
      | 'optionLabel2'
      | 'optionLabel3'
      | 'optionLabel4'
      | 'optionLabel5'
      | 'sendButtonLabel'
      /** Follows the member's address at once. */
      | 'bottomSheetDescription'
      | 'bottomSheetConfirm'
      | 'bottomSheetCancel'
      | 'removingAccount'
    >;
  };
  modalConnectionError: DialogTexts;
  modalDeleteSucceeded: DialogTexts;
  /**
   * Has the button's text alone; unlike the two dialogs above, it offers no title or content to
   * read.
   */
  responseChangeModal: Texts<'modalsButton'>;
}
