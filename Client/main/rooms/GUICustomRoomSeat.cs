/*
 * Draws one seat of a custom room and turns the clicks on it into requests. For each record
 * InitData or InitObData must come first: it stores the rights, empties the seat and sets the
 * buttons of an empty one. SetData, SetObData or SetBot then fills the seat and relies on that
 * clearing. m_data and m_preProfileId outlive the clearing, so a new record can be compared with
 * the last one. Clicks end in a caller's callback, in Module with the id of the room's page, or in
 * a proxy. GUIPiledPanel stands apart and raises panels through one static list.
 */
namespace com.stonecrow.vyr.scenes.main.gui;

public enum BattleAllianceType { OB = -1, Left = 1, Right = 2 }

/// <summary>
/// One seat of a room: empty, with a player or with a computer. It shows only the buttons that the player may use on it, and is
/// drawn anew from each record of the room.
/// </summary>
public sealed class GUICustomRoomSeat : SceneComponent
{
    /// <summary>
    /// WaitSeconds and showChatBubbleMaxTime are compared with differences of Clock.Time;
    /// PlaceOfMove is a distance along the local x axis.
    /// </summary>
    private const int Nobody = -1, WaitSeconds = 10, showChatBubbleMaxTime = 5, PlaceOfMove = 132;
    private const string OwnerAddsComputersText = "只有房主才能添加机器人!", StrengthIsFixedText = "当前模式无法修改电脑难度!";

    [FromTemplate] private UILabel m_nickName = null!, m_waitConfirmTime = null!, m_chatBubble = null!;
    [FromTemplate] private SceneObject m_readyState = null!, m_readyState_cancel = null!, m_readyEffect = null!, m_leaveState = null!;
    [FromTemplate] private PlayerIconItem m_item = null!;
    [FromTemplate] private SceneObject m_kickObject = null!, m_clickAction = null!, m_waitConfirmObj = null!, m_playerInfo = null!;
    [FromTemplate] private SceneObject m_emptyIndo = null!, m_emptyAdd = null!, m_emptyChange = null!, m_own_fraction = null!, m_friend_fraction = null!;
    [FromTemplate] private UISprite m_owner_icon = null!, m_rankIcon = null!, m_icon_own_frac = null!, m_icon_friend_frac = null!;
    [FromTemplate] private UIDropdownScrollList m_Switch_frac = null!;
    [FromTemplate] private UISprite m_sprite_down = null!;
    [FromTemplate] private SceneObject m_bot_bg = null!;

    private Action? m_kickAction;
    private Action<int, int, Transform>? m_diff_action;
    private Action? m_onFraction;
    private RoomSeat? m_data;
    /// <summary>
    /// The arrow's scale as created. Both arrow methods start from it and not from the present
    /// scale, so calling either one twice changes nothing more.
    /// </summary>
    private Vector3 mArrowLocalScale;
    private float m_ClickChangeSeatWaitTime, m_showChatBubbleTime;
    /// <summary>
    /// m_preProfileId is the profile from the last SetData or SetObData, Nobody for an empty seat;
    /// SetBot leaves it as it was.
    /// </summary>
    private int m_pos, m_posType, m_playmode, m_preProfileId = Nobody;
    private bool m_isLeft, m_isBotMode, m_isOwner, m_isConfig;

    /// <summary>Nobody for a computer.</summary>
    public int ProfileId => m_data == null || IsBot ? Nobody : m_data.ProfileId;

    public bool IsOB { get; private set; }

    public bool IsInWaitConfirm { get; private set; }

    /// <summary>Wants this seat: moves there, or asks to swap.</summary>
    public Action? OnClickAction { get; set; }

    /// <summary>A script's hook; it gets each line that the bubble shows.</summary>
    public Func<string, bool>? updateText { get; set; }

    private static GUICustomWindow? Page => MainUI.Screen.GUIDispatcher.CustomWindow;
    private static int OwnId => MainUI.Player.Id;

    private bool IsBot => m_data is { IsBot: true };
    private bool IsOwn => ProfileId == OwnId;
    private int SideCode => m_isLeft ? 1 : 2;

    public void InitData(bool isLeft, int pos, bool isSelfReady, bool isBotMode, bool isOwner, bool isConfig, int postype, int playmode)
    {
        (m_isLeft, m_pos, m_isBotMode, m_isOwner, m_isConfig, m_posType, m_playmode, IsOB) = (isLeft, pos, isBotMode, isOwner, isConfig, postype, playmode, false);
        Empty();
        // In a config room only a seat with postype 0 can be moved to, and computers can't be
        // added. With isConfig and postype 1, mayMove is false even for a player who isn't ready.
        bool mayMove = !isSelfReady && (!isConfig || postype == 0), hasComputers = isBotMode && !isConfig;
        m_clickAction.SetActive(mayMove);
        m_emptyChange.SetActive(mayMove);
        m_emptyAdd.SetActive(hasComputers);
        // When both buttons show, the move button makes room for the other: x is -132 on the left
        // side and 132 on the right. Alone it stands in the centre.
        m_emptyChange.Transform.LocalPosition = hasComputers ? new(isLeft ? -PlaceOfMove : PlaceOfMove, 0, 0) : Vector3.Zero;
        if (m_emptyChange.GetComponent<BoxCollider>().IsAlive(out var collider))
            collider.Enabled = hasComputers;
    }

    /// <summary>
    /// Position type 0 without computers makes ClickEmpty end in OnClickChange. The side, the
    /// ownership and the play mode keep their former values.
    /// </summary>
    public void InitObData(int pos, bool isSelfReady)
    {
        (m_pos, m_posType, m_isConfig, m_isBotMode, IsOB) = (pos, 0, false, false, true);
        Empty();
        m_emptyAdd.SetActive(false);
        m_emptyChange.SetActive(!isSelfReady);
        m_clickAction.SetActive(!isSelfReady);
    }

    /// <summary>A player's seat, or an empty one.</summary>
    public void SetData(RoomSeat? data, int ownerid, bool isSelfReady, bool openFrac3, Action kick)
    {
        // Has to be worked out before m_data is replaced, as it asks whether the same player was
        // ready in the last record.
        bool wasReady = m_data is { IsReady: true } && m_preProfileId == data?.ProfileId;
        m_data = data;
        if (data != null)
        {
            ShowPerson(data, ownerid, isSelfReady, kick);
            ShowRank(data);
            m_readyState.SetActive(data.IsReady);
            m_readyState_cancel.SetActive(!data.IsReady);
            // Plays only on the change to ready: if player 7 is not ready, then ready, then still
            // ready, the effect is on for the second record alone. Another player who arrives
            // ready gets it too.
            m_readyEffect.SetActive(data.IsReady && !wasReady);
            m_owner_icon.SetActive(ProfileId == ownerid);
            SetFraction(data, openFrac3);
        }
        else
        {
            m_own_fraction.SetActive(false);
            m_friend_fraction.SetActive(false);
        }
        KeepBubbleOf(ProfileId);
    }

    public void SetObData(RoomSeat? data, int ownerid, bool isSelfReady, Action kick)
    {
        // Set before ShowPerson and KeepBubbleOf, because ProfileId and IsOwn are read from it.
        m_data = data;
        if (data != null)
            ShowPerson(data, ownerid, isSelfReady, kick);
        KeepBubbleOf(ProfileId);
    }

    /// <param name="strength">How it is called.</param>
    public void SetBot(RoomSeat data, string strength, bool openFrac3, Action kick, Action<int, int, Transform> switchDiff)
    {
        (m_data, m_kickAction) = (data, kick);
        ShowOccupied(data, strength);
        // A computer gets the mark for not ready, whatever its record says.
        m_readyState.SetActive(false);
        m_readyState_cancel.SetActive(true);
        m_bot_bg.SetActive(true);
        m_sprite_down.SetActive(m_isOwner);
        // In a config room the owner can remove a computer only from a seat of position type 0.
        m_kickObject.SetActive(m_isOwner && !(m_isConfig && m_posType != 0));
        // Null for everyone but the owner, which makes NameSwitchDiff do nothing for them.
        m_diff_action = m_isOwner ? switchDiff : null;
        m_clickAction.SetActive(false);
        SetFraction(data, openFrac3);
        m_item.Init(
            FractionUtils.GetComputerHead(data.Fraction), data.Fraction, PlayerIconItem.Nobody, 0, PlayerIconItem.UsualFrame, data.HasRandomFraction);
        // This path doesn't go through KeepBubbleOf, so a former player's line has to be hidden
        // here.
        m_chatBubble.SetActive(false);
    }

    public void StartTickWaitConfirmTime()
    {
        // A routine that is still counting reads this field too, so a second call moves its end as
        // well.
        m_ClickChangeSeatWaitTime = Clock.Time;
        m_waitConfirmObj.SetActive(true);
        // Set before the routine starts, since its loop ends as soon as it finds the flag false.
        IsInWaitConfirm = true;
        StartRoutine(CheckTime());
    }

    public void HideWaitConfirmObj()
    {
        m_waitConfirmObj.SetActive(false);
        // Ends CheckTime at its next check. Empty comes through here, so redrawing the seat also
        // drops a pending request's countdown.
        IsInWaitConfirm = false;
    }

    public void ShowChatBubble(string chatString)
    {
        if (!SceneObject.ActiveInHierarchy)
            return;
        // Escaped so that markup typed by a player is shown as text; the hook below gets the line
        // unescaped.
        m_chatBubble.Text = TextMarkup.Escape(chatString);
        m_chatBubble.SetActive(true);
        updateText?.Invoke(chatString);
        // Each line restarts the time for routines already running. With lines at 0 and 3 seconds,
        // the bubble goes at the first check after 8.
        m_showChatBubbleTime = Clock.Time;
        StartRoutine(CheckShowChatBubbleTime());
    }

    public void ResetArrow() => m_sprite_down.Transform.LocalScale = mArrowLocalScale;

    public void RotateArrow() => m_sprite_down.Transform.LocalScale = mArrowLocalScale with { Y = -mArrowLocalScale.Y };

    // The seat's own buttons.
    public void OnClickOpenProfile()
    {
        // An empty seat is clicked to add a computer or to move; a click on a computer does
        // nothing, as its ProfileId is Nobody.
        if (m_data == null)
            ClickEmpty();
        // The first half of a double click has just taken him there.
        else if (ProfileId != Nobody && !Pointer.IsSecondClick)
            LuaManager.Instance.OpenProfileView(ProfileId);
    }

    public void OnClickChange() => OnClickAction.SCSafeInvoke();

    public void OnClickKick() => m_kickAction.SCSafeInvoke();

    public void AddBot()
    {
        if (!m_isOwner)
            Say(OwnerAddsComputersText);
        else if (Page != null)
            Module.SendAddBot(Page.GetRoomId(), m_pos, m_isLeft, 0);
    }

    public void BotModeChange()
    {
        if (Page != null)
            Module.SendChangeEmpityPos(Page.GetRoomId(), SideCode, m_pos);
    }

    public void NameSwitchDiff()
    {
        if (m_data == null || !IsBot)
            return;
        // Checked before the callback, so in a config room people other than the owner see this
        // text too.
        if (m_isConfig)
            Say(StrengthIsFixedText);
        else if (m_diff_action != null)
        {
            m_diff_action(m_data.ProfileId, m_data.Strength, Transform);
            RotateArrow();
        }
    }

    public void ChangeFraction()
    {
        // Swaps two fractions; any other one, such as a third, becomes CONFEDERATION_ID.
        if (m_isOwner && Page != null)
            SendFraction(m_data?.Fraction == Fraction.CONFEDERATION_ID ? Fraction.RESISTANCE_ID : Fraction.CONFEDERATION_ID);
    }

    protected override void OnCreated()
    {
        m_chatBubble.SetActive(false);
        mArrowLocalScale = m_sprite_down.Transform.LocalScale;
    }

    protected override void OnEnabled() => ResetArrow();

    protected override void OnDisabled() => m_chatBubble.SetActive(false);

    private static void Say(string text) => MainUI.Say(FixedTexts.Get(text));

    /// <summary>
    /// Leaves m_data in place on purpose of SetData, which still needs the last record to tell
    /// whether readiness is new.
    /// </summary>
    private void Empty()
    {
        m_nickName.Text = "";
        foreach (var part in new[] { m_readyState, m_readyState_cancel, m_readyEffect, m_leaveState, m_kickObject, m_playerInfo })
            part.SetActive(false);
        m_item.SetActive(false);
        m_owner_icon.SetActive(false);
        m_rankIcon.SetActive(false);
        m_sprite_down.SetActive(false);
        m_bot_bg.SetActive(false);
        m_emptyIndo.SetActive(true);
        (m_diff_action, m_kickAction) = (null, null);
        HideWaitConfirmObj();
    }

    private void ClickEmpty()
    {
        // Adding a computer goes before moving, so where computers are allowed a click on the
        // empty seat never moves the player.
        if (m_isBotMode && !m_isConfig)
            AddBot();
        else if (m_posType == 0)
            OnClickChange();
    }

    private void ShowOccupied(RoomSeat data, string name)
    {
        m_playerInfo.SetActive(true);
        m_emptyIndo.SetActive(false);
        m_item.SetActive(true);
        m_item.AddListener(_ => OnClickOpenProfile());
        m_leaveState.SetActive(!data.IsPresent);
        m_nickName.Text = name;
    }

    private void ShowPerson(RoomSeat data, int ownerid, bool isSelfReady, Action kick)
    {
        m_kickAction = kick;
        // Escaped before the colour is put round it, so only the colour tag added here works as
        // markup.
        string name = TextMarkup.Escape(data.Name);
        // The player's own name is tinted until he is ready.
        ShowOccupied(data, IsOwn && !data.IsReady ? $"[DACAA2]{name}[-]" : name);
        m_item.Init(data.HeadName, data.Fraction, ProfileId, data.Head, data.HeadFrameId, data.HasRandomFraction);
        m_kickObject.SetActive(ownerid == OwnId && ProfileId != ownerid);
        // A swap needs both sides not ready. This replaces what InitData set for the empty seat.
        m_clickAction.SetActive(!data.IsReady && !IsOwn && !isSelfReady);
    }

    private void ShowRank(RoomSeat data)
    {
        m_rankIcon.SetActive(true);
        m_rankIcon.SpriteName = LuaManager.Instance.GetRankIconByStage(data.Rank, data.Fraction);
    }

    /// <summary>The player chooses for himself, the owner for computers.</summary>
    private void SetFraction(RoomSeat data, bool openFrac3)
    {
        // For the owner a computer's seat counts as his own, so he sees the own-side controls on
        // it.
        bool isOwn = IsOwn || (m_isOwner && IsBot);
        if (m_playmode == GUICustomWindow.ThirdFactionMode && !m_isLeft)
            m_Switch_frac.SetActive(false);
        else
            ShowFractionDrawDown(data.Fraction, openFrac3);
        m_own_fraction.SetActive(isOwn);
        m_friend_fraction.SetActive(!isOwn);
        var icon = isOwn ? m_icon_own_frac : m_icon_friend_frac;
        // A random fraction shows the sprite named "0" and doesn't give away the fraction in the
        // record.
        icon.SpriteName = data.HasRandomFraction ? "0" : FractionUtils.GetFractionIcon(data.Fraction) ?? "";
        GUIUtils.ResizeSprite(icon, 1);
    }

    private void ShowFractionDrawDown(int fraction, bool openFrac3)
    {
        m_Switch_frac.SetActive(true);
        // The old handler is taken off before the list is refilled, so refilling can't send a
        // change. It is kept in m_onFraction because a new lambda couldn't be removed later.
        m_Switch_frac.onChange -= m_onFraction;
        m_Switch_frac.items = FractionProxy.NameFractions(openFrac3);
        m_Switch_frac.InitList();
        // The fraction number serves as the index here, and OnFraction sends the index back as a
        // fraction. NameFractions must therefore list them in the order of their numbers.
        m_Switch_frac.SetCurIndex(fraction, false);
        m_Switch_frac.onChange += m_onFraction = () => OnFraction(m_Switch_frac.GetCurIndex(), fraction);
    }

    private void OnFraction(int chosen, int current)
    {
        if (chosen == current)
            return;
        // A computer's fraction is changed through the room, a player's own through FractionProxy.
        if (IsBot)
            SendFraction(chosen);
        else
            FractionProxy.SwitchFraction(chosen, null);
    }

    private void SendFraction(int fraction)
    {
        if (Page != null && m_data != null)
            Module.SendChangeBotFraction(fraction, Page.GetRoomId(), m_data.ProfileId);
    }

    /// <summary>
    /// Keeps the bubble while the same player is redrawn, and hides it when the seat passes to
    /// another or becomes empty.
    /// </summary>
    private void KeepBubbleOf(int profile)
    {
        if (profile != m_preProfileId)
            m_chatBubble.SetActive(false);
        m_preProfileId = profile;
    }

    private IEnumerator CheckTime()
    {
        // Fractions are cut off: the label starts at 10, shows 9 after half a second and 0 after
        // 9.5 seconds.
        while (IsInWaitConfirm && Clock.Time - m_ClickChangeSeatWaitTime <= WaitSeconds)
        {
            m_waitConfirmTime.Text = $"{(int)(m_ClickChangeSeatWaitTime + WaitSeconds - Clock.Time)}";
            yield return Yielders.ForSeconds(0.5f);
        }
        HideWaitConfirmObj();
    }

    private IEnumerator CheckShowChatBubbleTime()
    {
        while (Clock.Time - m_showChatBubbleTime <= showChatBubbleMaxTime)
            yield return Yielders.ForSeconds(0.5f);
        m_chatBubble.SetActive(false);
    }
}

/// <summary>Whatever piles up: what is shown later lies over what is shown already.</summary>
public abstract class GUIPiledPanel : SceneComponent
{
    /// <summary>
    /// Shared by every kind of piled panel, so its count is the height of the whole pile.
    /// </summary>
    private static readonly List<GUIPiledPanel> shown = [];

    private UIPanel? m_uiPanel;
    private int m_depth;

    protected override void OnCreated()
    {
        m_uiPanel = LoomTools.FindInParents<UIPanel>(SceneObject);
        m_depth = m_uiPanel != null ? m_uiPanel.Depth : 0;
    }

    protected override void OnEnabled()
    {
        // Counted from the depth read at creation, so repeated showing doesn't add up. With depth
        // 5 and two panels shown, this one gets 7; it is added to the list only afterwards.
        if (m_uiPanel != null)
            m_uiPanel.Depth = m_depth + shown.Count;
        shown.Add(this);
    }

    protected override void OnDisabled() => shown.Remove(this);
}

public sealed class GUICustomChatBubble : GUIPiledPanel;
