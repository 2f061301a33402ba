/*
 * Draws one unaccepted invitation and sends an invitation back. InitWithNotice must run first,
 * because GoHead and ClickDown work on the notice it stores. ClickDown chooses the way by the kind
 * of fight: a custom room, a script for ranked matches, or the dialogs for a pair or a skirmish.
 * Those for room, pair and skirmish stop with a message while a cooldown for that player runs.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>An invitation that the player has missed or declined, and the way to invite back.</summary>
public sealed class NewMailNoticeItem : SceneComponent
{
    private const string FlowLog = "trevik_game_inviting_vyr";
    private const string DeclinedText = "邀请你组队 {0} 已拒绝", NotAcceptedText = "邀请你组队 {0} 未接受";

    /// <summary>
    /// InitWithNotice reads this by index, which throws for a missing key, so a new InviteFightType
    /// needs an entry here.
    /// </summary>
    private static readonly Dictionary<InviteFightType, string> kinds = new()
    {
        [InviteFightType.CustomBot] = "人机模式",
        [InviteFightType.CustomPvP] = "自定义模式",
        [InviteFightType.World2V2] = "世界战2V2",
        [InviteFightType.Cooper] = "合作遭遇战",
        [InviteFightType.RANKMatch] = "排位赛",
    };

    [FromTemplate] private PlayerIconItem m_avtar_icon = null!;
    [FromTemplate] private UILabel m_nickName = null!, m_onlineLabel = null!, m_des = null!, m_time = null!;
    [FromTemplate] private SceneObject m_invite_obj = null!;

    private MailNotice m_notice = null!;

    /// <summary>
    /// Both enums count from 0 and are logged from 1: a refused Cooper invitation gives 1 and 4.
    /// The last field is 2 when the player invites back, otherwise 1.
    /// </summary>
    public static void Log(MailNotice notice, bool isAnswer) => TrevikUtil.TrevikEvent(
        FlowLog, string.Join('|', notice.name, (int)notice.iType + 1, (int)notice.type + 1, notice.GetDay(), isAnswer ? 2 : 1));

    public void InitWithNotice(MailNotice notice, int state)
    {
        m_notice = notice;
        m_nickName.Text = TextMarkup.Escape(notice.name);
        m_onlineLabel.Text = GUICustomReleationItem.NameOf((ReleationState)state);
        m_des.Text = FixedTexts.Format(notice.iType == IgnoreType.Refuse ? DeclinedText : NotAcceptedText, FixedTexts.Get(kinds[notice.type]));
        // Without a profile the icon falls back to the Confederation, while head and name come
        // from the notice itself.
        m_avtar_icon.Init(notice.headName, notice.profile?.Fraction.Id ?? Fraction.CONFEDERATION_ID, notice.profileid, notice.head);
        // The button is hidden for a player in BattleState or OffState, and for ranked matches
        // when no script defines InviteRank.
        m_invite_obj.SetActive((ReleationState)state is not (ReleationState.BattleState or ReleationState.OffState) && CanInvite(notice.type));
        m_time.Text = MailAge.Describe(notice.GetDay());
    }

    public void GoHead()
    {
        // An id of 0 or less has no profile to open, so the click does nothing.
        if (m_notice.profileid > 0)
            LuaManager.Instance.OpenProfileView(m_notice.profileid);
    }

    public void ClickDown()
    {
        if (LuaManager.Instance.HasRoomInHome("AlreadyInRoom"))
            return;
        // Room and ranked invitations need only the profile id, so they are handled before the
        // test for a missing profile. Pair and skirmish need the whole profile; without it the
        // click ends silently.
        if (m_notice.type is InviteFightType.CustomBot or InviteFightType.CustomPvP)
            InviteToRoom();
        else if (m_notice.type == InviteFightType.RANKMatch)
        {
            LuaManager.Instance.InviteRank(m_notice.profileid);
            Leave();
        }
        else if (m_notice.profile is not { } inviter)
            return;
        else if (m_notice.type == InviteFightType.Cooper)
            InviteToSkirmish(inviter);
        else
            InviteToPair(inviter);
    }

    /// <summary>Only scripts know ranked matches.</summary>
    private static bool CanInvite(InviteFightType type) => type != InviteFightType.RANKMatch || LuaManager.Instance.Defines(nameof(LuaManager.InviteRank));

    private void InviteToRoom()
    {
        if (HasToWait(GUICustomInviteCdUtil.GetLastInviteLeftCdTime(m_notice.profileid)))
            return;
        // The room is made through the custom window, so without a living one the player is told
        // and neither cooldown nor log entry is made.
        if (!MainUI.Screen.GUIDispatcher.CustomWindow.IsAlive(out var rooms))
        {
            GUIMainWindowHelper.SayNotOpen();
            return;
        }
        GUICustomInviteCdUtil.CreateInviteCd(m_notice.profileid);
        rooms.OnTraining(m_notice.profileid, (int)m_notice.type);
        Log(m_notice, isAnswer: true);
        Leave();
    }

    private void InviteToPair(PublicProfile inviter)
    {
        if (HasToWait(GUIWorldWar2V2CdUtil.GetLastInviteLeftCdTime(inviter.Id)))
            return;
        // A non-null result is the reason why a pair can't be formed; it is shown as a hint and
        // the page is left.
        if (GUIMainCustomBattleSelectType.WhyPairIsClosed(inviter) is { } reason)
        {
            MainUI.Hint(reason);
            Leave();
            return;
        }
        MainUI.Screen.Ww2X2BattleWaitAnswer.Show(inviter);
        Log(m_notice, isAnswer: true);
    }

    private void InviteToSkirmish(PublicProfile inviter)
    {
        // Tested before the cooldown, so a player who can't start a skirmish at all learns that
        // reason rather than a waiting time.
        if (GUIMainCustomBattleSelectType.WhySkirmishIsClosed(inviter) is { } reason)
        {
            MainUI.Hint(reason);
            return;
        }
        if (HasToWait(GUICooperativeCdUtil.GetLastInviteLeftCdTime(inviter.Id)))
            return;
        MainUI.Screen.SkirmishBattleDialog.Show(inviter, returnToBattleSelect: false);
        Log(m_notice, isAnswer: true);
        Leave();
    }

    /// <summary>
    /// Warns as well as answers: 12 seconds left shows the waiting text and returns true, while 0
    /// or less returns false silently.
    /// </summary>
    private static bool HasToWait(int secondsLeft)
    {
        if (secondsLeft > 0)
            MainUI.Warn(InviteCooldown.WaitText(secondsLeft));
        return secondsLeft > 0;
    }

    private static void Leave() => MainUI.Screen.GUIDispatcher.NewMailWindow!.BackPage();
}
