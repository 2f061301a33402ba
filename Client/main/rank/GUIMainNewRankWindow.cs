/*
 * Shows the popup for a new rank and raises the profile when the player confirms. Show pushes the
 * notification, Fill draws it and starts the routines for the emblem and the rewards, and
 * OnOkClick answers the notification, assigns the rank, closes the window and tells the rest of
 * the game. Until that click the profile still holds the old rank, so the texts and the icon are
 * taken from NewRank. Two flags carry state between the calls: one blocks a second popup, the
 * other keeps the rewards from being counted up again when Fill runs anew.
 */
namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>Congratulates on the next rank and counts its rewards up. The profile rises when the window is closed, not before.</summary>
public sealed class GUIMainNewRankWindow : GUIMainPopup<NextProfileRankNotification>
{
    private const int WinRatioText = 1686;

    /// <summary>
    /// The two waits add up: the emblem goes into its loop after 0.7 seconds and the text after
    /// 1.3.
    /// </summary>
    private static readonly RoutineWait emblemTime = RoutineWait.Seconds(0.7f), nameTime = RoutineWait.Seconds(0.6f);

    [FromTemplate] private UILabel m_rankText = null!;
    [FromTemplate] private UILabel m_lv_label = null!;
    [FromTemplate] private UILabel m_rewardTip = null!;
    [FromTemplate] private UISprite m_rankIcon = null!;
    [FromTemplate] private UISprite m_fractionSrite = null!;
    [FromTemplate] private Color[] m_colors = [];
    [FromTemplate] private SceneObject m_rewardParent = null!;
    [FromTemplate] private ClipPlayer m_rankAnimation = null!, m_rankTextAnimation = null!;

    /// <summary>The slots of the rewards; each has an "icon" and a counting label.</summary>
    [FromTemplate] private ClipPlayer[] m_rewardAnimations = [];

    /// <summary>Would offer to double the rewards for an advertisement; there are none, so it stays hidden.</summary>
    [FromTemplate] private SceneObject m_adsButtonsGroup = null!;

    private bool m_isShown;
    /// <summary>
    /// Cleared by OnWindowShow and set at the end of Fill. A further Fill of the same window
    /// therefore shows the final amounts at once.
    /// </summary>
    private bool m_prizesShownAlready;

    private static Profile Player => ClientContext.ActiveProfile!.Profile;
    private static MainScreen Screen => ClientMainContext.Screen;
    /// <summary>
    /// At the highest rank there is no Next, and the current rank stands in. Once OnOkClick has
    /// assigned the rank this moves one further, so read it before then if you mean the rank being
    /// celebrated.
    /// </summary>
    private static ProfileRank NewRank => Player.Rank.Next ?? Player.Rank;

    /// <summary>"id:count,id:count"; an entry of another form is null.</summary>
    public static (int Product, int Count)?[] ParseRewards(string? text) =>
    [
        .. (text ?? "").Split(',').Select(entry => entry.Split(':') is [var id, var count] ? (ToNumber(id), ToNumber(count)) : ((int, int)?)null),
    ];

    public void Show(NextProfileRankNotification notification)
    {
        // Stores the id of the rank held so far, since Player.Rank rises only in OnOkClick. It is
        // written even when the popup is refused as a duplicate.
        Preferences.SetInt(ClientConfiguration.Instance.PrefKeys.ProfileRank, Player.Rank.Id);
        if (m_isShown)
            SCDebug.Error(nameof(GUIMainNewRankWindow) + "::Duplicating of show window.");
        else
            Push(notification);
    }

    public void OnOkClick()
    {
        // Without an active window a click does nothing; otherwise it could raise the rank a
        // second time.
        if (m_activeWindowHandle == null)
            return;
        MainNetworkHelper.AnswerNotification();
        if (ClientMainContext.TournamentConfiguration.LeagueId == 0)
            ClientMainContext.Network.SendMessageAsync(new TournamentInfoRequest());
        // Has to precede the stars, the Lua call and the event, so that their receivers find the
        // new rank in the profile.
        Player.Rank = NewRank;
        Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateStars(false);
        CloseActive();
        LuaEventMgr.Instance.CallFunc(LuaEventDefine.ON_LEVEL_UP);
        EventManager.Dispath(EventID.MessageLevelUp);
    }

    public override void OnWindowShow(IGUIManagedWindowHandle windowHandle) => (m_isShown, m_prizesShownAlready) = (true, false);

    public override void OnWindowClose(IGUIManagedWindowHandle windowHandle) => m_isShown = false;

    public override void OnWindowDeactivate(IGUIManagedWindowHandle windowHandle)
    {
        base.OnWindowDeactivate(windowHandle);
        AudioHelper.StopSounds();
        // Counterpart of the TurnOff in Fill. The tutorial returns only over the home window, and
        // the null test covers a deactivation without a main screen.
        if (Screen != null && Screen.GUIDispatcher.HomeWindow.IsActive)
            Screen.GUIMainTutorialWindow.TurnOn();
    }

    protected override void Fill(NextProfileRankNotification notification)
    {
        Screen.GUIMainTutorialWindow.TurnOff();
        AudioHelper.PlaySound(AudioFile.PanelTransition.Int_reward);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntLevelUp);
        VyrVibro.NotifySuccess();
        m_rankText.Text = Texts.Expand(NewRank.Name).ToUpperIgnoreTurkish();
        m_lv_label.Text = FixedTexts.Format("等级{0}", NewRank.Id);
        m_rankIcon.SpriteName = RankIcons.Of(NewRank);
        // Index 0 is for the Confederation and 1 for any other fraction, so the template must
        // supply at least two colours.
        m_fractionSrite.Color = m_colors[Player.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_rewardTip.Text = Texts.Format(WinRatioText, notification.Winratio);
        m_rewardTip.SceneObject.SetActive(notification.Winratio > 0);
        m_adsButtonsGroup.SetActive(false);
        // Ends the routines of an earlier Fill, which would otherwise play against the new ones.
        // If that cuts off a count, ShowRewards then writes the full amounts.
        StopAllRoutines();
        StartRoutine(AnimateRank());
        // "12:3,7:1,x" gives (12, 3), (7, 1) and null. Null or empty text gives a single null
        // entry, not an empty array.
        var rewards = ParseRewards(notification.GiveRewards);
        ShowRewards(rewards, isCounted: m_prizesShownAlready);
        if (!m_prizesShownAlready)
            StartRoutine(CountUp(rewards));
        m_prizesShownAlready = true;
    }

    /// <summary>
    /// A part that isn't a number counts as 0, so "a:2" is still an entry, with product 0 and count
    /// 2.
    /// </summary>
    private static int ToNumber(string text) => int.TryParse(text, out var number) ? number : 0;

    private IEnumerator AnimateRank()
    {
        m_rankAnimation.Play("anim_ico_achievement");
        m_rankTextAnimation.Play("anim_special_effect_1");
        yield return emblemTime;
        m_rankAnimation.Play("anim_ico_achievement_loop");
        yield return nameTime;
        m_rankTextAnimation.Play("anim_special_effect_1_loop");
    }

    private void ShowRewards((int Product, int Count)?[] rewards, bool isCounted)
    {
        // One valid entry is enough to show the block; if all are null it is hidden as a whole.
        m_rewardParent.SetActive(rewards.Any(reward => reward != null));
        foreach (var (index, slot) in m_rewardAnimations.Index())
        {
            // Entries and slots are matched by position, so in "5:1,bad,7:2" the second slot is
            // hidden and the third is used. Slots past the end of the list get null, and entries
            // beyond the last slot aren't shown.
            var reward = rewards.ElementAtOrDefault(index);
            slot.SceneObject.SetActive(reward != null);
            slot.Transform.Find("icon")!.GetComponent<UISprite>()!.SpriteName = BackpackUtil.GetProductIcon(reward?.Product ?? 0);
            ValueOf(slot).SetValue(isCounted ? reward?.Count ?? 0 : 0);
            slot.Play("anim_window_new_ranc_reward_end");
        }
        // Runs after the slots are switched on or off, so that the layout follows the new
        // selection. The argument true finds the grid even if the block was just hidden.
        m_rewardParent.GetComponentInChildren<UIGrid>(true)!.Reposition();
    }

    private IEnumerator CountUp((int Product, int Count)?[] rewards)
    {
        // Zip stops at the shorter of the two. The wait comes after the null check, so skipped
        // entries cost no time: three valid rewards begin to count about 200, 400 and 600 ms after
        // the start.
        foreach (var (slot, entry) in m_rewardAnimations.Zip(rewards))
        {
            if (entry is not { } reward)
                continue;
            slot.Play("anim_window_new_ranc_reward_start");
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntStar);
            yield return Yielders.ForMilliseconds200;
            ValueOf(slot).Initialize(reward.Count);
        }
    }

    /// <summary>
    /// Searches inactive objects too, because ShowRewards also sets the value of slots it has just
    /// hidden.
    /// </summary>
    private static GUIIncreasingValueLabel ValueOf(ClipPlayer slot) => slot.GetComponentInChildren<GUIIncreasingValueLabel>(true)!;
}

/// <summary>A boost that was awarded; a click explains it.</summary>
public sealed class GUIMainLevelUpAward : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;

    private BoostType? m_boost;

    public void Show(Entity entity)
    {
        // An entity that is not a BoostType, or null, yields null here; the award is then hidden
        // and OnClick does nothing.
        m_boost = entity as BoostType;
        SceneObject.SetActive(m_boost != null);
        m_icon.SpriteName = m_boost?.Icon ?? "";
    }

    public void Hide() => SceneObject.SetActive(false);

    private void OnClick()
    {
        if (m_boost != null)
            MainUI.Hint(Texts.Expand(m_boost.Name).ToUpperIgnoreTurkish() + "\n" + Texts.Expand(m_boost.Description));
    }
}
