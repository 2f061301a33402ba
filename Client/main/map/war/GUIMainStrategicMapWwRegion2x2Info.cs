using static com.stonecrow.vyr.scenes.main.gui.battle.MapContext;

namespace com.stonecrow.vyr.scenes.main.gui.battle;

/// <summary>Counts down to the next moment at which pairs are matched.</summary>
public sealed class GUIMainStrategicMapWwRegion2x2Info : SceneComponent
{
    private const int RemindedText = 1790, RankText = 2242;

    [FromTemplate] private UILabel m_timerValue = null!;
    [FromTemplate] private GUIMainActionButton m_notifyButton = null!;
    [FromTemplate] private SceneObject m_startBattleBlock = null!;
    [FromTemplate] private UIWidget m_widget = null!;

    /// <summary>In seconds; at a matching moment itself, a whole interval.</summary>
    public static int TimeToNextMatching
    {
        get
        {
            var elapsed = (Utils.ServerDateTimeNow - War.Matching2x2Start).TotalSeconds;
            var interval = Math.Max(War.Matching2x2Interval, 1) * 60.0;
            return (int)Math.Round(elapsed < 0 ? -elapsed : interval - elapsed % interval);
        }
    }

    private static bool HasRank => OwnProfile.Rank.Id >= War.RankFor2x2.Id;

    public void OnClick()
    {
        if (!HasRank)
            MainUI.Screen.GUIHintButton.ShowWithRankInfo(Texts.Format(RankText, Texts.Expand(War.RankFor2x2.Name)), War.RankFor2x2);
    }

    public void OnNotifyButtonClick()
    {
        MainUI.Screen.DialogWindow.ShowMessage(Texts.Get(RemindedText), FeedbackNotificatorHelper.VibroSuccess);
        GUIMainStrategicMapWindow.Notifier.AddNext2X2MatchingNotifications(Utils.ServerDateTimeNow.AddSeconds(TimeToNextMatching), true);
    }

    public void OnNotifyDisabledClick() => MainUI.Screen.GUIHint.Show(Texts.Get(RemindedText));

    public void OnInfoHintClick() => ClientMainContext.Network.SendMessageAsync(new UniversalWindowRequest { Action = new UWActionToUW { wId = UWActionToUW.UW_ID_2x2_HINT } });

    protected override void OnEnabled()
    {
        if (!ClientMainContext.IsWarm)
            StartRoutine(CountDown());
    }

    private IEnumerator CountDown()
    {
        while (true)
        {
            var seconds = TimeToNextMatching;
            var isOpen = seconds <= War.Matching2x2Available * 60;
            m_timerValue.Text = GUIUtils.FormatLocalizedTime(seconds);
            m_widget.Alpha = HasRank ? 1 : 0.5f;
            m_startBattleBlock.SetActive(HasRank && isOpen);
            if (!HasRank || isOpen)
                m_notifyButton.Hide();
            else if (GUIMainStrategicMapWindow.Notifier.HasNext(NotificationType.Ww2X2))
                m_notifyButton.ShowHiddenWithAction(OnNotifyDisabledClick);
            else
                m_notifyButton.Show(OnNotifyButtonClick);
            yield return Yielders.ForSeconds1;
        }
    }
}

/// <summary>After an invitation to a pair has come to nothing, the same player can't be asked again for a minute.</summary>
public static class GUIWorldWar2V2CdUtil
{
    public const int INVITE_PLAYER_CD = 60;

    private static readonly Dictionary<int, DateTime> m_profile_refuse_cold_dic = [];

    public static void CreateInviteCd(int profileId) => m_profile_refuse_cold_dic[profileId] = Utils.ServerDateTimeNow;

    public static DateTime GetLastInviteTime(int profileId) => m_profile_refuse_cold_dic.GetValueOrDefault(profileId, DateTime.MaxValue);

    /// <summary>Above 0 while the player can't be asked.</summary>
    public static int GetLastInviteLeftCdTime(int profileId) =>
        m_profile_refuse_cold_dic.TryGetValue(profileId, out var ended) ? (int)Math.Floor(INVITE_PLAYER_CD - (Utils.ServerDateTimeNow - ended).TotalSeconds) : -1;
}
