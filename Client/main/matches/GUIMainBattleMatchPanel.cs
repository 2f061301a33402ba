/*
 * Asks the players matched for a PvP room to confirm, then leads on to the battle or back to the
 * map. Show comes first: it registers the message listeners and starts the countdown, while
 * RefreshPanel supplies the room id that later answers carry. A confirmation sets isReady and
 * leaves the outcome to the server's notifications; without one, the end of the countdown gives
 * the room up. Battle, cancellation, missing service and timeout all end in Hide, which restores
 * the page and destroys the panel.
 */
namespace com.stonecrow.vyr.scenes.main.gui.battle;

public sealed class MatchPlayer
{
    public int id, level, side;
    public string name = "";
    public bool isReady;
}

/// <summary>Asks the players of a room to confirm within ten seconds. It is made for one room, and destroys itself with it.</summary>
public sealed class GUIMainBattleMatchPanel : SceneComponent
{
    /// <summary>
    /// Ready and GiveUp are the module values by which Tell says yes or no in ROOM_PVP_OPT.
    /// </summary>
    private const int Seconds = 10, Ready = 100, GiveUp = 101;
    private const string NotConfirmedText = "您未确认进入战斗\n已结束本次匹配";

    private readonly MessageListeners m_listeners = new();

    [FromTemplate] private UILabel labelReady = null!, labelTimer = null!;
    [FromTemplate] private UIButton btnOk = null!;
    [FromTemplate] private UISprite[] players = [];
    [FromTemplate] private Color m_readyColor, m_waitingColor;

    private long m_sendRequestTime;
    private int roomId;
    private bool isReady;

    public DateTime StartTime { get; set; }

    /// <summary>
    /// DateTime.MinValue means that no start is known and gives 0. Otherwise the seconds are
    /// rounded, so 7.6 become 8, and a start in the past gives a negative number.
    /// </summary>
    public static int TimeToBattleStart() =>
        MainUI.Map.PanelStopSearch.StartTime is var start && start == DateTime.MinValue ? 0 : (int)Math.Round((start - Utils.ServerDateTimeNow).TotalSeconds);

    public void Show()
    {
        // During a long search the player may have gone to another page.
        if (!MainUI.Map.IsActive)
            GUIMainWindowHelper.SelectMainMenu("battle;pvp");
        SceneObject.SetActive(true);
        (m_sendRequestTime, StartTime) = (Utils.GetMilliTicks(), DateTime.MinValue);
        // Clearing first keeps a repeated Show from registering each handler twice;
        // StopAllRoutines does the same for the countdown.
        m_listeners.Clear();
        m_listeners.Add<GoToBattleNotification>(OnMessageGoToBattleNotificationReceived);
        m_listeners.Add<JoinToMissionCancellationNotification>(_ => OnRoomFailed());
        m_listeners.Add<NoBattleServiceAvailableNotification>(_ => Hide());
        StopAllRoutines();
        StartRoutine(DissoolveRoom());
    }

    public void RefreshPanel(int roomId, int startTime, List<MatchPlayer> members)
    {
        this.roomId = roomId;
        // The server's list can also mark the player as ready, which locks the button as a click
        // does. A list without that mark doesn't take an earlier yes back.
        if (members.Exists(member => member.id == MainUI.Player.Id && member.isReady))
            NoteReady();
        foreach (var (index, slot) in players.Index())
        {
            slot.SetActive(index < members.Count);
            // Past the end of the list ElementAtOrDefault gives null, so a surplus slot gets the
            // waiting colour while it is switched off.
            slot.Color = members.ElementAtOrDefault(index)?.isReady == true ? m_readyColor : m_waitingColor;
        }
        players[0].GetComponentInParent<UIGrid>(true)!.Reposition();
        labelReady.Text = FixedTexts.Format("{0}/{1}就绪", members.Count(member => member.isReady), members.Count);
    }

    public void OnClickBtnOk()
    {
        // Sets isReady before sending, so the countdown can't give the room up after a yes, and
        // disables the button against a second click.
        NoteReady();
        Tell(Ready);
    }

    protected override void OnDestroyed() => m_listeners.Clear();

    private void NoteReady()
    {
        isReady = true;
        btnOk.IsEnabled = false;
    }

    private void Tell(int module) => Module.Send("ROOM_PVP_OPT", ("roomId", roomId), ("module", module), ("profile", 0));

    private IEnumerator DissoolveRoom()
    {
        // Shows 10 down to 1 for a second each, so the room is given up only after the 1 has had
        // its full second.
        for (int remainTime = Seconds; remainTime > 0; remainTime--)
        {
            labelTimer.Text = FixedTexts.Format("倒计时{0}秒", remainTime);
            yield return Yielders.ForSeconds1;
        }
        SendDissoolveRoom();
    }

    /// <summary>After a yes only the server knows whether the match takes place: it may have begun while the line was away.</summary>
    private void SendDissoolveRoom()
    {
        if (isReady)
            return;
        // Sent before OnRoomFailed, which destroys the panel.
        Tell(GiveUp);
        OnRoomFailed();
    }

    private void OnRoomFailed()
    {
        MainUI.Say(FixedTexts.Get(NotConfirmedText));
        Hide();
    }

    private void OnMessageGoToBattleNotificationReceived(GoToBattleNotification battle)
    {
        Hide();
        MatchPage.Enter(battle, isTournament: false, m_sendRequestTime);
    }

    private void Hide()
    {
        m_listeners.Clear();
        SceneObject.SetActive(false);
        // Lets the start button of the war panel search again; while this is true it answers only
        // with a hint.
        MainUI.Map.SearchingPvp = false;
        MatchPage.ShowWarPanelAgain();
        ClientMainContext.TutorialController.TurnOn();
        SceneObject.Destroy(SceneObject);
    }
}
