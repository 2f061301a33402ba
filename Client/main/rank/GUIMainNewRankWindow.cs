namespace com.stonecrow.vyr.scenes.main.gui.levelup;

/// <summary>Congratulates on the next rank and counts its rewards up. The profile rises when the window is closed, not before.</summary>
public sealed class GUIMainNewRankWindow : GUIPopupWindow<NextProfileRankNotification>
{
    private const int WinRatioText = 1686;

    [FromTemplate] private UILabel m_rankText = null!;
    [FromTemplate] private UILabel m_lv_label = null!;
    [FromTemplate] private UILabel m_rewardTip = null!;
    [FromTemplate] private UISprite m_rankIcon = null!;
    [FromTemplate] private UISprite m_fractionSrite = null!;
    [FromTemplate] private Color[] m_colors = [];
    [FromTemplate] private SceneObject m_rewardParent = null!;

    /// <summary>Each has its clips, an "icon" and a counting label.</summary>
    [FromTemplate] private ClipPlayer[] m_rewardSlots = [];

    private bool m_isShown;
    private bool m_prizesShownAlready;

    private static Profile Player => ClientContext.ActiveProfile!.Profile;
    private static MainScreen Screen => ClientMainContext.Screen;

    /// <summary>"id:count,id:count"; an entry of another form is null.</summary>
    public static (int Product, int Count)?[] ParseRewards(string? text) =>
    [
        .. (text ?? "").Split(',').Select(entry => entry.Split(':') is [var id, var count] ? (ToNumber(id), ToNumber(count)) : ((int, int)?)null),
    ];

    public void Show(NextProfileRankNotification notification)
    {
        Preferences.SetInt(ClientConfiguration.Instance.PrefKeys.ProfileRank, Player.Rank.Id);
        if (m_isShown)
            SCDebug.Error(nameof(GUIMainNewRankWindow) + "::Duplicating of show window.");
        else
            Push(notification);
    }

    public void OnOkClick()
    {
        if (m_activeWindowHandle == null)
            return;
        MainNetworkHelper.AnswerNotification();
        if (ClientMainContext.TournamentConfiguration.LeagueId == 0)
            ClientMainContext.Network.SendMessageAsync(new TournamentInfoRequest());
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
        if (Screen == null)
            return;
        ClientMainContext.TutorialController.TurnOn();
        if (Screen.GUIDispatcher.HomeWindow.IsActive)
            Screen.GUIMainTutorialWindow.TurnOn();
    }

    protected override void Fill(NextProfileRankNotification notification)
    {
        ClientMainContext.TutorialController.TurnOff();
        Screen.GUIMainTutorialWindow.TurnOff();
        AudioHelper.PlaySound(AudioFile.PanelTransition.Int_reward);
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntLevelUp);
        VyrVibro.NotifySuccess();
        m_rankText.Text = LocalizationMainContext.Expand(NewRank.Str).ToUpperIgnoreTurkish();
        m_lv_label.Text = NewRank.Id.ToString();
        m_rankIcon.SpriteName = RankIcons.Of(NewRank);
        m_fractionSrite.Color = m_colors[Player.Fraction.Id == Fraction.CONFEDERATION_ID ? 0 : 1];
        m_rewardTip.Text = Texts.Format(WinRatioText, notification.Winratio);
        StartRoutine(ShowRewards(ParseRewards(notification.GiveRewards), countsUp: !m_prizesShownAlready));
        m_prizesShownAlready = true;
    }

    private static ProfileRank NewRank => Player.Rank.Next ?? Player.Rank;

    private static int ToNumber(string text) => int.TryParse(text, out var number) ? number : 0;

    private IEnumerator ShowRewards((int Product, int Count)?[] rewards, bool countsUp)
    {
        m_rewardParent.SetActive(rewards.Any(reward => reward != null));
        foreach (var (index, slot) in m_rewardSlots.Index())
        {
            var reward = rewards.ElementAtOrDefault(index);
            slot.SceneObject.SetActive(reward != null);
            slot.Transform.Find("icon")!.GetComponent<UISprite>()!.SpriteName = BackpackUtil.GetProductIcon(reward?.Product ?? 0);
            ValueOf(slot).SetValue(countsUp ? 0 : reward?.Count ?? 0);
        }
        m_rewardParent.GetComponentInChildren<UIGrid>(true)!.Reposition();
        for (var i = 0; countsUp && i < Math.Min(rewards.Length, m_rewardSlots.Length); i++)
        {
            if (rewards[i] is not { } reward)
                continue;
            m_rewardSlots[i].Play("anim_window_new_ranc_reward_start");
            AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntStar);
            yield return Yielders.ForMilliseconds200;
            ValueOf(m_rewardSlots[i]).Initialize(reward.Count);
        }
    }

    private static GUIIncreasingValueLabel ValueOf(ClipPlayer slot) => slot.GetComponentInChildren<GUIIncreasingValueLabel>(true)!;
}

/// <summary>A boost that was awarded; a click explains it.</summary>
public sealed class GUIMainLevelUpAward : SceneComponent
{
    [FromTemplate] private UISprite m_icon = null!;

    private BoostType? m_boost;

    public void Show(Entity entity)
    {
        m_boost = entity as BoostType;
        SceneObject.SetActive(m_boost != null);
        m_icon.SpriteName = m_boost?.Icon ?? "";
    }

    public void Hide() => SceneObject.SetActive(false);

    private void OnClick()
    {
        if (m_boost != null)
            ClientMainContext.Screen.GUIHint.Show(
                LocalizationMainContext.Expand(m_boost.Name).ToUpperIgnoreTurkish() + "\n" + LocalizationMainContext.Expand(m_boost.Description));
    }
}
