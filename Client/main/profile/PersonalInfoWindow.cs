/*
 * Fills the profile page for one player, first from the data at hand and then from server answers.
 * Show draws what is known, then asks for the signature, which arrives in GetSign, and for the
 * statistics, which arrive in a callback. Both answers are checked against the player shown at
 * that moment, since the page may have moved on to another. The same window serves the first and
 * the second commander of an account, and m_isUseCamp tells which:
 * GUIMainProfileChangeProfilePanel appears for the second, LevelRankInfo for the first. m_profile
 * is null until the first Show, so the code that can run earlier has to allow for that.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui.profile;

/// <summary>Who a player is: name, level, clan and signature, and what he has won. His own can be changed here.</summary>
public sealed class PersonalInfoWindow : SceneComponent, ILocalizable
{
    private const int SearchingText = 1954, RankNeededText = 1955, RecentlyRenamedText = 30501, ChatRulesText = 819, DaysText = 44060, GamePictureText = 420004;
    private const string CopiedText = "复制成功", NoClanText = "未加入战队", NoSignatureText = "签名:这个人很懒什么也没留下";

    [FromTemplate] private PlayerIconItem m_iconItem = null!;
    [FromTemplate] private UISprite m_flag = null!;
    [FromTemplate] private UILabel m_nickName = null!, m_lvText = null!, m_lvExpText = null!, m_clan = null!, m_idText = null!, m_gameDay = null!, m_sign_label = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private UITextField m_sign_input = null!;
    [FromTemplate] private SceneObject m_copy = null!, m_change_name = null!, m_edit_sign = null!, m_redDot = null!;
    [FromTemplate] private GUIMainProfileChangeProfilePanel m_changeProfileObj = null!;
    [FromTemplate] private GUIMainProfileDetailsSkirmish m_detailsSkirmish = null!;
    [FromTemplate] private GUIMainProfileDetailsCampaign m_detailsCampaign = null!;
    [FromTemplate] private GUIMainProfileDetailsWorldWar m_detailsWorldWar = null!;
    [FromTemplate] private LevelRankInfo m_rankInfo = null!;
    private PublicProfile m_profile = null!;
    /// <summary>
    /// The signature as it was written, without escaping or the placeholder. Editing starts from
    /// here and not from the label, so neither gets into the input.
    /// </summary>
    private string m_sign = "";
    private bool m_isUseCamp;

    /// <summary>A new name is written here.</summary>
    public UILabel NameValue => m_nickName;

    /// <summary>
    /// Compared afresh at each reading, so it follows both the profile shown and the commander
    /// being played.
    /// </summary>
    private bool IsOwn => m_profile.Id == MainUI.Player.Id;

    private static GUIMainProfileWindow Window => MainUI.Screen.GUIDispatcher.ProfileWindow!;

    /// <param name="isFirst">False for the account's other commander, whom one can play from here.</param>
    public void Show(PublicProfile profile, bool isFirst)
    {
        (m_profile, m_isUseCamp) = (profile, isFirst);
        SceneObject.SetActive(true);
        m_iconItem.AddListener(OnClickHead);
        // Needs the two fields set above. The handler doesn't read its arguments, so null will do.
        UpdateRedDot(null);
        ShowPerson();
        ShowLevel();
        m_copy.SetActive(isFirst);
        m_change_name.SetActive(IsOwn);
        // Closes an input left open by the last showing. GetSign drops answers while the input is
        // open, so this player's signature would otherwise be lost.
        StopEditing();
        // Clears the last player's signature; the placeholder stands until the answer comes.
        ShowSign("");
        Module.GETSELFSIGN(profile.Id);
        if (isFirst)
            m_changeProfileObj.Hide();
        else
            m_changeProfileObj.Show();
        m_rankInfo.Show(profile, isFirst);
        // A blank answer wipes the last player's figures while the real ones are on their way.
        ShowStatistics(new());
        MainUI.AskWhenFree<ProfileStatisticsAnswer>(this, new ProfileStatisticsRequest { Profile = profile }, answer =>
        {
            // If B is opened while the answer for A is under way, A's figures are dropped here. An
            // answer without a profile gives null, which equals no id, and is dropped too.
            if (answer.Profile?.Id != m_profile.Id)
                return;
            // Written into the object that the caller passed in, so whoever else holds that
            // profile sees the new medals as well.
            m_profile.Medals = answer.Profile.Medals;
            // The first call drew the medals known before the answer, so the list is drawn again.
            m_rankInfo.Show(m_profile, m_isUseCamp);
            ShowStatistics(answer);
        });
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnLocalizationChange()
    {
        // The language can change before the first Show, when there is no player to draw.
        if (m_profile != null)
            ShowPerson();
    }

    /// <summary>
    /// The first obstacle found is the one reported: a running search, then too low a rank, then a
    /// recent renaming. The click is tracked even when the renaming is refused.
    /// </summary>
    public void ChangeName()
    {
        Track(CustomEvent.panel_change_name_click);
        if (MainUI.Map.SearchingPvp)
            MainUI.Hint(Texts.Get(SearchingText));
        else if (MainUI.Player.Rank.Id < ClientMainContext.RankChangeNameMin.Id)
            ShowRankNeeded(ClientMainContext.RankChangeNameMin);
        else if (BackpackUtil.IsProductCooldown(BagConfig.ChangeName, BagConfig.ChangeNameCooTime))
            MainUI.Warn(Texts.Get(RecentlyRenamedText));
        else
            OpenRenaming();
    }

    public void EditSignStart()
    {
        Track(CustomEvent.panel_sign_modify_click);
        m_sign_label.SetActive(false);
        m_edit_sign.SetActive(false);
        m_sign_input.SetActive(true);
        m_sign_input.Value = m_sign;
        // Needed for the input to stay: OnUpdate closes one that is visible but not selected.
        m_sign_input.IsSelected = true;
    }

    public void UpdateHeadIcon() => m_iconItem.IniWithProfile(m_profile);

    /// <summary>An empty signature changes nothing.</summary>
    public void EditSignFinish()
    {
        // Trimmed first, so a signature of nothing but spaces counts as empty.
        var text = m_sign_input.Value.Trim();
        // The input has to be closed before the answer to the request below arrives, because
        // GetSign ignores answers while it is open.
        StopEditing();
        if (text == "" || text == m_sign)
            return;
        // Shown at once, without waiting for the server; the answer then overwrites it.
        ShowSign(text);
        Module.SETSELFSIGN(text);
        // The server may have kept less of it.
        Module.GETSELFSIGN(m_profile.Id);
    }

    public void OnClickCopy()
    {
        // Copies the plain name from the profile, not the label's text, which MainUI.NameOf may
        // have dressed up.
        ZintraManager.CopyTextToClipboard(m_profile.Name);
        Track(CustomEvent.panel_name_copy_click);
        MainUI.Say(FixedTexts.Get(CopiedText));
    }

    /// <summary>
    /// The listeners stay from creation to destruction, also while the page is hidden or was never
    /// shown. GetSign therefore tests m_profile for null, and UpdateRedDot stops at m_isUseCamp,
    /// which is false until a Show sets it.
    /// </summary>
    protected override void OnCreated()
    {
        m_sign_input.Submitted = EditSignFinish;
        EventManager.AddListener(EventID.GetSign, GetSign);
        EventManager.AddListener(EventID.UpdateFrameRedDot, UpdateRedDot);
    }

    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.GetSign, GetSign);
        EventManager.SafeRemoveListener(EventID.UpdateFrameRedDot, UpdateRedDot);
    }

    /// <summary>Escape and a click elsewhere end the writing.</summary>
    protected override void OnUpdate()
    {
        // Text left this way is not saved: m_sign is untouched and the label still holds the old
        // signature. Saving happens in EditSignFinish, through Submitted.
        if (m_sign_input.SceneObject.ActiveSelf && !m_sign_input.IsSelected)
            StopEditing();
    }

    private static void Track(string parameter) => MainTracking.Report(CustomEvent.panel_self_profile_baseinfo_event_id, parameter);

    private static void ShowRankNeeded(ProfileRank rank) =>
        MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankNeededText, Texts.Expand(rank.Str)), rank);

    private static void OpenRenaming()
    {
        MainUI.Screen.ChangeNameDialog.Show(
            ChangeNameType.ChangePlayerName, () => Track(CustomEvent.panel_change_name_sure_click), () => Track(CustomEvent.panel_change_name_close_click));
        // The chat rules are shown over the dialog once. The presence of the key is what counts;
        // its value is not read here.
        var rulesAccepted = ClientConfiguration.Instance.PrefKeys.AcceptedChatRules;
        if (Preferences.Has(rulesAccepted))
            return;
        MainUI.Warn(Texts.Get(ChatRulesText));
        Preferences.SetInt(rulesAccepted, 1);
        Preferences.Save();
    }

    private void ShowPerson()
    {
        m_iconItem.IniWithProfile(m_profile);
        // Two sides only: whatever is not the Confederation gets the second flag.
        m_flag.SpriteName = m_profile.Fraction.Id == Fraction.CONFEDERATION_ID ? "f1" : "f2";
        m_nickName.Text = MainUI.NameOf(m_profile);
        m_clan.Text = MainUI.NameOf(m_profile.Clan, FixedTexts.Get(NoClanText));
        m_idText.Text = m_profile.Id.ToString();
        // Nobody counts the days of others.
        var days = IsOwn ? LuaManager.Instance.GetSignLoginDay() : 0;
        // Zero days, which is also what other players get, leaves the label empty.
        m_gameDay.Text = days > 0 ? Texts.Format(DaysText, days) : "";
    }

    private void ShowLevel()
    {
        var (rank, stars) = (m_profile.Rank, m_profile.Stars);
        m_lvText.Text = FixedTexts.Format("等级{0}", rank.Id);
        // Both numbers count from the start of the present rank. With ranks at 1000 and 1500 and
        // 1200 stars, 200 of 500 are gained and the bar stands at 0.4. The top rank has no next
        // one, so needed is 0.
        var (gained, needed) = (stars - rank.Stars, (rank.Next ?? rank).Stars - rank.Stars);
        // Without a distance to cover the bar is full, which also avoids dividing by zero. The
        // cast keeps the fraction that whole numbers would lose.
        m_progress.Value = needed > 0 ? (float)gained / needed : 1;
        m_lvExpText.Text = rank.Next == null ? "(max)" : $"({gained}/{needed})";
    }

    private void ShowStatistics(ProfileStatisticsAnswer answer)
    {
        m_detailsCampaign.Initiate(answer.Pve_stars, answer.Game_campaign, answer.Game_mission_3star, answer.Game_mission_3star_hard);
        // Battles go before wins here, but wins before battles for the skirmish below. They are
        // plain numbers, so the compiler would not notice a swap.
        m_detailsWorldWar.Initiate(answer.Pvp_stars, answer.Pvp_battles, answer.Pvp_wins);
        m_detailsSkirmish.Initiate(answer.Skirmish_stars, answer.Skirmish_wins, answer.Skirmish_battles);
    }

    private void StopEditing()
    {
        m_sign_input.SetActive(false);
        m_sign_label.SetActive(true);
        // The button for editing comes back for the player's own profile alone.
        m_edit_sign.SetActive(IsOwn);
    }

    private void ShowSign(string sign)
    {
        m_sign = sign;
        // Escaped so that markup typed by a player appears as text and doesn't format the label.
        m_sign_label.Text = sign == "" ? FixedTexts.Get(NoSignatureText) : TextMarkup.Escape(sign);
    }

    /// <summary>An answer for whoever was shown before comes too late.</summary>
    private void GetSign(Dictionary<string, object?>? args)
    {
        // Also drops what comes before the first Show, the JSON text null, and an answer without a
        // profileId, since null equals no id.
        if (m_profile == null || JsonNode.Parse((string)args![nameof(EventID.GetSign)]!) is not { } answer || (int?)answer["profileId"] != m_profile.Id)
            return;
        // While the player writes, m_sign stays what the writing began with, and EditSignFinish
        // compares the new text with that.
        if (!m_sign_input.SceneObject.ActiveSelf)
            ShowSign((string?)answer["selfSign"] ?? "");
    }

    /// <summary>New frames wait behind the player's own portrait.</summary>
    private void UpdateRedDot(Dictionary<string, object?>? args) => m_redDot.SetActive(m_isUseCamp && IsOwn && HeadProxy.HasRedDotItem());

    private void OnClickHead(SceneObject icon)
    {
        // The portrait of the second commander doesn't react to clicks.
        if (!m_isUseCamp)
            return;
        // One's own portrait opens the choice of portraits. Another player's can be reported if
        // its name is a URL; for a picture of the game there is just a message.
        if (IsOwn)
            Window.ShowChangeHeadPanel();
        else if (SDKShare.IsUrl(m_profile.Avatar.HeadName))
            LuaEventMgr.Instance.CallFunc(LuaEventDefine.OPEN_REPORT_AVATAR, m_profile);
        else
            MainUI.Say(GamePictureText);
    }
}

/// <summary>The way to play the account's commander of the other side.</summary>
public sealed class GUIMainProfileChangeProfilePanel : SceneComponent, ILocalizable
{
    private const int SearchingText = 1954;

    [FromTemplate] private UILabel m_labelName = null!, m_labelDescription = null!;
    [FromTemplate] private GUIMainActionButton m_buttonChangeFraction = null!;
    [FromTemplate] private UISprite m_flag_icon = null!;

    /// <summary>The text on what is still to come for the commander who is played now.</summary>
    private static int? Obstacle => MainUI.Map.SearchingPvp ? SearchingText : ClientContext.IsTeamFightingOn ? CommonAnswer.TeamFightsOnText : null;

    /// <summary>
    /// The account must have a second commander, as SecondaryProfile is read without a test.
    /// </summary>
    public void Show()
    {
        SceneObject.SetActive(true);
        m_flag_icon.SpriteName = ClientContext.SecondaryProfile!.Fraction.Id == Fraction.CONFEDERATION_ID ? "two_blue" : "two_red";
        // Both branches hand over ChangeProfile, so a click on the blocked button can still tell
        // the reason.
        if (Obstacle == null)
            m_buttonChangeFraction.Show(ChangeProfile);
        else
            m_buttonChangeFraction.ShowHiddenWithAction(ChangeProfile);
    }

    public void Hide() => SceneObject.SetActive(false);

    public void OnLocalizationChange()
    {
        m_labelName.Text = Texts.Get(26).ToUpperIgnoreTurkish();
        m_labelDescription.Text = Texts.Get(922);
    }

    protected override void OnCreated() => OnLocalizationChange();

    /// <summary>What stands in the way may have come or gone while the page was open.</summary>
    private void ChangeProfile()
    {
        if (Obstacle is { } text)
        {
            // Redraws the button to match the obstacle, for instance a search begun after the page
            // was opened, and then names it.
            Show();
            MainUI.Hint(Texts.Get(text));
            return;
        }
        ClientMainContext.NetworkConnector.ChangeProfile(ClientContext.SecondaryProfile!);
        GUIMainStrategicMapWindow.ReturnFromBattleParams = null;
        MainTracking.Report(CustomEvent.panel_second_profile_event_id, CustomEvent.panel_switch_fration_click);
    }
}

/// <summary>A player's best medals, and the ways to talk to him and to make him a friend.</summary>
public sealed class LevelRankInfo : SceneComponent
{
    [FromTemplate] private GUIMainMedalsListShort m_award_shorts = null!;
    [FromTemplate] private SceneObject m_others = null!, m_addFriend = null!;
    [FromTemplate] private UIGrid m_buttons = null!;
    private PublicProfile m_profile = null!;

    private static GUIMainProfileWindow Window => MainUI.Screen.GUIDispatcher.ProfileWindow!;

    public void Show(PublicProfile profile, bool isFirst)
    {
        // Set before the activation below: once enabled, Friends.Changed can call OfferFriendship,
        // which reads it.
        m_profile = profile;
        SceneObject.SetActive(isFirst);
        m_award_shorts.UpdateList(profile.Medals, OnClickMore, IgnoreZero: true);
        m_others.SetActive(profile.Id != MainUI.Player.Id);
        OfferFriendship();
    }

    /// <summary>Called by its button, which goes when he is a friend.</summary>
    public void AddFriend() => LuaManager.Instance.AddFriend(m_profile.Id);

    public void EnterChat()
    {
        MainTracking.Report(CustomEvent.panel_other_profile_baseinfo_event_id, CustomEvent.panel_private_chat_click, m_profile.Id.ToString());
        GUIMainNewChatWindow.Talk(m_profile);
    }

    /// <summary>
    /// Changes are heard only while this is enabled; Show calls OfferFriendship itself to make up
    /// for those missed.
    /// </summary>
    protected override void OnEnabled() => Friends.Changed += OfferFriendship;

    protected override void OnDisabled() => Friends.Changed -= OfferFriendship;

    private void OfferFriendship()
    {
        m_addFriend.SetActive(!Friends.IsFriend(m_profile.Id));
        // Has the grid laid out again, so that a hidden button leaves no gap.
        m_buttons.RepositionNext = true;
    }

    private void OnClickMore()
    {
        MainTracking.Report(Window.EventOf(CustomEvent.panel_self_profile_baseinfo_event_id), CustomEvent.panel_medal_show_click);
        Window.ShowMedals();
    }
}
