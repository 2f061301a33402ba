/*
 * Lists players by kind in a side panel and sends them invitations to the room. ShowAni rebuilds
 * the tabs and selects the first; a selected tab asks for its list through RefreshContent, and the
 * answer to the registered command arrives in UpdateItems, which hands RoomGuest records to the
 * loop grid. Its rows, GUICustomReleationItem, fill themselves and call back to InvitePlayer. A
 * countdown from GUICustomInviteCdUtil holds off repeated invitations. While the panel is out,
 * Refresh repeats the request for the current tab.
 */
using System.Text.Json.Nodes;

namespace com.stonecrow.vyr.scenes.main.gui;

/// <summary>
/// The numbers 1 to 4 go out with the request for a list, and the names, except Nearby's, go into
/// tracked events in lower case. Reordering or renaming members therefore changes what is sent.
/// </summary>
public enum RelationShip { None, Friends, Clan, Latest, Nearby }

/// <summary>As the server tells it.</summary>
public enum ReleationState { FreeState = 1, OrganizeState, Match, BattleState, OffState }

/// <summary>A player whom the server proposes to invite.</summary>
public sealed class RoomGuest(JsonNode record)
{
    public int ProfileId => record.Number("profile");
    public string Name => record.Text("name");
    public int Fraction => record.Number("fraction");
    public int Rank => record.Number("stage");
    public string HeadName => record.Text("headname");
    /// <summary>
    /// The cast doesn't check the number: an unknown one such as 9 is kept, sorts behind OffState
    /// and takes the default arm in NameOf.
    /// </summary>
    public ReleationState State => (ReleationState)record.Number("state");
}

/// <summary>The people of one kind: friends, clan, and so on.</summary>
public sealed class GUICustomReleationTypeItem : SceneComponent
{
    [FromTemplate] private UILabel m_label = null!;
    [FromTemplate] private UIToggle m_toggle = null!;
    [FromTemplate] private SceneObject m_bg = null!;

    private Action<GUICustomReleationTypeItem>? m_action;

    public RelationShip GetReleationType { get; private set; }

    public void initData(RelationShip t, Action<GUICustomReleationTypeItem> action) =>
        (GetReleationType, m_action, m_label.Text) = (t, action, GUICustomWindow.GetRelationTypeName(t));

    public void OnClick() => m_action?.Invoke(this);

    public void OnTabSelect()
    {
        m_toggle.Value = true;
        m_bg.SetActive(true);
    }

    public void OnTabUnSelect() => m_bg.SetActive(false);

    protected override void OnCreated() => PointerListener.Of(SceneObject).Click += _ => OnClick();
}

/// <summary>Somebody who can be invited, if he is free.</summary>
public sealed class GUICustomReleationItem : LoopGridBaseItem
{
    private const int Nobody = -1;
    private const string InviteText = "邀请", InvitedText = "已邀请({0}s)";
    private static readonly Color normal_color = Color.White, off_color = new Color32(82, 82, 82, 187);

    [FromTemplate] private UISprite m_bgSprite = null!, m_avatar = null!, m_rankIcon = null!;
    [FromTemplate] private UILabel m_nickName = null!, m_stateLabel = null!, m_inviteLabel = null!;
    [FromTemplate] private BoxCollider m_inviteCol = null!;
    [FromTemplate] private SceneObject btn_mask = null!, m_mask = null!;

    private RoomGuest? m_data;
    private Routine? m_countdown;

    /// <summary>
    /// Gives -1 until a guest is set and again after destruction, so callers needn't test for null.
    /// </summary>
    public int GetProfileId => m_data?.ProfileId ?? Nobody;

    public ReleationState ReleationState { get; private set; } = ReleationState.FreeState;

    private static GUICustomWindow Page => MainUI.Screen.GUIDispatcher.CustomWindow!;

    public static string NameOf(ReleationState state) => FixedTexts.Get(state switch
    {
        ReleationState.FreeState => "[9FF45A]空闲[-]",
        ReleationState.OrganizeState => "[659EB3]组队中[-]",
        ReleationState.Match => "[659EB3]匹配中[-]",
        ReleationState.BattleState => "[66A15B]战斗中[-]",
        ReleationState.OffState => "[FFFFFF]离线[-]",
        _ => "",
    });

    /// <summary>
    /// The new guest is set before GoUpdate, which looks up the waiting time by his id; the other
    /// way round the row would show the former guest's.
    /// </summary>
    public override void FillItem(IList datas, int index, int gridIndex, int lineIndex)
    {
        base.FillItem(datas, index, gridIndex, lineIndex);
        InitData((RoomGuest)datas[index]!);
        GoUpdate();
    }

    public void InitData(RoomGuest guest)
    {
        m_data = guest;
        m_bgSprite.SpriteName = guest.Fraction == Fraction.CONFEDERATION_ID ? "ava_back_f1_01" : "ava_back_f2_01";
        m_rankIcon.SpriteName = LuaManager.Instance.GetRankIconByStage(guest.Rank, guest.Fraction);
        GUIUtils.ResizeSprite(m_rankIcon, 0.5f);
        m_avatar.SpriteName = guest.HeadName;
        m_nickName.Text = TextMarkup.Escape(guest.Name);
        ReleationState = guest.State;
        SetState();
    }

    /// <summary>Shows how long this player can't be invited again.</summary>
    public void GoUpdate()
    {
        // A countdown left from an earlier call must end first, or two routines would write to the
        // same label.
        ResetInvite();
        int left = GUICustomInviteCdUtil.GetLastInviteLeftCdTime(GetProfileId);
        if (left > 0 && SceneObject.ActiveInHierarchy)
            m_countdown = StartRoutine(ChecKleftTime(left));
    }

    public void UpdateState(ReleationState state)
    {
        ReleationState = state;
        RecolorName();
    }

    public void OnClickInvite() => ((GUICustomReleationWindow)handleUI!).InvitePlayer(SceneObject);

    public void OnClickOpenProfile() => LuaManager.Instance.OpenProfileView(GetProfileId);

    protected override void OnDestroyed() => m_data = null;

    private void SetState()
    {
        // The two states form one pattern, so the conditions before it apply to either. Someone
        // already organizing can be invited just like a free player, but nobody who is in the room
        // already, and no one at all on Map1V1BOT.
        bool mayCome = !GUICustomWindow.isInRoom(GetProfileId) && Page.GetCurrentMapType != GUICustomWindow.MapType.Map1V1BOT
            && ReleationState is ReleationState.FreeState or ReleationState.OrganizeState;
        bool isOff = ReleationState == ReleationState.OffState;
        // This shows or hides the whole button, whereas SetInviteEnabled blocks a visible one
        // during the countdown.
        m_inviteCol.SceneObject.SetActive(mayCome);
        m_mask.SetActive(isOff);
        RecolorName();
        m_rankIcon.Color = isOff ? off_color : normal_color;
    }

    private void RecolorName() => m_stateLabel.Text = NameOf(ReleationState);

    private void ResetInvite()
    {
        if (m_countdown != null)
            StopRoutine(m_countdown);
        m_countdown = null;
        m_inviteLabel.Text = FixedTexts.Get(InviteText);
        SetInviteEnabled(true);
    }

    private void SetInviteEnabled(bool isEnabled)
    {
        m_inviteCol.Enabled = isEnabled;
        btn_mask.SetActive(!isEnabled);
    }

    private IEnumerator ChecKleftTime(int left)
    {
        SetInviteEnabled(false);
        // With left at 3 the label shows 3, 2 and 1 for a second each; then ResetInvite opens the
        // button again.
        for (; left > 0; left--)
        {
            m_inviteLabel.Text = FixedTexts.Format(InvitedText, left);
            yield return Yielders.ForSeconds1;
        }
        ResetInvite();
    }
}

/// <summary>The panel at the side from which players are invited to the room. While it is there it asks for news every ten seconds.</summary>
public sealed class GUICustomReleationWindow : SceneComponent
{
    private const string Command = "ROOM_RELATION_INFO";
    private const float RefreshSeconds = 10;
    private const string InvitationSentText = "邀请成功";

    private static readonly RelationShip[] relations = [RelationShip.Friends, RelationShip.Clan, RelationShip.Latest, RelationShip.Nearby];

    private readonly List<GUICustomReleationTypeItem> m_STypeItems = [];

    [FromTemplate] private GUICustomReleationItem m_item = null!;
    [FromTemplate] private GUICustomReleationTypeItem m_releationTypeItem = null!;
    [FromTemplate] private UIGrid m_SMapTypeItemGrid = null!;
    [FromTemplate] private UILabel m_empty_tip = null!;
    [FromTemplate] private UILoopGrid loopGrid = null!;
    [FromTemplate] private TweenPlayer tp = null!;
    [FromTemplate] private SceneObject showBtn = null!;

    private GUICustomReleationTypeItem? lastItem;
    private RelationShip m_current_relationship;
    private List<RoomGuest> m_curReleationList = [];
    private bool isPlaying, isOut;

    public bool IsRefreshState { get; private set; }

    private static GUICustomWindow Page => MainUI.Screen.GUIDispatcher.CustomWindow!;

    public void Init()
    {
        m_STypeItems.ForEach(item => SceneObject.Destroy(item.SceneObject));
        m_STypeItems.Clear();
        // The old tabs are destroyed above, so the last one is forgotten too; otherwise
        // OnRelationTypeChange would unselect a tab that is gone.
        lastItem = null;
        foreach (var relation in relations)
        {
            var tab = LoomTools.AddChild(m_SMapTypeItemGrid.SceneObject, m_releationTypeItem.SceneObject)!.GetComponent<GUICustomReleationTypeItem>()!;
            tab.SetActive(true);
            tab.initData(relation, OnRelationTypeChange);
            m_STypeItems.Add(tab);
        }
        m_SMapTypeItemGrid.Reposition();
        OnRelationTypeChange(m_STypeItems[0]);
    }

    public void OnRelationTypeChange(GUICustomReleationTypeItem tab)
    {
        if (lastItem != null)
            lastItem.OnTabUnSelect();
        lastItem = tab;
        tab.OnTabSelect();
        m_current_relationship = tab.GetReleationType;
        // Friends becomes "friends" and is tracked as panel_friends_tab_click; only Nearby is
        // tracked under another word than its own.
        string name = m_current_relationship == RelationShip.Nearby ? "near" : m_current_relationship.ToString().ToLowerInvariant();
        GUICustomWindow.Track($"panel_{name}_tab_click", Page.OwnerWord);
        RefreshContent((int)m_current_relationship);
        // Marks the coming list as that of a newly chosen tab, not a periodic refresh; UpdateItems
        // passes the opposite value to CreateScrollView.
        IsRefreshState = false;
    }

    public void RefreshContent(int relation)
    {
        // Anything outside 1 to 4 is ignored without a request, so None, the value before a tab is
        // chosen, asks for nothing.
        if (relation is >= (int)RelationShip.Friends and <= (int)RelationShip.Nearby)
            Module.GetRelationInfo(relation);
    }

    public void UpdateItems(JsonNode? list)
    {
        // A null list becomes an empty one. The player himself and guests without a head name are
        // left out. Sorting by the state's number puts free players (1) first and offline ones (5)
        // last; within one state the received order stays, since OrderBy is stable.
        m_curReleationList =
        [
            .. (list?.AsArray() ?? []).Select(player => new RoomGuest(player!)).Where(guest => guest.ProfileId != MainUI.Player.Id && guest.HeadName != "")
                .OrderBy(guest => guest.State),
        ];
        m_empty_tip.SetActive(false);
        loopGrid.RegistHandleUIClass(this);
        loopGrid.CreateScrollView(m_curReleationList, typeof(GUICustomReleationItem), !IsRefreshState);
        if (m_curReleationList.Count == 0)
            UpdateTip();
    }

    public void InvitePlayer(SceneObject go)
    {
        var item = go.GetComponent<GUICustomReleationItem>()!;
        Module.InvitePlayer(item.GetProfileId);
        MainUI.Say(FixedTexts.Get(InvitationSentText));
        // The waiting time has to be recorded before GoUpdate, which reads it to start the row's
        // countdown.
        GUICustomInviteCdUtil.CreateInviteCd(item.GetProfileId);
        item.GoUpdate();
        GUICustomWindow.Track("panel_invite_player_click", Page.OwnerWord);
    }

    /// <summary>The button that opens the panel.</summary>
    public void ShowAni()
    {
        // A press during a slide is ignored, here as in CloseAni, so isOut keeps matching the
        // movement under way.
        if (isPlaying)
            return;
        Init();
        showBtn.SetActive(false);
        Slide(true);
    }

    public void CloseAni()
    {
        if (!isPlaying)
            Slide(false);
    }

    /// <summary>
    /// Sets the resting state, at the end of a slide and also from OnEnabled without one: either
    /// the panel or the button that opens it is active, never both.
    /// </summary>
    public void AniFinish()
    {
        isPlaying = false;
        tp.SetActive(isOut);
        showBtn.SetActive(!isOut);
    }

    protected override void OnCreated()
    {
        m_item.SetActive(false);
        m_releationTypeItem.SetActive(false);
        // The handler stays registered until OnDestroyed removes it, so it doesn't depend on the
        // panel being out.
        CommonAnswer.AddOnSuccess(Command, result => UpdateItems(JsonNode.Parse(result)));
    }

    protected override void OnDestroyed() => CommonAnswer.RemoveNewCommand(Command);

    /// <summary>
    /// Each enabling starts with the panel closed and begins the refresh loop anew.
    /// </summary>
    protected override void OnEnabled()
    {
        isOut = false;
        AniFinish();
        StartRoutine(Refresh());
    }

    /// <summary>
    /// The panel is activated first because AniFinish switches it off after closing. Finished is
    /// set before Play, so that the end of the slide can't be missed.
    /// </summary>
    private void Slide(bool isIn)
    {
        (isPlaying, isOut) = (true, isIn);
        tp.SetActive(true);
        tp.Finished = AniFinish;
        tp.Play(isIn);
    }

    private void UpdateTip()
    {
        m_empty_tip.SetActive(true);
        m_empty_tip.Text = FixedTexts.Get(m_current_relationship switch
        {
            RelationShip.Friends => "请先添加好友",
            RelationShip.Clan => "暂无队友",
            _ => "未找到玩家",
        });
    }

    private IEnumerator Refresh()
    {
        while (true)
        {
            // The wait stands before the test, so the continue for a closed panel can't spin
            // without a pause. Nothing is lost by waiting first, since Init has already requested
            // the list when the panel opens.
            yield return Yielders.ForSeconds(RefreshSeconds);
            if (!isOut)
                continue;
            RefreshContent((int)m_current_relationship);
            IsRefreshState = true;
        }
    }
}
