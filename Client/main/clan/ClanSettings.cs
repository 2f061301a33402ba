/*
 * Lets the leader set who may apply and what his deputy may do, remove the deputy, hand the clan
 * over or disband it. Show sets the buttons from the clan known locally and then asks the server,
 * whose answer fills in the checkboxes, the lowest rank and the disband button. Each later change
 * sends its own request, and most controls then take the state from the answer. Confirmed changes
 * are also written to ClanRoles.Clan or passed to MainUI.Screen.Clans, so that the rest of the
 * client follows.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>What only the leader decides: who may apply, what his deputy may do, and how the clan goes on without him.</summary>
public sealed class GUIMainClanSettings : ClanPanel, ILocalizable
{
    private const int SearchingText = 1954, ErrorText = 1948;
    private const int RemoveDeputyText = 1541, ToDeputyText = 1543, ToBestText = 1544, DismissText = 1545;

    [FromTemplate] private UILabel m_recrutingHeader = null!, m_recrutingDescription = null!, m_levelHeader = null!, m_deputyHeader = null!, m_disbandDescription = null!;
    [FromTemplate] private GUIMainCheckboxText m_recruting = null!, m_deputyRecruiting = null!, m_deputyKick = null!;
    [FromTemplate] private GUIMainClanSettingsChangeLevel m_changeLevel = null!;
    [FromTemplate] private GUIMainActionButton m_deputyRemove = null!, m_changeLeader = null!, m_disbandButton = null!;

    /// <summary>Null until the server has told them.</summary>
    private ClanRights? m_deputyRights;

    public void Show()
    {
        SceneObject.SetActive(true);
        // Stays hidden until the answer tells whether the clan may be disbanded.
        m_disbandButton.ShowHidden();
        m_deputyRemove.OfferOrGrey(ClanRoles.HasDeputy ? OnRemoveDeputyClick : null);
        // A clan with an Amount of 1 has nobody to hand it to.
        m_changeLeader.OfferOrGrey(ClanRoles.Clan.Amount > 1 ? OnChangeLeaderClick : null);
        MainUI.AskWhenFree<ClanSettingsAnswer>(this, new ClanSettingsRequest(), OnMessageClanSettingsAnswerReceived);
    }

    public void OnLocalizationChange()
    {
        MainUI.Caption((m_recrutingHeader, 1576), (m_recrutingDescription, 1579), (m_levelHeader, 1577), (m_deputyHeader, 1580), (m_disbandDescription, 1584));
        m_recruting.Localize(Texts.Get(1578));
        m_deputyRecruiting.Localize(Texts.Get(1581));
        m_deputyKick.Localize(Texts.Get(1582));
        m_deputyRemove.SetText(0, Texts.Get(1538));
        m_changeLeader.SetText(0, Texts.Get(1539));
        m_disbandButton.SetText(0, Texts.Get(1540));
    }

    protected override void OnCreated()
    {
        OnLocalizationChange();
        m_recruting.Initiate(OnChangeRecrutingActionClick);
        m_deputyRecruiting.Initiate(isChecked => ChangeRights(rights => rights.JoinAvailable = isChecked));
        m_deputyKick.Initiate(isChecked => ChangeRights(rights => rights.ExcludeAvailable = isChecked));
    }

    /// <summary>
    /// Runs the action only after the code dialog has been confirmed; a cancelled dialog changes
    /// nothing.
    /// </summary>
    private static void AskForCode(int question, Action onConfirmed) => MainUI.Screen.DialogCodeConfirmWindow.Show(isConfirmed =>
    {
        if (isConfirmed)
            onConfirmed();
    }, Texts.Get(question));

    /// <summary>Nobody gives up his clan in the middle of a search.</summary>
    private static void AskUnlessSearching(int question, Action onConfirmed)
    {
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else
            AskForCode(question, onConfirmed);
    }

    private void OnMessageClanSettingsAnswerReceived(ClanSettingsAnswer answer)
    {
        m_disbandButton.OfferOrGrey(answer.Dismiss ? OnDisbandActionClick : null);
        m_recruting.ChangeValue(answer.AvailableJoin);
        // Without a rank in the answer the level list keeps what it shows.
        if (answer.CallerRank != null)
            m_changeLevel.Initiate(answer.CallerRank);
        ShowRights(answer.DeputyRights);
    }

    /// <summary>
    /// Null means that the answer carries no rights, and what is known stays in force.
    /// </summary>
    private void ShowRights(ClanRights? rights)
    {
        if (rights == null)
            return;
        m_deputyRights = rights;
        m_deputyRecruiting.ChangeValue(rights.JoinAvailable);
        m_deputyKick.ChangeValue(rights.ExcludeAvailable);
    }

    /// <summary>
    /// The box has already changed when the request goes out. If ticking it is refused, it goes
    /// back from true to false; if confirmed, it takes the value in the answer.
    /// </summary>
    private void OnChangeRecrutingActionClick(bool isOpen) =>
        MainUI.Ask<ClanCallAvailabilityAnswer>(new ClanCallAvailabilityRequest { CallAvailable = isOpen }, MainUI.OptionalWithRing,
            answer => m_recruting.ChangeValue(answer.Confirm ? answer.CallAvailable : !isOpen));

    /// <summary>
    /// A click before the rights are known sends nothing. Afterwards the flag is changed in the
    /// stored object, and the whole object is sent: with JoinAvailable true, ticking the kick box
    /// sends both flags as true, so neither change wipes out the other.
    /// </summary>
    private void ChangeRights(Action<ClanRights> change)
    {
        if (m_deputyRights == null)
            return;
        change(m_deputyRights);
        MainUI.Ask<ClanRightsUpdateAnswer>(new ClanRightsUpdateRequest { Rights = m_deputyRights }, MainUI.OptionalWithRing, answer =>
        {
            ShowRights(answer.Rights);
            // Comes after ShowRights, which may have replaced m_deputyRights. MayAdmit and
            // MayExclude read the rights from the clan.
            ClanRoles.Clan?.DeputyRights = m_deputyRights;
        });
    }

    /// <summary>
    /// Needs the code but, unlike handing over or disbanding, is not blocked by a search.
    /// </summary>
    private void OnRemoveDeputyClick() => AskForCode(RemoveDeputyText, () =>
        MainUI.Ask<ClanRemoveDeputyAnswer>(new ClanRemoveDeputyRequest(), MainUI.OptionalWithRing, answer =>
        {
            if (!answer.Confirm || ClanRoles.Clan == null)
                return;
            // With the leader in the deputy's place both ids are equal, so HasDeputy becomes
            // false.
            ClanRoles.Clan.Deputy = ClanRoles.Clan.Leader;
            m_deputyRemove.ShowHidden();
        }));

    /// <summary>
    /// The question is picked at the click, so it fits a deputy who was named or removed since the
    /// panel was opened.
    /// </summary>
    private void OnChangeLeaderClick() => AskUnlessSearching(ClanRoles.HasDeputy ? ToDeputyText : ToBestText, () =>
        MainUI.Ask<ClanChangeLeaderAnswer>(new ClanChangeLeaderRequest(), MainUI.OptionalWithRing, answer =>
        {
            if (answer.Confirm)
                MainUI.Screen.Clans.SetLeader(answer.Profile);
        }));

    /// <summary>
    /// Confirmation makes the client leave the clan; any other answer shows an error and logs the
    /// status.
    /// </summary>
    private void OnDisbandActionClick() => AskUnlessSearching(DismissText, () =>
        MainUI.Ask<ClanDismissAnswer>(new ClanDismissRequest(), MainUI.OptionalWithRing, answer =>
        {
            if (answer.Confirm)
            {
                MainUI.Screen.Clans.Leave();
                return;
            }
            MainUI.Fail(Texts.Format(ErrorText, "CLAN_DISBAND_ERROR"));
            SCDebug.Error($"The server has not confirmed ClanDismiss (status={answer.Status})");
        }));
}

/// <summary>The lowest rank of those who may apply.</summary>
public sealed class GUIMainClanSettingsChangeLevel : SceneComponent, ILocalizable
{
    /// <summary>
    /// The ranks offered as a lower limit. They are ids, not positions, and they become the keys of
    /// the dropdown.
    /// </summary>
    private static readonly int[] rankIds = [4, 7, 10, 13, 16, 19, 22];

    [FromTemplate] private UIDropdownScrollList m_levelsList = null!;

    private int m_currentLevel;

    public void Initiate(ProfileRank rank)
    {
        // Set before the dropdown moves, so that a change event from it would find no difference
        // and send nothing back to the server.
        m_currentLevel = rank.Id;
        m_levelsList.SetCurIndex(rank.Id, false);
    }

    public void OnLocalizationChange()
    {
        m_levelsList.items = ClientMainContext.Ranks.Where(rank => rankIds.Contains(rank.Id)).ToDictionary(rank => rank.Id, rank => Texts.Expand(rank.Str));
        // The items are keyed by rank id, so the current level is an id as well. At least one
        // known rank must be among rankIds, or First throws.
        m_currentLevel = m_levelsList.items.Keys.First();
        m_levelsList.InitList();
    }

    /// <summary>
    /// Subscribed before the list is first filled, so OnLevelChange has to cope with events that
    /// are no choice of the player.
    /// </summary>
    protected override void OnCreated() => m_levelsList.onChange += OnLevelChange;

    protected override void OnFirstUpdate() => OnLocalizationChange();

    /// <summary>The choice stays, whatever the server says.</summary>
    private void OnLevelChange()
    {
        // Compares rank ids: with 7 stored, picking 10 sends 10 and stores it, and an event that
        // still reports 10 sends nothing.
        if (m_levelsList.GetCurIndex() == m_currentLevel)
            return;
        m_currentLevel = m_levelsList.GetCurIndex();
        MainUI.Ask<ClanCallerRankAnswer>(new ClanCallerRankRequest { Rank = m_currentLevel }, MainUI.OptionalWithRing, _ => { });
    }
}

public sealed class GUIMainClanSettingsDescription() : ClanTextPanel(34, 1588);
