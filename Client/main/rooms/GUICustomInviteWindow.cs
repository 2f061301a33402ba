/*
 * Shows invitations to rooms as rows that count down, and carries the player's answer back.
 * ShowInviteNotify builds a row whose buttons lead to Accept or DenyInvite, and the base class's
 * timer calls Expire for a row left too long. Agreeing, denying and expiring all remove the row
 * through ClearItem, which lays out the rest. A refusal with the toggle set also enters the sender
 * in mTimer, which ShowInviteNotify checks before it shows anything.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>Invitations to rooms, at most three at once. What isn't accepted becomes a notice, from which the player may invite back.</summary>
public sealed class GUICustomInviteWindow : GUICustomRequestList
{
    private const int MostShown = 3;
    private const string RankedInvitationText = "[e6dc72]{0}[-]邀请你加入[e6dc72]3v3排位赛[-]", RoomInvitationText = "[e6dc72]{0}[-]邀请你加入{1}",
        InsideAlreadyText = "你已经在房间中", EndRoomQuestion = "是否接受{0}的邀请,接受则当前房间解散!", LeaveRoomQuestion = "你已经在房间中,是否接受{0}的邀请";
    private static readonly TimeSpan silence = TimeSpan.FromSeconds(300);

    /// <summary>Since when the player wants to hear no more of each sender.</summary>
    private readonly Dictionary<int, DateTimeOffset> mTimer = [];

    protected override int showLabelTime => 20;

    private static GUICustomWindow? Page => MainUI.Screen.GUIDispatcher.CustomWindow;

    public void ShowInviteNotify(int roomId, int sendProfileId, string name, int head, string headName, bool isPve, bool isRanking, string missionName)
    {
        // Nothing is shown during a battle decision or within 300 seconds of a muting refusal:
        // muted at 12:00:00, the sender is heard again from 12:05:00.
        if (LuaManager.Instance.IsBattleDecsionIng() || (mTimer.TryGetValue(sendProfileId, out var since) && GameClock.UtcNow - since < silence))
            return;
        SceneObject.SetActive(true);
        if (IsShown(roomId, sendProfileId))
            return;
        // The list runs oldest first, so index 0 makes room: a fourth invitation leaves two rows
        // before it is added as the third.
        if (items.Count >= MostShown)
            ClearItem(items[0]);
        var item = LoomTools.AddChild(m_grid.SceneObject, m_item.SceneObject)!.GetComponent<GUICustomWindowInviteItem>()!;
        item.SetActive(true);
        // Names are escaped because the text carries colour markup, which brackets in a name could
        // otherwise alter.
        string text = isRanking
            ? FixedTexts.Format(RankedInvitationText, TextMarkup.Escape(name))
            : FixedTexts.Format(RoomInvitationText, TextMarkup.Escape(name), TextMarkup.Escape(FixedTexts.Get(missionName)));
        item.show(text, () => Accept(item), () => DenyInvite(item), Clock.Time, sendProfileId, roomId, name, head, headName, showLabelTime);
        (item.isPve, item.isRanking) = (isPve, isRanking);
        items.Add(item);
        StartResetPos();
        AudioHelper.PlaySound(AudioFile.MainGUI.ItemIntRegionOpen);
    }

    public void AgreeInvite(GUICustomWindowInviteItem item)
    {
        if (item.isRanking)
            Module.AgreeRankingInvite(item.RoomID, item.SendProfileId);
        else
            Module.AgreeInvitePlayer(item.RoomID, item.SendProfileId);
        ClearItem(item);
        Track(item, "2");
    }

    public void DenyInvite(GUICustomWindowInviteItem item)
    {
        // The toggle belongs to the row, so it is read before ClearItem destroys that row.
        if (item.Checked)
            mTimer[item.SendProfileId] = GameClock.UtcNow;
        AddNotice(item, IgnoreType.Refuse);
        if (item.isRanking)
            Module.DenyRankingInvite(item.RoomID, item.SendProfileId);
        else
            Module.DenyInvitePlayer(item.RoomID, item.SendProfileId);
        Track(item, "1");
        ClearItem(item);
    }

    /// <summary>
    /// Goes through a reversed copy, newest first, since DenyInvite takes each row out of items
    /// while the loop runs.
    /// </summary>
    public void DenyAll() => items.AsEnumerable().Reverse().ToList().ForEach(DenyInvite);

    public void ClearItem(GUICustomWindowInviteItem item)
    {
        items.Remove(item);
        SceneObject.Destroy(item.SceneObject);
        StartResetPos();
    }

    /// <summary>
    /// Unlike a refusal this makes no call to Module; the notice carries Ignore instead of Refuse,
    /// and the tracked answer is "0".
    /// </summary>
    protected override void Expire(GUICustomWindowInviteItem item)
    {
        AddNotice(item, IgnoreType.Ignore);
        Track(item, "0");
        ClearItem(item);
    }

    private static void AddNotice(GUICustomWindowInviteItem item, IgnoreType reason)
    {
        // Ranking is tested first, so a row with both flags set counts as RANKMatch.
        var type = item.isRanking ? InviteFightType.RANKMatch : item.isPve ? InviteFightType.CustomBot : InviteFightType.CustomPvP;
        NoticeUtils.AddMailNotices(null, item.SendProfileId, type, reason, item.SenderName, item.Head, item.HeadName);
    }

    private static void Track(GUICustomWindowInviteItem item, string answer) =>
        SDKCtrl.Instance!.TrackCustomEventFlow("joingame", item.isPve ? "BotRoom" : "CustomRoom", "1", $"{answer},{item.SendProfileId}");

    /// <summary>Whoever holds a room is asked first, whether he has it in sight or not.</summary>
    private void Accept(GUICustomWindowInviteItem item)
    {
        if (Page == null || !Page.HoldsRoom)
        {
            AgreeInvite(item);
            return;
        }
        if (Page.GetRoomId() == item.RoomID)
        {
            MainUI.Say(FixedTexts.Get(InsideAlreadyText));
            return;
        }
        // When isShowExitTip is true the question warns that accepting dissolves the present room;
        // otherwise it only says that the player is in one.
        string question = Page.isShowExitTip() ? EndRoomQuestion : LeaveRoomQuestion;
        var (roomId, sender) = (item.RoomID, item.SendProfileId);
        MainUI.Screen.GUICommonDialog.ShowConfirm("", FixedTexts.Format(question, TextMarkup.Escape(item.SenderName)), () =>
        {
            if (item != null)
                AgreeInvite(item);
            else
                Module.AgreeInvitePlayer(roomId, sender);
        });
    }
}
