/*
 * Shows the player's own clan and lets its leader change name and emblem. Show and Refresh draw at
 * once from the record in ClanRoles.Clan; enabling the panel also asks the server for fresh
 * figures. The answer updates that record, the treasury, the details and the description in the
 * right column. The basic panel writes into the same clan object that it was given, so other
 * readers of the record see the new figures too.
 */
namespace com.stonecrow.vyr.scenes.main.gui.clan;

/// <summary>The own clan: its figures, and what its leader may change of its looks.</summary>
public sealed class GUIMainClanInfo : ClanPanel
{
    private const int RenamedRecentlyText = 30501, ErrorText = 1948;

    [FromTemplate] private GUIMainClanInfoBasic m_basicInfo = null!;
    [FromTemplate] private UILabel m_clanName = null!;
    [FromTemplate] private UISprite m_clanFlag = null!;
    [FromTemplate] private GUIMainClanInfoSubDetails m_details = null!;
    [FromTemplate] private GUIMainActionButton m_changeNameButton = null!, m_changeEmblemButton = null!;

    public void Show()
    {
        SceneObject.SetActive(true);
        m_details.Initiate();
        Refresh();
    }

    /// <summary>After the player's place in the clan has changed.</summary>
    public void Refresh()
    {
        // ClanRoles.Clan must be set by now, as it is read from here on without a test for null.
        UpdateName();
        m_clanFlag.SpriteName = ClientContext.GetCountryFlag(ClanRoles.Clan.Fraction);
        m_basicInfo.Show(ClanRoles.Clan);
        // Anyone but the leader gets null in place of an action, so Refresh is what gives or takes
        // both buttons after a change of role.
        m_changeNameButton.Offer(ClanRoles.IsLeader ? OnChangeNameButtonClick : null);
        m_changeEmblemButton.Offer(ClanRoles.IsLeader ? OnChangeEmblemButtonClick : null);
    }

    public void UpdateName() => m_clanName.Text = MainUI.NameOf(ClanRoles.Clan);

    public void UpdateEmblem() => m_basicInfo.UpdateEmblem();

    /// <summary>The figures are asked for whenever the panel comes into sight.</summary>
    protected override void OnEnabled()
    {
        // While IsWarm is set, enabling the panel sends nothing.
        if (!ClientMainContext.IsWarm)
            MainUI.AskWhenFree<ClanGetAnswer>(this, new ClanGetRequest(), OnMessageClanInfoAnswerReceived);
    }

    private static void OnChangeNameButtonClick()
    {
        // During the cooldown the player is told so at once, before he has typed a new name.
        if (BackpackUtil.IsProductCooldown(BagConfig.ChangeTeamName, BagConfig.ChangeTeamNameCooTime))
            MainUI.Screen.DialogWindow.ShowMessage(Texts.Get(RenamedRecentlyText));
        else
            MainUI.Screen.ClanChangeNameWindow.Show(ChangeNameType.ChangeTeamName);
    }

    private static void OnChangeEmblemButtonClick() =>
        MainUI.Screen.ChangeClanEmblemWindow.Show(new ChangeEmblemSettings(IsCreateProcess: false, CurrentEmblem: ClanRoles.Clan.Emblem));

    private void OnMessageClanInfoAnswerReceived(ClanGetAnswer answer)
    {
        // He may have lost the clan while the answer was on its way.
        if (ClanRoles.Clan == null)
            return;
        if (!answer.Confirm)
        {
            // After a refusal the figures drawn before stay in place. The player sees a fixed
            // code, and the status goes to the log.
            MainUI.Fail(Texts.Format(ErrorText, "CLAN_INFO_NOT_RECEIVED"));
            SCDebug.Error($"The server has not accepted ClanGetAnswer (status={answer.Status})");
            return;
        }
        m_basicInfo.UpdateInfo(answer);
        m_details.FillInfo(answer);
        // The description comes with this answer but is shown in another column, so it is passed
        // on; null is fine there and brings up the placeholder.
        ClanPage.Right.ClanLeave.ClanInfoDescription.OnChangeDescription(answer.Description);
    }
}

public sealed class GUIMainClanInfoBasic : SceneComponent, ILocalizable
{
    private const int NoDeputyText = 41044;

    [FromTemplate] private UILabel m_creatorText = null!, m_deputyText = null!, m_nameCount = null!, m_nameStars = null!, m_nameWr = null!, m_clanCashName = null!;
    [FromTemplate] private UILabel m_creatorName = null!, m_deputyName = null!, m_playerCount = null!, m_stars = null!, m_wr = null!;
    [FromTemplate] private UILabel m_clanCashCredits = null!, m_clanCashGold = null!, m_clanCashTokens = null!;
    [FromTemplate] private SceneObject m_treasury = null!;
    [FromTemplate] private GUIMainClanEmblem m_emblem = null!;

    /// <summary>
    /// Set by Show, which must run before UpdateEmblem or UpdateInfo. It is the caller's object and
    /// not a copy, so writing to it changes the caller's record.
    /// </summary>
    private PublicClan m_clan = null!;

    public void Show(PublicClan clan)
    {
        m_clan = clan;
        m_creatorName.Text = MainUI.NameOf(clan.Leader);
        // Whether there is a deputy is read from ClanRoles and not from the clan passed in, so
        // this panel fits only the player's own clan.
        m_deputyName.Text = ClanRoles.HasDeputy ? MainUI.NameOf(clan.Deputy) : Texts.Get(NoDeputyText);
        ShowFigures();
        UpdateEmblem();
    }

    public void UpdateEmblem() => m_emblem.Initiate(m_clan);

    /// <summary>The clan itself is told only once a session, so its record takes the new figures.</summary>
    public void UpdateInfo(ClanGetAnswer answer)
    {
        (m_clan.TotalStars, m_clan.Winratio, m_clan.Amount) = (answer.TotalStars, answer.Winratio, answer.ParticipantsAmount);
        // Runs after the record has taken the new figures, because it reads them from there and
        // not from the answer.
        ShowFigures();
        (m_clanCashCredits.Text, m_clanCashGold.Text, m_clanCashTokens.Text) = ($"{answer.Credits}", $"{answer.Gold}", $"{answer.Tokens}");
        // One kind of money is enough to show the treasury: 0, 0 and 0 hide it, a single gold coin
        // brings it up. These sums are not kept in the clan's record, so they come only with an
        // answer.
        m_treasury.SetActive(answer.Credits > 0 || answer.Gold > 0 || answer.Tokens > 0);
    }

    public void OnLocalizationChange() => MainUI.Caption(
        (m_creatorText, 1530), (m_deputyText, 1531), (m_nameCount, 797), (m_nameStars, 905), (m_nameWr, 904), (m_clanCashName, 2166));

    protected override void OnCreated() => OnLocalizationChange();

    /// <summary>
    /// The ratio is taken as a percentage already: 53 becomes 53%, with no multiplying.
    /// </summary>
    private void ShowFigures() => (m_playerCount.Text, m_stars.Text, m_wr.Text) = ($"{m_clan.Amount}", $"{m_clan.TotalStars}", $"{m_clan.Winratio}%");
}
