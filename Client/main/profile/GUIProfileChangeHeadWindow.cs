/*
 * Lets the player choose a head or a frame, see it on a portrait and put it on. Store goods or
 * frame metas become ProfileLook entries, ProfileLookList sorts and shows them, and a choice there
 * calls back to UpdateSelectItemInfo. A click on use keeps the entry in m_wanted and sends the
 * wish; OnChanged, reached by the callback for heads or by the OnGetProfileInfo event, compares it
 * with what the player now wears and redraws. GUICounter shows how long a chosen frame lasts.
 */
namespace com.stonecrow.vyr.scenes.main.gui.profile;

public enum ProfileChangeHeadType { FRAME = 1, HEAD = 2 }

/// <summary>A head or a frame that the player could wear.</summary>
/// <param name="Expires">In seconds of 1970; 0 for never.</param>
public abstract record ProfileLook(int Id, string Icon, string Name, string GetWays, int Expires)
{
    public abstract bool IsOwn { get; }

    public abstract bool IsSelect { get; }

    /// <summary>Those that one can wear come first.</summary>
    public static List<T> Sort<T>(IEnumerable<T> looks)
        where T : ProfileLook => [.. looks.OrderBy(look => !look.IsOwn).ThenBy(look => look.Id)];
}

/// <summary>
/// A head takes its id and picture from the avatar element, and passes 0 as its end because it
/// doesn't expire.
/// </summary>
public sealed record ProfileChangeHeadInfo(AvatarElement AvatarElement, string Name, string GetWays)
    : ProfileLook(AvatarElement.Id, AvatarElement.Name, Name, GetWays, 0)
{
    public override bool IsOwn => MainUI.Player.AvatarElements.Exists(element => element.Id == Id);

    /// <summary>A picture from the web is no head of the game.</summary>
    public override bool IsSelect => !SDKShare.IsUrl(MainUI.Player.Avatar.HeadName) && MainUI.Player.Avatar.Head.Id == Id;
}

public sealed record ProfileChangeFrameInfo(HeadItemMeta Data, int Expires) : ProfileLook(Data.id, Data.icon, Data.avatarname, Data.getdesc, Expires)
{
    /// <summary>
    /// Compared with the server's clock at each read, so a frame can stop being the player's own
    /// while the list is open. With an end of 1000 it is own at 999 and no longer at 1000.
    /// </summary>
    public override bool IsOwn => Expires == 0 || GUICounter.SecondsNow < Expires;

    /// <summary>Who wears none has the usual one.</summary>
    public override bool IsSelect => ClientContext.ProfileChangeHeadMode.CurrentUseFrameId is var worn && (worn == Id || (worn == 0 && Id == UsualFrame));

    private const int UsualFrame = 1000;
}

/// <summary>Changes the player's head and frame: all that there are, what one looks like with them, and how one gets those that one lacks.</summary>
public sealed class GUIProfileChangeHeadWindow : SceneComponent
{
    private const int StoreText = 30035;
    private const string FrameIsOverText = "头像框已过期", ChangedText = "更换成功";

    [FromTemplate] private UIToggle m_headToggle = null!, m_frameToggle = null!;
    [FromTemplate] private ProfileLookList m_headLoopGrid = null!, m_frameLoopGrid = null!;
    [FromTemplate] private SceneObject m_selectItemInfoObj = null!, m_btnUse = null!, m_btnStore = null!, m_btnInUse = null!, m_redDot = null!;
    [FromTemplate] private UILabel m_clickLeftIconTips = null!, m_inUseName = null!, m_getWays = null!;
    [FromTemplate] private GUICounter m_counter = null!;
    [FromTemplate] private PlayerIconItem m_inUseIconItem = null!;

    /// <summary>Asked for, and not yet answered.</summary>
    private ProfileLook? m_wanted;

    private ProfileChangeHeadType m_currentShowPanelType;

    /// <summary>
    /// Follows m_currentShowPanelType, so that field has to be set before the list is used.
    /// </summary>
    private ProfileLookList CurrentList => m_currentShowPanelType == ProfileChangeHeadType.HEAD ? m_headLoopGrid : m_frameLoopGrid;

    /// <summary>
    /// Null when no row is chosen or the chosen one no longer exists; callers have to allow for
    /// that.
    /// </summary>
    private ProfileLook? SelectInfo => CurrentList.ActiveItem.IsAlive(out var row) ? row.Entry : null;

    private static GUIMainProfileWindow Window => MainUI.Screen.GUIDispatcher.ProfileWindow!;

    public void Show()
    {
        SceneObject.SetActive(true);
        m_headToggle.Value = true;
        // Called directly, so that filling the list doesn't depend on the toggle reporting a
        // change when it may already be on.
        ShowChangeHead();
    }

    public void OnClickClose()
    {
        // Clears the choice in both lists, so that neither brings back an old one when the window
        // is opened again.
        m_headLoopGrid.ActiveItem = m_frameLoopGrid.ActiveItem = null;
        SceneObject.SetActive(false);
    }

    public void OnClickTogHead()
    {
        // The handler may also run when the toggle goes off; then the other toggle's handler fills
        // the list.
        if (m_headToggle.Value)
            ShowChangeHead();
    }

    public void OnClickTogFrame()
    {
        if (m_frameToggle.Value)
            ShowChangeFrame();
    }

    public void OnClickStore() => GUIMainWindowHelper.SelectMainMenu("shop;avatars");

    public void OnClickBtnUse()
    {
        // Kept apart from the selection, because the player can choose another row before the
        // answer comes. A head goes out together with the present background, and a frame by its
        // id if it is still own. An expired frame is not sent: the player is told, and the list is
        // built anew.
        m_wanted = SelectInfo;
        if (m_wanted is ProfileChangeHeadInfo head)
            HeadProxy.UseGameIcon(new Avatar { Head = head.AvatarElement, Background = MainUI.Player.Avatar.Background }, _ => OnChanged());
        else if (m_wanted is { IsOwn: true })
            HeadProxy.SendSetHeadFrame(m_wanted.Id);
        else if (m_wanted != null)
        {
            MainUI.Say(FixedTexts.Get(FrameIsOverText));
            ShowChangeFrame();
        }
    }

    protected override void OnCreated()
    {
        // One handler serves both lists. The listeners stay from creation to destruction, not just
        // while the window is visible, so the handlers have to cope with a hidden window.
        m_headLoopGrid.Chosen = m_frameLoopGrid.Chosen = UpdateSelectItemInfo;
        EventManager.AddListener(EventID.OnGetFrameInfo, OnGetFrameInfo);
        EventManager.AddListener(EventID.UpdateFrameRedDot, OnUpdateFrameRedDot);
        EventManager.AddListener(EventID.OnGetProfileInfo, OnWorn);
        // Sets the red dot once from the present state, since the event only tells of later
        // changes.
        OnUpdateFrameRedDot(null);
    }

    protected override void OnDestroyed()
    {
        EventManager.SafeRemoveListener(EventID.OnGetFrameInfo, OnGetFrameInfo);
        EventManager.SafeRemoveListener(EventID.UpdateFrameRedDot, OnUpdateFrameRedDot);
        EventManager.SafeRemoveListener(EventID.OnGetProfileInfo, OnWorn);
    }

    /// <summary>The heads are those that the store lists for the player's side.</summary>
    private void ShowChangeHead() => ShowList(ProfileChangeHeadType.HEAD,
        from goods in ClientMainContext.Goods.GetValueOrDefault((int)StoreCategories.Avatars, [])
        where StoreUtils.IsGoodsAvailable(goods) && goods.GiveAvatars.Count > 0
        let head = goods.GiveAvatars[0]
        where goods.GiveAvatars.Count > 1 || (head.Type == 0 && HeadProxy.GetItemData(head.Id).isshow != 0)
        select new ProfileChangeHeadInfo(head, Texts.Expand(goods.Name), Texts.Get(StoreText)));

    /// <summary>
    /// Frames whose isshow is 0 are left out unless the player has got them. The end of each is
    /// copied into its entry here, so later frame data shows only after the list is built again.
    /// </summary>
    private void ShowChangeFrame() => ShowList(ProfileChangeHeadType.FRAME, HeadProxy.FrameMetas
        .Where(frame => frame.Value.isshow != 0 || HeadProxy.HasGetFrame(frame.Key))
        .Select(frame => new ProfileChangeFrameInfo(frame.Value, HeadProxy.GetExpireTimestamp(frame.Key))));

    private void ShowList(ProfileChangeHeadType type, IEnumerable<ProfileLook> looks)
    {
        // Set first, because CurrentList and SelectInfo below depend on it.
        m_currentShowPanelType = type;
        m_headLoopGrid.SetActive(type == ProfileChangeHeadType.HEAD);
        m_frameLoopGrid.SetActive(type == ProfileChangeHeadType.FRAME);
        CurrentList.Show(looks);
        // The other list has its own choice or none, so the details are brought in line with it.
        UpdateSelectItemInfo();
    }

    /// <summary>
    /// Shows the details of the chosen entry, or the tip to choose one. At most one button is
    /// visible for it: in use when it is worn, use when it is own but not worn, and store for a
    /// head the player lacks. A frame he lacks has no button, just the text on how to get it.
    /// </summary>
    private void UpdateSelectItemInfo()
    {
        var look = SelectInfo;
        m_selectItemInfoObj.SetActive(look != null);
        m_clickLeftIconTips.SetActive(look == null);
        if (look == null)
            return;
        m_inUseName.Text = look.Name;
        m_getWays.Text = look.IsOwn ? "" : look.GetWays;
        m_counter.SetActive(look is ProfileChangeFrameInfo);
        m_counter.SetExpireTick(look.Expires);
        m_btnInUse.SetActive(look.IsSelect);
        m_btnUse.SetActive(look.IsOwn && !look.IsSelect);
        m_btnStore.SetActive(!look.IsOwn && look is ProfileChangeHeadInfo);
        var (own, head) = (MainUI.Player.Avatar, look as ProfileChangeHeadInfo);
        // Combines the chosen part with the other part as worn now: a chosen head appears in the
        // present frame, a chosen frame around the present head.
        m_inUseIconItem.Init(head?.Icon ?? own.Head.Name, MainUI.Player.Fraction.Id, PlayerIconItem.Nobody, 0, head == null ? look.Id : own.HeadFrameId);
    }

    /// <summary>Said only when it is so.</summary>
    private void OnChanged()
    {
        // Profile messages also come without a wish from this window, and there is nothing to do
        // for those.
        if (m_wanted == null)
            return;
        // IsSelect reads what the player wears at this moment, so a wish that was not fulfilled
        // brings no message of success.
        if (m_wanted.IsSelect)
            MainUI.Say(FixedTexts.Get(ChangedText));
        // Cleared so that the callback and the event, if both come for one wish, don't report it
        // twice.
        m_wanted = null;
        MainUI.Screen.GUIDispatcher.MainWindow.ProfileInfo.UpdateIcon();
        Window.PersonalInfoWindow.UpdateHeadIcon();
        CurrentList.Refresh();
        UpdateSelectItemInfo();
    }

    private void OnWorn(Dictionary<string, object?>? args)
    {
        // The event can concern another player's profile, so only one with the player's own id
        // counts. Null arguments fail the pattern as well.
        if (args?["profileId"] is int id && id == MainUI.Player.Id)
            OnChanged();
    }

    private void OnGetFrameInfo(Dictionary<string, object?>? args)
    {
        // Rebuilding while the window is closed or shows the heads would be wrong, as
        // ShowChangeFrame also switches the visible list to the frames.
        if (IsActiveAndEnabled && m_currentShowPanelType == ProfileChangeHeadType.FRAME)
            ShowChangeFrame();
    }

    private void OnUpdateFrameRedDot(Dictionary<string, object?>? args) => m_redDot.SetActive(HeadProxy.HasRedDotItem());
}

/// <summary>Heads or frames side by side.</summary>
public sealed class ProfileLookList : ChoiceList<ProfileChangeHeadBaseItem, ProfileLook>
{
    /// <summary>
    /// Set by the window and called after each change of choice, also when the choice is cleared.
    /// </summary>
    public Action? Chosen { get; set; }

    public void Show(IEnumerable<ProfileLook> looks) => ShowEntries(ProfileLook.Sort(looks));

    /// <summary>Another one is worn now.</summary>
    public void Refresh() => Array.ForEach(GetComponentsInChildren<ProfileChangeHeadBaseItem>(), item => item.UpdateState());

    protected override void OnChosen(ProfileChangeHeadBaseItem? row)
    {
        // The row reacts first and the window is told afterwards. With no row the window is still
        // told, so that it can hide the details.
        if (row != null)
            row.OnClickHeadItem();
        Chosen?.Invoke();
    }
}

public abstract class ProfileChangeHeadBaseItem : ChoiceRow<ProfileLook>
{
    [FromTemplate] private SceneObject m_inUse = null!, m_lock = null!;

    /// <summary>
    /// Does nothing for heads; frames override it to take away their mark as new.
    /// </summary>
    public virtual void OnClickHeadItem()
    {
    }

    /// <summary>
    /// Reads the entry's state anew, so Refresh can move the marks after a change without filling
    /// the rows again.
    /// </summary>
    public void UpdateState()
    {
        m_lock.SetActive(!Entry.IsOwn);
        m_inUse.SetActive(Entry.IsSelect);
    }

    protected override void Fill(int place) => UpdateState();
}

public sealed class ProfileChangeHeadItem : ProfileChangeHeadBaseItem
{
    [FromTemplate] private UISprite m_itemIcon = null!, m_bg = null!;

    protected override void Fill(int place)
    {
        base.Fill(place);
        (m_bg.SpriteName, m_itemIcon.SpriteName) = ($"ava_back_f{MainUI.Player.Fraction.Id}_01", Entry.Icon);
        // Comes after the picture is set, so that the resizing works on the new one and not on
        // what a reused row had before.
        GUIUtils.ResizeSprite(m_itemIcon, 1);
    }
}

/// <summary>Marked while it is new, that is, until it is first chosen.</summary>
public sealed class ProfileChangeFrameItem : ProfileChangeHeadBaseItem
{
    private const string NoHead = "ava_empty";

    [FromTemplate] private PlayerIconItem m_itemIcon = null!;
    [FromTemplate] private SceneObject m_redDot = null!;

    public override void OnClickHeadItem()
    {
        MainTracking.Report(CustomEvent.panel_self_profile_baseinfo_event_id, CustomEvent.panel_waiguantanchuan_head_click, Entry.Id.ToString());
        // Hides the dot on this row at once; the call below removes the mark in HeadProxy, which
        // Fill asks when the row is filled again.
        m_redDot.SetActive(false);
        HeadProxy.RemoveRedDot(Entry.Id);
    }

    protected override void Fill(int place)
    {
        base.Fill(place);
        // Uses the empty head, so that the row presents the frame itself.
        m_itemIcon.Init(NoHead, MainUI.Player.Fraction.Id, PlayerIconItem.Nobody, 0, Entry.Id);
        m_redDot.SetActive(HeadProxy.ShowRedDot(Entry.Id));
    }
}

/// <summary>Counts down to the end of something, in the two greatest units.</summary>
public sealed class GUICounter : SceneComponent
{
    private const int Units = 2;
    private const string NotWonText = "暂未解锁", ForEverText = "永久有效";

    private long mExpireTicks;
    private string mDefaultText = "";

    /// <summary>
    /// Takes the server's clock as UTC, which makes it comparable with the end times. With an
    /// offset of zero the constructor throws for a local DateTime whose zone has another offset, so
    /// the server time must not come as such.
    /// </summary>
    public static long SecondsNow => new DateTimeOffset(Utils.ServerDateTimeNow, TimeSpan.Zero).ToUnixTimeSeconds();

    private UILabel Label => GetComponent<UILabel>()!;

    /// <param name="value">In seconds of 1970; 0 for what never ends.</param>
    public void SetExpireTick(long value) => (mExpireTicks, mDefaultText) = (value, FixedTexts.Get(value != 0 ? NotWonText : ForEverText));

    protected override void OnUpdate()
    {
        // Worked out from the clock at each update instead of counted down, so pauses can't make
        // it drift. With an end of 1000 and a clock at 940, 60 seconds are left. An end of 0 gives
        // a large negative number and thus the text for what lasts for ever; an end in the past
        // gives the other text.
        var left = mExpireTicks - SecondsNow;
        Label.Text = left < 0 ? mDefaultText : Utils.GetRemainTime(left, Units);
    }
}
