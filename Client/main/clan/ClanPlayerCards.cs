/*
 * Shows a player's card in the right column for three cases: a clan member, an applicant and a
 * person from the history. The base class builds the shared card once in OnCreated, with common
 * actions plus those a subclass adds in AddActions. Each later Show stores the subclass's data,
 * and ShowProfile then sets Profile and draws the card. Actions that change the clan ask the
 * server first, and a confirmed answer is carried over to ClanRoles and to the list in the centre,
 * which in turn changes the right column.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>The card of a player in the right column, and his medals in its place.</summary>
public abstract class ClanPlayerPanel : ClanPanel
{
    [FromTemplate] private GUIMainPlayerInfoSub m_playerInfoSubPanel = null!;
    [FromTemplate] private GUIMainMedalsSubPanel m_medalsSubPanel = null!;

    /// <summary>
    /// Null until the first ShowProfile, and kept while the card is hidden. The right manager
    /// compares its id to see whether a repeated call means another person.
    /// </summary>
    public PublicProfile? Profile { get; private set; }

    protected override void OnCreated() => m_playerInfoSubPanel.PreInitialize(GetComponentInParent<UIScrollView>(true)!, AddActions(new PlayerInfoSubActions
    {
        BackAction = OnBackButtonClick,
        GoPrivateAction = () => GUIMainNewChatWindow.Talk(Profile!),
        GoToBattleAction = () => MainUI.Screen.CustomBattleSelectType.ShowWithCheckAssetBundles(Profile!, null),
        ShowMedalsAction = ShowMedals,
    }));

    /// <summary>
    /// Called from OnCreated, before a profile is set. An override should hand over delegates that
    /// read the fields on a click, not values taken at once.
    /// </summary>
    protected abstract PlayerInfoSubActions AddActions(PlayerInfoSubActions actions);

    protected abstract void OnBackButtonClick();

    /// <summary>
    /// Subclasses store their own data before they call this. The medals are hidden because they
    /// may still be open from the player shown before.
    /// </summary>
    protected void ShowProfile(PublicProfile profile)
    {
        Profile = profile;
        SceneObject.SetActive(true);
        m_playerInfoSubPanel.ShowWithBasicInfo(profile);
        m_medalsSubPanel.Hide();
    }

    protected void UpdateActions() => m_playerInfoSubPanel.UpdateActions();

    /// <summary>
    /// Card and medals take turns in the same place. They differ in height, so the column is laid
    /// out again both on opening and on going back.
    /// </summary>
    private void ShowMedals()
    {
        m_playerInfoSubPanel.SetActive(false);
        m_medalsSubPanel.Show(Profile!.Medals, () =>
        {
            m_playerInfoSubPanel.SetActive(true);
            m_medalsSubPanel.Hide();
            ClanPage.Right.Reposition();
        });
        ClanPage.Right.Reposition();
    }
}

/// <summary>A member, of the own clan or of another one.</summary>
public sealed class GUIMainClanPlayerInfo : ClanPlayerPanel
{
    private const int ExcludeText = 1510, TooManyText = 1591, ErrorText = 1948;

    private ClanParticipant m_member = null!;
    /// <summary>
    /// Null means that the card was opened from the list of the own clan.
    /// </summary>
    private PublicClan? m_clanForReturn;

    public void Show(ClanParticipant member, PublicClan? clanForReturn)
    {
        (m_member, m_clanForReturn) = (member, clanForReturn);
        ShowProfile(member.Profile);
    }

    protected override PlayerInfoSubActions AddActions(PlayerInfoSubActions actions)
    {
        (actions.MakeDeputyAction, actions.RemoveFromClanAction) = (OnMakeDeputyClick, OnRemoveClick);
        return actions;
    }

    protected override void OnBackButtonClick()
    {
        if (m_clanForReturn != null)
            ClanPage.Right.ShowClanInfo(m_clanForReturn);
        else
            ClanPage.Right.ShowClanSort();
    }

    private void OnMakeDeputyClick() =>
        MainUI.Ask<ClanAddDeputyAnswer>(new ClanAddDeputyRequest { Profile = Profile }, MainUI.OptionalWithRing, answer =>
        {
            // The clan is checked as well, because the player may no longer have one when the
            // answer comes.
            if (!answer.Confirm || ClanRoles.Clan == null)
                return;
            // ClanRoles works out the deputy from this object, so it is changed before the card's
            // actions are updated.
            ClanRoles.Clan.Deputy = answer.Profile;
            UpdateActions();
        });

    private void OnRemoveClick() => MainUI.Screen.DialogCodeConfirmWindow.Show(isConfirmed =>
    {
        if (isConfirmed)
            MainUI.Ask<ClanExcludeAnswer>(new ClanExcludeRequest { Participant = m_member }, MainUI.OptionalWithRing, OnExcluded);
    }, Texts.Format(ExcludeText, MainUI.NameOf(Profile!)));

    /// <summary>
    /// On success the member count goes down by one, say from 20 to 19, and the row is removed,
    /// which also brings back the sort chooser if the list is in view. The daily limit is an
    /// expected refusal and gets a plain warning; any other refusal is reported as an error and
    /// logged.
    /// </summary>
    private void OnExcluded(ClanExcludeAnswer answer)
    {
        if (answer.Confirm)
        {
            ClanRoles.Count(-1);
            ClanPage.Central.ClanRating.RemoveItem(m_member);
        }
        else if (answer.Status == ClanExcludeAnswer.STATUS_CANT_EXCLUDE_TODAY_ANYMORE)
        {
            MainUI.Warn(Texts.Get(TooManyText));
        }
        else
        {
            MainUI.Fail(Texts.Format(ErrorText, "CLAN_EXCLUDE_ERROR"));
            SCDebug.Error($"The server has not confirmed ClanExclude (status={answer.Status})");
        }
    }
}

/// <summary>Somebody who wants to join.</summary>
public sealed class GUIMainClanPlayerHireInfo : ClanPlayerPanel
{
    private const int AcceptedText = 1515, QuestionText = 1516, DeniedText = 1517, FullText = 1518, GoneText = 1592;

    private ClanIncomingCall m_call = null!;

    public void Show(ClanIncomingCall call)
    {
        m_call = call;
        ShowProfile(call.Profile);
    }

    /// <summary>
    /// Accepting is sent at once, while denying asks for confirmation first.
    /// </summary>
    protected override PlayerInfoSubActions AddActions(PlayerInfoSubActions actions)
    {
        (actions.AcceptClanRequestAction, actions.DenyClanRequestAction) = (() => Decide(ClanCallConfirmationRequest.STATUS_ACCEPT), OnDenyClick);
        return actions;
    }

    /// <summary>
    /// Clearing the choice is enough: the request list's OnChosen then puts its settings panel in
    /// this card's place.
    /// </summary>
    protected override void OnBackButtonClick() => ClanPage.Central.RequestList.ActiveItem = null;

    private void OnDenyClick() =>
        MainUI.Confirm(Texts.Format(QuestionText, MainUI.NameOf(Profile!)), () => Decide(ClanCallConfirmationRequest.STATUS_REJECT));

    private void Decide(sbyte decision) => MainUI.Ask<ClanCallConfirmationAnswer>(
        new ClanCallConfirmationRequest { Profile = Profile, DecisionStatus = decision }, MainUI.OptionalWithRing, OnDecided);

    /// <summary>
    /// A full clan leaves the application in the list, so it can still be decided later. In the
    /// other cases the row goes, even without confirmation, since the application is then treated
    /// as gone. The message follows the decision named in the answer, and the member count rises
    /// only for a confirmed acceptance.
    /// </summary>
    private void OnDecided(ClanCallConfirmationAnswer answer)
    {
        string name = answer.Profile == null ? "" : MainUI.NameOf(answer.Profile);
        if (answer.Status == ClanCallConfirmationAnswer.STATUS_CLAN_IS_FULL)
        {
            MainUI.Warn(Texts.Format(FullText, name));
            return;
        }
        ClanPage.Central.RequestList.RemoveCall(m_call);
        if (answer.Confirm)
            MainUI.Screen.DialogWindow.ShowMessage(
                Texts.Format(answer.DecisionStatus == ClanCallConfirmationRequest.STATUS_ACCEPT ? AcceptedText : DeniedText, name), FeedbackNotificatorHelper.VibroSuccess);
        else
            MainUI.Warn(Texts.Get(GoneText));
        if (answer.Confirm && answer.DecisionStatus == ClanCallConfirmationRequest.STATUS_ACCEPT)
            ClanRoles.Count(1);
    }
}

/// <summary>Somebody whom the history names.</summary>
public sealed class GUIMainClanHistoryPlayerInfo : ClanPlayerPanel
{
    public void Show(PublicProfile profile) => ShowProfile(profile);

    protected override PlayerInfoSubActions AddActions(PlayerInfoSubActions actions) => actions;

    /// <summary>
    /// Leaves the choice of the next panel to the history list.
    /// </summary>
    protected override void OnBackButtonClick() => ClanPage.Central.HistoryList.ActiveItem = null;
}
