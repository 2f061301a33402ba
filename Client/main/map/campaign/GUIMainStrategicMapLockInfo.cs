/*
 * Shows the conditions for the next episode, missions and stars, and leads on to PvP. Show only
 * listens for the GetMission event and sends the request; BattleTabProxy stores the star count and
 * raises the event, and RefreshView then fills the panel and makes it visible. Hide and
 * destruction end the listening. The purchase runs from a click through a gold check, a question
 * and a server request to a new lock, with Lock read afresh from MapContext.War at each step.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>What is still missing to open the next episode. It appears when the server has counted the stars.</summary>
public sealed class GUIMainStrategicMapLockInfo : RightPanelElement
{
    private const int MissionsText = 1747, StarsText = 1748, OfferText = 1750, QuestionText = 800, NoGoldText = 100012;

    [FromTemplate] private UILabel m_item1Text = null!;
    [FromTemplate] private SceneObject m_item1Check = null!;
    [FromTemplate] private UILabel m_item2Text = null!;
    [FromTemplate] private SceneObject m_item2Check = null!;
    [FromTemplate] private UIProgressBar m_progress = null!;
    [FromTemplate] private UILabel m_awardValue = null!;
    [FromTemplate] private UILabel m_awardMax = null!;
    [FromTemplate] private GUIMainActionButton m_beginButton = null!, m_buyButton = null!;
    [FromTemplate] private UILabel m_buyLabel = null!;

    private static NextEpisodeLockInfo Lock => MapContext.War.EpisodeLock;
    private static string MissionsCondition => Texts.Format(MissionsText, Lock.MissionCurr, Lock.MissionTotal);

    /// <summary>
    /// The listener is added before the request goes out, so that the answer can't be missed. The
    /// base method is left to RefreshView, so no old numbers appear.
    /// </summary>
    public override void Show()
    {
        EventManager.AddListener(EventID.GetMission, RefreshView);
        BattleTabProxy.SendGetMissionCurr();
    }

    public override void Hide(bool instantly = false)
    {
        base.Hide(instantly);
        // Without this, an answer that comes after hiding would open the panel again.
        EventManager.SafeRemoveListener(EventID.GetMission, RefreshView);
    }

    /// <summary>
    /// Runs on each GetMission event while the panel listens; the event's arguments aren't needed.
    /// </summary>
    public void RefreshView(Dictionary<string, object?>? args)
    {
        var (stars, needed) = (GUIMainStrategicMapRegionLockIndicator.GetStars(), GUIMainStrategicMapRegionLockIndicator.GetUnlockStars());
        (m_awardValue.Text, m_awardMax.Text) = ($"{stars}", $"/{needed}");
        m_item1Text.Text = MissionsCondition;
        m_item1Check.SetActive(Lock.MissionCurr >= Lock.MissionTotal);
        m_item2Text.Text = Texts.Format(StarsText, needed);
        m_item2Check.SetActive(stars >= needed);
        // Without needed stars the bar is full, which avoids dividing by zero. The cast keeps the
        // fraction: 45 of 60 gives 0.75, not 0.
        m_progress.Value = needed < 1 ? 1 : (float)stars / needed;
        // While PvP is closed the button keeps an action, which tells the player why.
        if (GUIMainStrategicMapWindow.IsPvpAvailable)
            m_beginButton.Show(OnGoToPvpClick);
        else
            m_beginButton.ShowHiddenWithAction(OnPvpLockedClick);
        PrepareOffer();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntMissionOpen);
        base.Show();
    }

    /// <summary>
    /// Covers a panel that is destroyed without having been hidden; the event manager would
    /// otherwise still call it.
    /// </summary>
    protected override void OnDestroyed() => EventManager.SafeRemoveListener(EventID.GetMission, RefreshView);

    private static void OnGoToPvpClick() => MainUI.Map.ChangeToPvp();

    private static void OnPvpLockedClick() => MainUI.Hint(Texts.Get(MapContext.PvpClosedText));

    private static void OnBuyLockedClick() => MainUI.Hint(MissionsCondition);

    private static void OnBuyClick()
    {
        // Gold equal to the price is enough. This check spares a pointless question; the purchase
        // itself counts only when the server confirms it.
        if (ClientContext.Gold < Lock.Price)
            MainUI.Fail(Texts.Get(NoGoldText));
        else
            MainUI.Screen.DialogWindow.Show(
                Texts.Format(QuestionText, Lock.Price), GUIDialogWindowButtons.OkCancel, FeedbackNotificatorHelper.VibroWarning, OnBuyAccepted);
    }

    private static void OnBuyAccepted(GUIDialogWindowActionArgs args)
    {
        if (args.Result == GUIDialogWindowResult.Ok)
            MainUI.Ask<BuyEpisodeUnlockAnswer>(
                new BuyEpisodeUnlockRequest { Region = Lock.Region, Price = Lock.Price },
                MessageWaiterOptions.ShowWaitingWindow, OnMessageBuyEpisodeUnlockAnswerReceived);
    }

    private static void OnMessageBuyEpisodeUnlockAnswerReceived(BuyEpisodeUnlockAnswer answer)
    {
        // A refusal leaves lock and map as they were.
        if (!answer.Confirm)
            return;
        // The new lock has to be in place first, because MapContext.IsLocked reads it when the map
        // is worked out again.
        MapContext.War.EpisodeLock = answer.Lock;
        MainUI.Map.MapPanel.RecalculateRegionsLock();
        MainUI.Map.MapPanel.DeselectRegion();
    }

    /// <summary>Gold may stand in for stars, but this edition doesn't show the offer.</summary>
    private void PrepareOffer()
    {
        m_buyLabel.Text = Texts.Format(OfferText, Lock.Price);
        // Gold replaces the stars but not the missions, so until those are done a click only names
        // the missing ones.
        if (Lock.MissionCurr < Lock.MissionTotal)
            m_buyButton.ShowHiddenWithAction(OnBuyLockedClick);
        else
            m_buyButton.Show(OnBuyClick);
        // Stays last, so that neither branch above leaves the button visible.
        m_buyButton.SetActive(false);
    }
}
