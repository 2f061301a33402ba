using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

using static GUIMainFightSkillPanel;

public enum BattleAllianceType { OB = -1, Left = 1, Right = 2 }

/// <summary>
/// One seat of a room: empty, with a player or with a computer. It shows only the buttons that the player may use on it, and is
/// drawn anew from each record of the room.
/// </summary>
public sealed class GUICustomRoomSeat : SceneComponent
{
    private const int Nobody = -1, WaitSeconds = 10, showChatBubbleMaxTime = 5, PlaceOfMove = 132;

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
    private JsonNode? m_data;
    private Vector3 mArrowLocalScale;
    private float m_ClickChangeSeatWaitTime, m_showChatBubbleTime;
    private int m_pos, m_posType, m_playmode, m_preProfileId = Nobody;
    private bool m_isLeft, m_isBotMode, m_isOwner, m_isConfig;

    /// <summary>Nobody for a computer.</summary>
    public int ProfileId => m_data == null || IsBot ? Nobody : GetValueByKey(m_data, "profile");

    public bool IsOB { get; private set; }

    public bool IsInWaitConfirm { get; private set; }

    /// <summary>Wants this seat: moves there, or asks to swap.</summary>
    public Action? OnClickAction { get; set; }

    /// <summary>A script's hook; it gets each line that the bubble shows.</summary>
    public Func<string, bool>? updateText { get; set; }

    private static GUICustomWindow? Page => MainUI.Screen.GUIDispatcher.CustomWindow;
    private static int OwnId => MainUI.Player.Id;

    private bool IsBot => GetBooleanByKey(m_data, "isBot");
    private bool IsOwn => ProfileId == OwnId;
    private int SideCode => m_isLeft ? 1 : 2;

    public void InitData(bool isLeft, int pos, bool isSelfReady, bool isBotMode, bool isOwner, bool isConfig, int postype, int playmode)
    {
        (m_isLeft, m_pos, m_isBotMode, m_isOwner, m_isConfig, m_posType, m_playmode, IsOB) = (isLeft, pos, isBotMode, isOwner, isConfig, postype, playmode, false);
        Empty();
        bool mayMove = !isSelfReady && (!isConfig || postype == 0), hasComputers = isBotMode && !isConfig;
        m_clickAction.SetActive(mayMove);
        m_emptyChange.SetActive(mayMove);
        m_emptyAdd.SetActive(hasComputers);
        m_emptyChange.Transform.LocalPosition = hasComputers ? new(isLeft ? -PlaceOfMove : PlaceOfMove, 0, 0) : Vector3.Zero;
        if (m_emptyChange.GetComponent<BoxCollider>().IsAlive(out var collider))
            collider.Enabled = hasComputers;
    }

    public void InitObData(int pos, bool isSelfReady)
    {
        (m_pos, m_posType, m_isConfig, m_isBotMode, IsOB) = (pos, 0, false, false, true);
        Empty();
        m_emptyAdd.SetActive(false);
        m_emptyChange.SetActive(!isSelfReady);
        m_clickAction.SetActive(!isSelfReady);
    }

    /// <summary>A player's seat, or an empty one.</summary>
    public void SetData(JsonNode? data, int ownerid, bool isSelfReady, int openFrac3, Action kick)
    {
        bool wasReady = m_preProfileId == GetValueByKey(data, "profile") && GetBooleanByKey(m_data, "ready");
        m_data = data;
        if (data != null)
        {
            ShowPerson(ownerid, isSelfReady, kick);
            bool isReady = GetBooleanByKey(data, "ready");
            ShowRank();
            m_readyState.SetActive(isReady);
            m_readyState_cancel.SetActive(!isReady);
            m_readyEffect.SetActive(isReady && !wasReady);
            m_owner_icon.SetActive(ProfileId == ownerid);
            SetFraction(openFrac3);
        }
        else
        {
            m_own_fraction.SetActive(false);
            m_friend_fraction.SetActive(false);
        }
        KeepBubbleOf(ProfileId);
    }

    public void SetObData(JsonNode? data, int ownerid, bool isSelfReady, Action kick)
    {
        m_data = data;
        if (data != null)
            ShowPerson(ownerid, isSelfReady, kick);
        KeepBubbleOf(ProfileId);
    }

    /// <param name="strength">How it is called.</param>
    public void SetBot(JsonNode data, string strength, int openFrac3, Action kick, Action<int, int, Transform> switchDiff)
    {
        (m_data, m_kickAction) = (data, kick);
        ShowOccupied(strength);
        m_readyState.SetActive(false);
        m_readyState_cancel.SetActive(true);
        m_bot_bg.SetActive(true);
        m_sprite_down.SetActive(m_isOwner);
        m_kickObject.SetActive(m_isOwner && !(m_isConfig && m_posType != 0));
        m_diff_action = m_isOwner ? switchDiff : null;
        m_clickAction.SetActive(false);
        SetFraction(openFrac3);
        int fraction = GetValueByKey(data, "fraction");
        m_item.Init(FractionUtils.GetComputerHead(fraction), fraction, PlayerIconItem.Nobody, 0, PlayerIconItem.UsualFrame, GetBooleanByKey(data, "randomFraction"));
        m_chatBubble.SetActive(false);
    }

    public void StartTickWaitConfirmTime()
    {
        m_ClickChangeSeatWaitTime = Clock.Time;
        m_waitConfirmObj.SetActive(true);
        IsInWaitConfirm = true;
        StartRoutine(CheckTime());
    }

    public void HideWaitConfirmObj()
    {
        m_waitConfirmObj.SetActive(false);
        IsInWaitConfirm = false;
    }

    public void ShowChatBubble(string chatString)
    {
        if (!SceneObject.ActiveInHierarchy)
            return;
        m_chatBubble.Text = TextMarkup.Escape(chatString);
        m_chatBubble.SetActive(true);
        updateText?.Invoke(chatString);
        m_showChatBubbleTime = Clock.Time;
        StartRoutine(CheckShowChatBubbleTime());
    }

    public void ResetArrow() => m_sprite_down.Transform.LocalScale = mArrowLocalScale;

    public void RotateArrow() => m_sprite_down.Transform.LocalScale = mArrowLocalScale with { Y = -mArrowLocalScale.Y };

    // The seat's own buttons.
    public void OnClickOpenProfile()
    {
        if (m_data == null)
            ClickEmpty();
        else if (ProfileId != Nobody)
            LuaManager.Instance.OpenProfileView(ProfileId);
    }

    public void OnClickChange() => OnClickAction.SCSafeInvoke();

    public void OnClickKick() => m_kickAction.SCSafeInvoke();

    public void AddBot()
    {
        if (!m_isOwner)
            Say("只有房主才能添加机器人!");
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
        if (m_isConfig)
            Say("当前模式无法修改电脑难度!");
        else if (m_diff_action != null)
        {
            m_diff_action(GetValueByKey(m_data, "profile"), GetValueByKey(m_data, "difficulty"), Transform);
            RotateArrow();
        }
    }

    public void ChangeFraction()
    {
        if (m_isOwner && Page != null)
            SendFraction(GetValueByKey(m_data, "fraction") == Fraction.CONFEDERATION_ID ? Fraction.RESISTANCE_ID : Fraction.CONFEDERATION_ID);
    }

    protected override void OnCreated()
    {
        m_chatBubble.SetActive(false);
        mArrowLocalScale = m_sprite_down.Transform.LocalScale;
    }

    protected override void OnEnabled() => ResetArrow();

    protected override void OnDisabled() => m_chatBubble.SetActive(false);

    private static void Say(string text) => MainUI.Say(FixedTexts.Get(text));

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
        if (m_isBotMode && !m_isConfig)
            AddBot();
        else if (m_posType == 0)
            OnClickChange();
    }

    private void ShowOccupied(string name)
    {
        m_playerInfo.SetActive(true);
        m_emptyIndo.SetActive(false);
        m_item.SetActive(true);
        m_item.AddListener(_ => OnClickOpenProfile());
        m_leaveState.SetActive(!GetBooleanByKey(m_data, "inRoom"));
        m_nickName.Text = name;
    }

    private void ShowPerson(int ownerid, bool isSelfReady, Action kick)
    {
        m_kickAction = kick;
        string name = TextMarkup.Escape(GetStrByKey(m_data, "name"));
        bool isReady = GetBooleanByKey(m_data, "ready");
        ShowOccupied(IsOwn && !isReady ? $"[DACAA2]{name}[-]" : name);
        m_item.Init(
            GetStrByKey(m_data, "headname"), GetValueByKey(m_data, "fraction"), ProfileId, GetValueByKey(m_data, "head"),
            GetValueByKey(m_data, "headFrameId"), GetBooleanByKey(m_data, "randomFraction"));
        m_kickObject.SetActive(ownerid == OwnId && ProfileId != ownerid);
        m_clickAction.SetActive(!isReady && !IsOwn && !isSelfReady);
    }

    private void ShowRank()
    {
        m_rankIcon.SetActive(true);
        m_rankIcon.SpriteName = LuaManager.Instance.GetRankIconByStage(GetValueByKey(m_data, "rankcode"), GetValueByKey(m_data, "fraction"));
    }

    /// <summary>The player chooses for himself, the owner for computers.</summary>
    private void SetFraction(int openFrac3)
    {
        bool isOwn = IsOwn || (m_isOwner && IsBot);
        int fraction = GetValueByKey(m_data, "fraction");
        if (m_playmode == GUICustomWindow.ThirdFactionMode && !m_isLeft)
            m_Switch_frac.SetActive(false);
        else
            ShowFractionDrawDown(fraction, openFrac3);
        m_own_fraction.SetActive(isOwn);
        m_friend_fraction.SetActive(!isOwn);
        var icon = isOwn ? m_icon_own_frac : m_icon_friend_frac;
        icon.SpriteName = GetBooleanByKey(m_data, "randomFraction") ? "0" : FractionUtils.GetFractionIcon(fraction) ?? "";
        GUIUtils.ResizeSprite(icon, 1);
    }

    private void ShowFractionDrawDown(int fraction, int openFrac3)
    {
        m_Switch_frac.SetActive(true);
        m_Switch_frac.onChange -= m_onFraction;
        m_Switch_frac.items = new() { [1] = FixedTexts.Get("联盟军"), [2] = FixedTexts.Get("反抗军") };
        if (openFrac3 != 0)
            m_Switch_frac.items[3] = FixedTexts.Get("晋升者");
        m_Switch_frac.InitList();
        m_Switch_frac.SetCurIndex(fraction, false);
        m_Switch_frac.onChange += m_onFraction = () => OnFraction(m_Switch_frac.GetCurIndex(), fraction);
    }

    private void OnFraction(int chosen, int current)
    {
        if (chosen == current)
            return;
        if (IsBot)
            SendFraction(chosen);
        else
            FractionProxy.SwitchFraction(chosen, null);
    }

    private void SendFraction(int fraction)
    {
        if (Page != null)
            Module.SendChangeBotFraction(fraction, Page.GetRoomId(), GetValueByKey(m_data, "profile"));
    }

    private void KeepBubbleOf(int profile)
    {
        if (profile != m_preProfileId)
            m_chatBubble.SetActive(false);
        m_preProfileId = profile;
    }

    private IEnumerator CheckTime()
    {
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
        if (m_uiPanel != null)
            m_uiPanel.Depth = m_depth + shown.Count;
        shown.Add(this);
    }

    protected override void OnDisabled() => shown.Remove(this);
}

public sealed class GUICustomChatBubble : GUIPiledPanel;
