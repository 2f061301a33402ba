/*
 * Shows the players waiting for a cooperative partner, in two steps of different weight.
 * SetActualList stores the newest list and only dims or brightens the rows already on screen,
 * while RedrawList builds the rows anew from the stored list. The caller must therefore set the
 * list first and then decide whether to redraw. Each row keeps its candidate, and offers the
 * profile view and an invitation subject to a quota and a cooldown.
 */
namespace com.stonecrow.vyr.scenes.main.gui.quests;

/// <summary>Who seeks a partner. Rows don't move under the pointer: between two redrawings those who have left are only dimmed.</summary>
public sealed class GUIMainCooperativeCandidatesList : SceneComponent, ILocalizable
{
    [FromTemplate] private SceneObject m_itemPrefab = null!, m_headerGo = null!;
    [FromTemplate] private UILabel m_nothingFound = null!, m_headerText = null!;
    [FromTemplate] private UIGrid m_table = null!;

    private List<SkirmishMatchingProfile> m_actualProfiles = [];

    private CellList<GUIMainCooperativeCandidatesListItem> m_items => field ??= new(m_itemPrefab, m_table);

    public bool HasSelfProfile() => Holds(MainUI.Player.Id);

    public void OnLocalizationChange() => MainUI.Caption((m_nothingFound, 41040), (m_headerText, 2257));

    /// <summary>
    /// With rows A, B and C on screen and a new list of A, C and D, B is dimmed and D stays unseen
    /// until RedrawList. If B is back in the following list, its row brightens again. Null counts
    /// as an empty list.
    /// </summary>
    public void SetActualList(List<SkirmishMatchingProfile>? candidates)
    {
        m_actualProfiles = candidates ?? [];
        foreach (var row in m_items.Shown)
            row.MakeShaded(!Holds(row.Profile.Profile.Id));
    }

    public void RedrawList()
    {
        m_nothingFound.SetActive(m_actualProfiles.Count == 0);
        m_headerGo.SetActive(m_actualProfiles.Count > 0);
        m_items.Fill(m_actualProfiles, (row, candidate) => row.Initiate(candidate));
    }

    protected override void OnCreated()
    {
        OnLocalizationChange();
        RedrawList();
    }

    /// <summary>
    /// Searches the stored list and not the rows, so a player can be held here before having a row.
    /// </summary>
    private bool Holds(int profileId) => m_actualProfiles.Exists(candidate => candidate.Profile.Id == profileId);
}

public sealed class GUIMainCooperativeCandidatesListItem : SceneComponent
{
    private const int NoInvitationsText = 2104;
    private const float Dimmed = 0.3f;

    [FromTemplate] private UILabel m_name = null!, m_clan = null!, m_rank = null!, m_winCount = null!, m_totalCount = null!;
    [FromTemplate] private GUIMainAvatar m_avatar = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private GUIMainActionButton m_buttonInfo = null!, m_buttonToBattle = null!;
    [FromTemplate] private UIWidget m_content = null!;

    /// <summary>
    /// Null until Initiate has run, so MakeShaded must not be called before it.
    /// </summary>
    public SkirmishMatchingProfile Profile { get; private set; } = null!;

    public void Initiate(SkirmishMatchingProfile candidate)
    {
        // Profile is set first because MakeShaded, called at the end, reads it to recognize the
        // player's own row.
        var player = (Profile = candidate).Profile;
        (m_name.Text, m_clan.Text, m_rank.Text) = (MainUI.NameOf(player), MainUI.NameOf(player.Clan), player.Rank.Id.ToString());
        (m_winCount.Text, m_totalCount.Text) = (candidate.Wins.ToString(), "/" + candidate.Battles);
        // Three wins in five battles read "3" and "/5"; without battles both labels are hidden
        // instead of showing "0/0".
        m_winCount.SetActive(candidate.Battles > 0);
        m_totalCount.SetActive(candidate.Battles > 0);
        m_avatar.Initiate(player);
        m_flag.SpriteName = ClientContext.GetCountryFlag(player.Fraction);
        MakeShaded(false);
    }

    /// <summary>
    /// Sets every state both ways, so it can be called repeatedly on the same row. The quota is
    /// read here, and the button keeps that result until the next call.
    /// </summary>
    public void MakeShaded(bool isShaded)
    {
        var skirmish = ClientMainContext.SkirmishUserConfiguration;
        m_content.Alpha = isShaded ? Dimmed : 1;
        if (isShaded)
            m_buttonInfo.ShowHidden();
        else
            m_buttonInfo.Show(() => LuaManager.Instance.OpenProfileView(Profile.Profile.Id));
        // Nobody can invite himself or a candidate who has left. With the quota used up, say 3
        // sent of 3, the button looks locked but still explains why on a click.
        if (isShaded || Profile.Profile.Id == MainUI.Player.Id)
            m_buttonToBattle.ShowHidden();
        else if (skirmish.SentAlready < skirmish.InvitationSend)
            m_buttonToBattle.Show(OnToBattleClick);
        else
            m_buttonToBattle.ShowHiddenWithAction(() => MainUI.Hint(Texts.Get(NoInvitationsText)));
    }

    private void OnToBattleClick()
    {
        // Checked at the click and not when the button is drawn, since the cooldown runs out while
        // the row stays as it is.
        double sinceLast = (Utils.ServerDateTimeNow - ClientMainContext.LastTrainingBattleCancel).TotalSeconds;
        // The elapsed time is cut to whole seconds, which rounds the wait up: with a cooldown of
        // 30 and 12.7 seconds gone, 18 are announced.
        if (sinceLast >= GUICooperativeCdUtil.INVITE_PLAYER_CD)
            MainUI.Screen.SkirmishBattleDialog.Show(Profile.Profile, returnToBattleSelect: false);
        else
            MainUI.Warn(InviteCooldown.WaitText(GUICooperativeCdUtil.INVITE_PLAYER_CD - (int)sinceLast));
    }
}
